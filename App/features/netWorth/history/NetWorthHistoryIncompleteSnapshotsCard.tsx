/*
 * Draws a notice with a close button, or nothing at all. Two sources decide which: the cached
 * answer of the snapshot query, which tells whether to show it and when it was dismissed, and the
 * offline queue, which tells of a close that is still waiting. Pressing the button tracks the
 * press and dispatches the effective date, the same value that later renders compare with the
 * dismissal date.
 */
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { trackInteraction } from '@/analytics/trackInteraction';
import type { PressEvent } from '@/components/buttons/Touchable';
import { TouchableIcon } from '@/components/buttons/TouchableIcon';
import { AppText } from '@/components/text/AppText';
import { GLOBAL_ICONS } from '@/constants/icons';
import { useGetNetWorthHistorySnapshotNotificationQuery } from '@/graphql/generated/hooks';
import { t } from '@/i18n';
import { closeHistoryNotice } from '@/store/actions';
import { useQueued } from '@/store/offline/useQueued';
import { getEffectiveDate } from '@/store/selectors/devMenu';
import { useAppDispatch } from '@/store/useAppDispatch';
import { ApplicationStyles, DesignTokens, Fonts, Metrics } from '@/theme';
import { HistoryImpression } from './HistoryImpression';

const { colors } = DesignTokens;

/** Says that the history may have gaps, until the member closes it. */
export function NetWorthHistoryIncompleteSnapshotsCard() {
  const dispatch = useAppDispatch();
  const today = useSelector(getEffectiveDate);
  // A close that still waits in the queue hides the card at once, before the cached dismissal date
  // has changed.
  const isClosing = useQueued(closeHistoryNotice).length > 0;
  // Reads the cache without sending a request, so the card stays absent until something else has
  // fetched this answer.
  const { data } = useGetNetWorthHistorySnapshotNotificationQuery({ fetchPolicy: 'cache-only' });
  // Without a dismissal the current time stands in: at 09:30 the start of today lies before it, so
  // the card shows. After a close on 2 March the stored midnight equals today's, and >= hides the
  // card that same day, where > would keep it until the 3rd.
  const hiddenFrom = new Date(data?.membershipAppActivity?.netWorthSnapshotNotificationDismissedAt || Date.now());
  // The start of the day in UTC, which is what the server stores.
  const isClosed = isClosing || new Date(today) >= hiddenFrom;
  if (!data?.netWorthHistorySnapshotNotification?.showSnapshotNotification || isClosed) return null;

  const close = ({ navigationSourceImpressionId }: PressEvent) => {
    trackInteraction({ action: 'close', impression_id: navigationSourceImpressionId });
    // Sends the very date that is compared above. The moment of the press would be later than
    // today's midnight, and the card would still count as open.
    dispatch(closeHistoryNotice(today));
  };

  return (
    <HistoryImpression
      eventType="feature_promotion_impression"
      entityName="net_worth_history_release_promotion_card"
      row={3}
      attributes={{
        feature_name: 'net_worth_history',
        impression_type: 'dismissable_card',
        user_promotion_state: 'opted_in',
      }}
    >
      <View style={styles.card}>
        <View style={styles.header}>
          <AppText automationNodeName="NotificationCardTitle" style={styles.title}>
            {t('NetWorthHistoryIncompleteSnapshotsCardTitle')}
          </AppText>
          <TouchableIcon
            automationNodeName="CloseButton"
            accessibilityLabel={t('close')}
            icon={GLOBAL_ICONS.close}
            iconStyle={styles.close}
            onPress={close}
          />
        </View>
        <AppText automationNodeName="NotificationCardBody" style={Fonts.style.bodySmall}>
          {t('NetWorthHistoryIncompleteSnapshotsCardBody')}
        </AppText>
      </View>
    </HistoryImpression>
  );
}

const styles = StyleSheet.create({
  card: {
    ...ApplicationStyles.screen.border,
    gap: Metrics.SPACING_XS,
    marginHorizontal: Metrics.SPACING_MEDIUM,
    marginVertical: Metrics.SPACING_XS,
    padding: Metrics.SPACING_MEDIUM,
    borderRadius: Metrics.standardBorderRadius,
    backgroundColor: colors['neutral-lightest'],
  },
  header: { flexDirection: 'row', alignItems: 'center', gap: Metrics.SPACING_XS },
  title: { ...Fonts.style.titleSmall, flex: 1, color: colors.green },
  close: { width: Metrics.icons.tiny, height: Metrics.icons.tiny },
});
