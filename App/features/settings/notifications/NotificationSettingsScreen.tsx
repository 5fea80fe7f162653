import { useEffect, useState } from 'react';
import { ScrollView, type ScrollViewProps } from 'react-native';
import { useSelector } from 'react-redux';
import { LoadableScreen } from '@/components/LoadableScreen';
import { Section } from '@/components/layout/Section';
import { SCROLLING_EVENT_THROTTLE } from '@/constants/durations';
import { EMAIL_KEYS, NOTIFICATION_CHANNELS, PUSH_KEYS } from '@/constants/notifications';
import { PERMISSIONS } from '@/constants/permissions';
import { useGetSubscriptionProfileQuery } from '@/graphql/generated/hooks';
import type { SubscriptionProfileFieldsFragment } from '@/graphql/generated/operations';
import { t } from '@/i18n';
import { PageImpression } from '@/navigation/PageImpression';
import { arePushNotificationsEnabled } from '@/store/appLock';
import { getAppIsActive, getPendingPermission, getPushType } from '@/store/selectors';
import { ApplicationStyles } from '@/theme';
import { NotificationSwitchCell } from './NotificationSwitchCell';

const { MASTER: PUSH_MASTER, ...PUSH_KINDS } = PUSH_KEYS;
const { MASTER: _, ...EMAIL_KINDS } = EMAIL_KEYS;

/** Which messages the member wants, and how. */
export function NotificationSettingsScreen({ onScroll }: Pick<ScrollViewProps, 'onScroll'>) {
  // With the client's own policy, cached switches would count as loaded before the server has answered.
  const { data, loading, error, refetch } = useGetSubscriptionProfileQuery({ nextFetchPolicy: 'cache-and-network' });
  // Each change sends all switches: with those from the last time it would undo what the member has changed elsewhere.
  const subscriptions = loading || error ? undefined : data?.subscriptionIdentityProfile;

  return (
    <LoadableScreen
      isLoading={loading}
      shouldRenderContent={!!subscriptions}
      handleRefresh={refetch}
      refreshOnMount={false}
    >
      <PageImpression>
        <ScrollView
          style={ApplicationStyles.screen.mainContainer}
          showsVerticalScrollIndicator={false}
          onScroll={onScroll}
          scrollEventThrottle={SCROLLING_EVENT_THROTTLE}
        >
          {subscriptions && <Switches {...subscriptions} />}
        </ScrollView>
      </PageImpression>
    </LoadableScreen>
  );
}

/** The service takes back the subscriptions alone, without the name of their type. */
function Switches({ __typename: _typename, ...subscriptions }: SubscriptionProfileFieldsFragment) {
  const isPushAllowed = useIsPushAllowed();
  const isAsking = useSelector(getPendingPermission) === PERMISSIONS.PUSH_NOTIFICATIONS;
  const askedFor = useSelector(getPushType);

  return (
    <>
      <Section label={t('pushNotifications')}>
        {Object.values(PUSH_KINDS).map((key) => (
          <NotificationSwitchCell
            key={key}
            settingKey={key}
            channel={NOTIFICATION_CHANNELS.PUSH}
            subscriptions={subscriptions}
            isSelected={isAsking ? askedFor === PUSH_MASTER || askedFor === key : subscriptions[key]}
            isAllowed={isPushAllowed}
          />
        ))}
      </Section>
      <Section label={t('emails')} hasBottomBorder={false}>
        {Object.values(EMAIL_KINDS).map((key) => (
          <NotificationSwitchCell
            key={key}
            settingKey={key}
            channel={NOTIFICATION_CHANNELS.EMAIL}
            subscriptions={subscriptions}
            isSelected={subscriptions[key]}
            isAllowed
          />
        ))}
      </Section>
    </>
  );
}

/** Asks the phone again after each question to the member, and when they come back from the phone's settings. */
const useIsPushAllowed = () => {
  const [isAllowed, setAllowed] = useState(false);
  const appIsActive = useSelector(getAppIsActive);
  const pendingPermission = useSelector(getPendingPermission);
  // biome-ignore lint/correctness/useExhaustiveDependencies: these are when the answer may change
  useEffect(() => {
    arePushNotificationsEnabled().then(setAllowed);
  }, [appIsActive, pendingPermission]);
  return isAllowed;
};
