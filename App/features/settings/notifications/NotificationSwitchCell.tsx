/*
 * Draws one switch of the notification settings and carries a flick of it to the service. The cell
 * keeps no state of its own: a change goes out as the complete set of switches, the mutation
 * writes that set into the Apollo cache, and the new value comes back through the props. Where the
 * phone forbids the messages, the flick leads to the permission question instead.
 */
import { getCurrentId } from 'auth-tools/selectors';
import { useContext } from 'react';
import { LEGACY_AMPLITUDE_EVENT_CONFIGS } from '@/analytics/events';
import { trackLegacyAmplitudeEvent } from '@/analytics/legacy';
import { createNamedLogger } from '@/boot/logging';
import { SwitchCell } from '@/components/cells/SwitchCell';
import { AnalyticsContext } from '@/components/contexts';
import { useSave } from '@/components/forms';
import {
  EMAIL_KEYS,
  NOTIFICATION_CHANNELS,
  PUSH_KEYS,
  SUBSCRIPTION_ACTIONS,
  SUBSCRIPTION_CATEGORIES,
} from '@/constants/notifications';
import { useUpdateSubscriptionProfileMutation } from '@/graphql/generated/hooks';
import { GetSubscriptionProfileDocument } from '@/graphql/generated/operations';
import { t } from '@/i18n';
import { askForPushPermissions } from '@/store/actions';
import { useAppDispatch } from '@/store/useAppDispatch';
import { useMember } from '@/store/useMember';
import {
  makeGetSubscriptionChangesForType,
  type SettingKey,
  type Subscriptions,
} from './makeGetSubscriptionChangesForType';

/** @public */
export const SUBSCRIPTION_KEYS_TO_ANALYTICS_NOTIFICATION_TYPE = {
  [EMAIL_KEYS.CREDIT_MONITORING]: 'credit_monitoring',
  [EMAIL_KEYS.SPENDING_ALERTS]: 'cash_flow',
  [EMAIL_KEYS.TRANSACTIONAL_MARKETING]: 'transactional_marketing',
  [EMAIL_KEYS.MARKETING]: 'marketing',
  [EMAIL_KEYS.PERSONALIZED_CONTENT]: 'personalized_content',
  [PUSH_KEYS.CREDIT_MONITORING]: 'credit_monitoring',
  [PUSH_KEYS.SPENDING_ALERTS]: 'cash_flow',
  [PUSH_KEYS.TRANSACTIONAL_MARKETING]: 'transactional_marketing',
  [PUSH_KEYS.MARKETING]: 'marketing',
  [PUSH_KEYS.PERSONALIZED_CONTENT]: 'personalized_content',
} as const;

const logger = createNamedLogger('NotificationSwitchCell');

const { EMAIL, PUSH } = NOTIFICATION_CHANNELS;

/**
 * Each getChanges is bound to the keys of its own channel, so moving an e-mail switch leaves the
 * push master as it was.
 */
const CHANNELS = {
  [EMAIL]: {
    getChanges: makeGetSubscriptionChangesForType(EMAIL_KEYS),
    featureName: 'email_notifications',
    nodeName: 'EmailSettingsCell',
  },
  [PUSH]: {
    getChanges: makeGetSubscriptionChangesForType(PUSH_KEYS),
    featureName: 'push_notifications',
    nodeName: 'PushSettingsCell',
  },
};
/**
 * Merged so that a setting key finds its category without its channel; a key in both maps would
 * take the push one.
 */
const CATEGORIES = { ...SUBSCRIPTION_CATEGORIES[EMAIL], ...SUBSCRIPTION_CATEGORIES[PUSH] };

interface Props {
  settingKey: SettingKey;
  channel: keyof typeof CHANNELS;
  subscriptions: Subscriptions;
  /**
   * While the permission question is open, the screen passes a push cell what was asked for, not
   * what is saved.
   */
  isSelected: boolean;
  /** The phone lets the app send what this switch is about. */
  isAllowed: boolean;
}

/** Turns one kind of message on or off. The switch moves at once, and back if the service refuses. */
export function NotificationSwitchCell({ settingKey, channel, subscriptions, isSelected, isAllowed }: Props) {
  const { getChanges, featureName, nodeName } = CHANNELS[channel];
  const dispatch = useAppDispatch();
  const analytics = useContext(AnalyticsContext);
  const identityId = useMember(getCurrentId) ?? '';
  const [updateSubscriptions] = useUpdateSubscriptionProfileMutation({
    // Apollo runs this first with the optimistic response and again with the service's answer. If
    // the request fails it drops the optimistic layer, which moves the switch back.
    update: (cache, { data }) =>
      cache.writeQuery({
        query: GetSubscriptionProfileDocument,
        data: { subscriptionIdentityProfile: data?.updateSubscriptionProfile },
      }),
  });

  const [save] = useSave({
    canLeave: true,
    send: (subscriptionProfile: Subscriptions) =>
      updateSubscriptions({
        variables: { subscriptionProfile, identityId },
        optimisticResponse: {
          __typename: 'Mutation',
          updateSubscriptionProfile: { __typename: 'SubscriptionIdentityProfile', ...subscriptionProfile },
        },
      }),
  });

  const toggle = async () => {
    if (!isAllowed) return dispatch(askForPushPermissions(settingKey));
    // The new value is the opposite of the saved one, not an argument from the switch. If
    // marketing is the one push kind that is on, the flick turns it and the master off and counts
    // as 'unenroll'.
    const { subscriptionProfileChanges, enrollmentChangeType } = getChanges(subscriptions, settingKey);
    // A rejection becomes false here, so that the reports below are made either way.
    const success = await save(subscriptionProfileChanges).then(
      () => true,
      () => false,
    );
    // The action is the one the member wanted: going from true to false gives UNSUBSCRIBE even
    // when the save failed.
    trackLegacyAmplitudeEvent(LEGACY_AMPLITUDE_EVENT_CONFIGS.NOTIFICATIONS.SUBSCRIPTION_CHANGED, {
      channel,
      category: CATEGORIES[settingKey],
      subscriptionAction: SUBSCRIPTION_ACTIONS[subscriptionProfileChanges[settingKey] ? 'SUBSCRIBE' : 'UNSUBSCRIBE'],
      success,
    });
    analytics?.track('notification_enrollment_changed', {
      feature_name: featureName,
      enrollment_change_type: enrollmentChangeType,
      additional_attributes: {
        notification_medium: channel,
        notification_type: SUBSCRIPTION_KEYS_TO_ANALYTICS_NOTIFICATION_TYPE[settingKey],
      },
    });
  };

  // A kind that is saved as on still shows as off while the phone forbids it.
  return (
    <SwitchCell
      automationNodeName={`${settingKey}${nodeName}`}
      label={t(`${settingKey}Label`)}
      description={t(`${settingKey}Text`)}
      value={isSelected && isAllowed}
      onChange={() => {
        // A failed save does not end up here, as toggle has already turned it into a value.
        toggle().catch((error) => logger.error('The change was not reported', error));
      }}
    />
  );
}
