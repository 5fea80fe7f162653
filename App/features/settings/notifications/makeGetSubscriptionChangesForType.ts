import type { EMAIL_KEYS, PUSH_KEYS } from '@/constants/notifications';
import type { SubscriptionProfileFieldsFragment } from '@/graphql/generated/operations';

export type Subscriptions = Omit<SubscriptionProfileFieldsFragment, '__typename'>;

/** The switches of a channel. Each stands for a kind of message, and the master says whether any is on. */
type ChannelKeys = typeof EMAIL_KEYS | typeof PUSH_KEYS;
export type SettingKey = Exclude<ChannelKeys[keyof ChannelKeys], ChannelKeys['MASTER']>;

/** What becomes of the member's subscriptions when they move a switch of this channel. */
export const makeGetSubscriptionChangesForType =
  ({ MASTER, ...kinds }: ChannelKeys) =>
  (subscriptions: Subscriptions, key: SettingKey) => {
    const isOn = !subscriptions[key];
    const hadAny = subscriptions[MASTER];
    const hasAny = Object.values(kinds).some((kind) => (kind === key ? isOn : subscriptions[kind]));
    const enrollmentChangeType =
      hadAny !== hasAny ? (hasAny ? 'enroll' : 'unenroll') : isOn ? 'increase_enrollment' : 'decrease_enrollment';
    return {
      subscriptionProfileChanges: { ...subscriptions, [MASTER]: hasAny, [key]: isOn },
      enrollmentChangeType,
    } as const;
  };
