/*
 * Shows an information page before the credit check: a picture, a title, two points with check
 * marks and a button. It reads nothing about the member, and its one callback is `onButtonPress`.
 * The press runs through `useBusyPress`, whose busy flag puts the button into its loading state.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import { Button } from '@/components/buttons/Button';
import { CheckListItem } from '@/components/cells/CheckListItem';
import { useBusyPress } from '@/components/hooks';
import { QHImage } from '@/components/images/QHImage';
import { TitleAndSubtitle } from '@/components/text/TitleAndSubtitle';
import { AdditionalInfoToolTip } from '@/features/onboarding/public/AdditionalInfoToolTip';
import { balloonOverHills } from '@/Images/tuActivation';
import { t } from '@/i18n';
import { ApplicationStyles, Metrics, Responsive } from '@/theme';
import { OnboardingStyles } from '../OnboardingStyles';

/** Says what is about to happen, and that it is safe. */
export function CreditCheckInfoScreen({ onButtonPress }: { onButtonPress: () => unknown }) {
  // Returns what `onButtonPress` returns, so that a promise from the caller can be waited for.
  // Neither this arrow nor the one on the button passes the press event on.
  const [goOn, isBusy] = useBusyPress(() => onButtonPress());
  return (
    <ScrollView
      style={ApplicationStyles.screen.mainContainer}
      contentContainerStyle={ApplicationStyles.flexGrow1}
      showsVerticalScrollIndicator={false}
      alwaysBounceVertical={false}
    >
      <QHImage
        automationNodeName="CreditCheckInfoHeader"
        source={balloonOverHills}
        style={OnboardingStyles.fullHeaderImage}
      />
      <View style={[OnboardingStyles.contentContainer, styles.promises]}>
        <TitleAndSubtitle isUsedInOnboarding title={t('creditCheckInfoTitle')} containerStyle={null} />
        <CheckListItem
          checkMark
          index={0}
          title={t('creditCheckInfoPrivateSsnTitle')}
          subtitle={t('creditCheckInfoPrivateSsnSubtitle')}
        />
        <CheckListItem
          checkMark
          index={1}
          title={t('creditCheckInfoSafeAndSecureTitle')}
          subtitle={t('creditCheckInfoSafeAndSecureSubtitle')}
        />
      </View>
      <AdditionalInfoToolTip />
      <View style={styles.action}>
        <Button isLoading={isBusy} onPress={() => goOn()}>
          {t('letsGo')}
        </Button>
      </View>
    </ScrollView>
  );
}

/**
 * The screen size is read once, when the module loads. Extra-large screens get a gap above the
 * button, others get 0.
 */
const styles = StyleSheet.create({
  promises: { gap: Metrics.SPACING_XL },
  action: { marginTop: Responsive.XLargeScreen ? Metrics.SPACING_XXL : 0 },
});
