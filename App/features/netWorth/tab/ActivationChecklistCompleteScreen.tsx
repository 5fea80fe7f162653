/*
 * Shows a full progress bar above a message with one button. The count and the bar are the
 * constants 4 of 4 and 100 and aren't read from account data, so whoever opens the screen must
 * already know that the checklist is finished. A press runs the caller's handler if there is one,
 * and otherwise the screen's own way back to the net worth tab.
 */
import { StyleSheet, View } from 'react-native';
import { Navigation, useScreen } from 'shell/navigation';
import { GenericActionScreen } from '@/components/layout/GenericActionScreen';
import { ProgressBar } from '@/components/states/ProgressBar';
import { AppText } from '@/components/text/AppText';
import { t } from '@/i18n';
import { ScreenConfigs, switchToTabAndPopToRoot } from '@/navigation';
import { useNavigate } from '@/navigation/useNavigate';
import { ApplicationStyles, DesignTokens, Fonts, Metrics } from '@/theme';

const { colors } = DesignTokens;

/** The member has linked every kind of account. A link opens it without a handler: then it does as its button says. */
export function ActivationChecklistCompleteScreen({ onPressPrimary }: { onPressPrimary?: () => void }) {
  const { containerId } = useScreen();
  const { close, goBack } = useNavigate();
  const showNetWorth = () => {
    // How to leave depends on how the container was opened: a modal is closed, a pushed screen
    // goes back.
    if (Navigation.isModal(containerId)) close();
    else goBack();
    // Follows in both cases, with the id of the container that is being left.
    switchToTabAndPopToRoot(containerId, ScreenConfigs.NetWorth.NetWorth);
  };

  return (
    <View style={ApplicationStyles.screen.mainContainer}>
      <View style={styles.progress}>
        <AppText automationNodeName="ActivationChecklistProgressText" style={styles.progressText}>
          {t('NetWorthActivationChecklistProgress', { categoriesLinked: 4, totalCategories: 4 })}
        </AppText>
        <ProgressBar progress={100} barHeight={6} filledColor={colors.green} unfilledColor={colors.white} />
      </View>
      <View style={styles.prompt}>
        <GenericActionScreen
          title={t('NetWorthActivationChecklistCompleteTitle')}
          body={t('NetWorthActivationChecklistCompleteBody')}
          primaryCtaText={t('NetWorthActivationChecklistCompleteCta')}
          onPressPrimary={onPressPrimary ?? showNetWorth}
        />
      </View>
    </View>
  );
}

/**
 * Flex 1 against 4 gives the progress part a fifth of the shared height; flex-end puts its text
 * and bar at the bottom of that fifth, next to the prompt.
 */
const styles = StyleSheet.create({
  progress: { flex: 1, justifyContent: 'flex-end', gap: Metrics.SPACING_XS, marginHorizontal: Metrics.SPACING_XXXXXL },
  progressText: { ...Fonts.style.bodySmall, color: colors['neutral-darker'], textAlign: 'center' },
  prompt: { flex: 4 },
});
