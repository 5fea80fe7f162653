/*
 * Draws the heading row of the list and, while a feature flag is on, a link beside it that starts
 * a manual transaction. The link is wrapped so that its appearance is reported, and a press goes
 * to two trackers before the form is presented. The component takes no props and keeps no state:
 * the flag alone decides what it shows.
 */
import { StyleSheet, View } from 'react-native';
import { LEGACY_AMPLITUDE_EVENT_CONFIGS } from '@/analytics/events';
import { trackLegacyAmplitudeEvent } from '@/analytics/legacy';
import { trackInteraction } from '@/analytics/trackInteraction';
import { Touchable } from '@/components/buttons/Touchable';
import { QHImage } from '@/components/images/QHImage';
import { ImpressionWrapper } from '@/components/impressions';
import { AppText } from '@/components/text/AppText';
import { FeatureFlagNames } from '@/constants/featureFlags';
import { useIsFeatureFlagEnabled } from '@/graphql/featureFlags';
import { plus } from '@/Images/globalIcons';
import { t } from '@/i18n';
import { ScreenConfigs } from '@/navigation/screenConfigs';
import { useNavigate } from '@/navigation/useNavigate';
import { DesignTokens, Fonts, Metrics } from '@/theme';

const { colors } = DesignTokens;

/** The heading of the rows, with the link that adds one by hand. */
export function TransactionsListTitle() {
  // With the flag off, the link and its impression wrapper are both left out, so no impression is
  // reported for a link that isn't there.
  const isUserControlsManualTransactionsEnabled = useIsFeatureFlagEnabled(
    FeatureFlagNames.UserControlsManualTransactions,
  );
  const { present } = useNavigate();

  // The interaction carries the same name, `add_transaction`, as the impression around the link.
  // Change both together, or views and presses can no longer be matched.
  const add = () => {
    trackInteraction({ entity_name: 'add_transaction' });
    trackLegacyAmplitudeEvent(LEGACY_AMPLITUDE_EVENT_CONFIGS.TRANSACTIONS.ADD_TRANSACTION.LINK_CLICKED);
    present(ScreenConfigs.FinancialData.ManualTransaction);
  };

  return (
    <View style={styles.row}>
      <AppText automationNodeName="TransactionsListTitle" accessibilityRole="header" style={styles.title}>
        {t('mostRecentTransactions')}
      </AppText>
      {isUserControlsManualTransactionsEnabled && (
        <ImpressionWrapper eventType="element_impression" entityName="add_transaction" shouldFlexContainer={false}>
          <Touchable
            accessibilityLabel={t('manualTransactionActionSheetTitle')}
            hitSlop={Metrics.defaultHitSlop}
            onPress={add}
            style={styles.link}
          >
            <QHImage automationNodeName="PlusIcon" source={plus} tintColor={colors.blue} style={styles.icon} />
            <AppText automationNodeName="AddATransaction" style={styles.linkText}>
              {t('add')}
            </AppText>
          </Touchable>
        </ImpressionWrapper>
      )}
    </View>
  );
}

/**
 * `flex: 1` on the title takes all the width that is left, which pushes the link to the far edge.
 * Colours stand after the spread font styles so that they win over a colour set there.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: Metrics.SPACING_MEDIUM,
    paddingVertical: Metrics.SPACING_SMALL,
    backgroundColor: colors['neutral-lightest'],
  },
  title: { ...Fonts.style.titleSmall, flex: 1, color: colors['neutral-darkest'] },
  link: { flexDirection: 'row', alignItems: 'center', gap: Metrics.SPACING_XXS },
  icon: { width: Metrics.icons.tiny, height: Metrics.icons.tiny },
  linkText: { ...Fonts.style.body, color: colors.blue },
});
