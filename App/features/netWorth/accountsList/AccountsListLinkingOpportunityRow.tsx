/*
 * Shows a suggested account as a faded row whose close button asks for confirmation in an alert.
 * Only the confirming button calls `onDismiss`; going back just tracks the choice. The row doesn't
 * hide itself, so it stays until the parent stops rendering it. Each of the three presses is
 * reported twice, as an interaction and as a legacy Amplitude event.
 */
import { StyleSheet, View } from 'react-native';
import { trackLegacyAmplitudeEvent } from '@/analytics/legacy';
import { trackInteraction } from '@/analytics/trackInteraction';
import type { PressEvent } from '@/components/buttons/Touchable';
import { TouchableIcon } from '@/components/buttons/TouchableIcon';
import { AccountLogo } from '@/components/images/AccountLogo';
import type { QHImageProps } from '@/components/images/QHImage';
import { AppText } from '@/components/text/AppText';
import { ALERT_TYPE } from '@/constants/alerts';
import { GLOBAL_ICONS } from '@/constants/icons';
import { openAlert } from '@/fsm/base';
import { t } from '@/i18n';
import { DesignTokens, Fonts, Metrics } from '@/theme';
import { NET_WORTH_EVENTS } from '../tracking';

const { PRESSED, GO_BACK, CONFIRMED } = NET_WORTH_EVENTS.GHOST_CTA.DISMISS_CTA;
const GREY = DesignTokens.colors['neutral-darker'];

interface Props {
  title: string;
  logo: QHImageProps['source'];
  /**
   * Handed back unchanged to `onDismiss`, so it has to identify the suggestion for whoever stores
   * the dismissal.
   */
  opportunityKey: string;
  analyticsAccountType: string;
  onDismiss: (opportunityKey: string) => void;
}

/** Holds the place of an account that isn't linked. All that the member can do with it is to remove it. */
export function AccountsListLinkingOpportunityRow({
  title,
  logo,
  opportunityKey,
  analyticsAccountType: accountType,
  onDismiss,
}: Props) {
  // Nothing is removed here. The press is tracked at once, and so counts even if the member then
  // goes back.
  const askToDismiss = ({ navigationSourceImpressionId }: PressEvent) => {
    trackInteraction({ action: 'close', impression_id: navigationSourceImpressionId });
    trackLegacyAmplitudeEvent(PRESSED, { accountType });
    openAlert({
      type: ALERT_TYPE.DISMISS_GHOST_CTA,
      title: t('dismissGhostCtaTitle'),
      message: t('dismissGhostCtaMessage'),
      buttons: [
        {
          text: t('dismissGhostCtaCancel'),
          onPress: (press) => {
            // `press` is spread last, so its fields win over a field of the same name before it.
            trackInteraction({ entity_name: 'dismiss_ghost_cta_go_back', ...press });
            trackLegacyAmplitudeEvent(GO_BACK, { accountType });
          },
        },
        {
          text: t('dismissGhostCtaConfirm'),
          onPress: (press) => {
            trackInteraction({ entity_name: 'dismiss_ghost_cta_confirm', ...press });
            trackLegacyAmplitudeEvent(CONFIRMED, { accountType });
            // Called after both events, since the parent may remove the row in response.
            onDismiss(opportunityKey);
          },
        },
      ],
    });
  };

  return (
    <View style={styles.row}>
      <View style={styles.logo}>
        <AccountLogo source={logo} />
      </View>
      <AppText numberOfLines={1} style={styles.title}>
        {title}
      </AppText>
      <TouchableIcon
        accessibilityLabel={t('removeSuggestion', { title })}
        icon={GLOBAL_ICONS.close}
        iconStyle={styles.close}
        onPress={askToDismiss}
      />
    </View>
  );
}

/**
 * The title takes the width that is left, which keeps the close icon at the far end and cuts a
 * long name to its single line. Only the logo is faded by opacity; the title and the icon are grey
 * instead.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Metrics.SPACING_SMALL,
    paddingHorizontal: Metrics.SPACING_MEDIUM,
    paddingVertical: Metrics.SPACING_SMALL,
  },
  logo: { opacity: Metrics.disabledOpacity },
  title: { ...Fonts.style.bodySmall, flex: 1, color: GREY },
  close: { width: Metrics.icons.tiny, height: Metrics.icons.tiny, tintColor: GREY },
});
