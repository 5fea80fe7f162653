import { NOTIFICATION_CHANNELS, SUBSCRIPTION_ACTIONS, SUBSCRIPTION_CATEGORIES } from '@/constants/notifications';
import { each, event, optional, required } from '../defineEvent';

/** Push notifications and e-mails. */
export const NOTIFICATIONS = {
  BLUESHIFT_PUSH_OPENED: event(
    'Opened a push notification; with what the campaign tool says of it',
    each(
      optional('string'),
      'triggerUuid',
      'bucketUuid',
      'campaignUuid',
      'triggerType',
      'creativeUuid',
      'triggerTimestamp',
      'experimentUuid',
      'action',
      'campaignExecTerm',
      'messageUuid',
      'transactionUuid',
      'bsftClickUuid',
      'utmCampaign',
      'mimeType',
      'campaignName',
      'utmMedium',
      'utmSource',
      'utmTerm',
      'utmContent',
      'triggerName',
      'creativeName',
      'userAgent',
      'ip',
    ),
  ),
  PRIMING_PROMPT: {
    VIEWED_PROMPT: event('Saw why we would like to send notifications'),
    ANSWERED_PROMPT: event('Answered our question about notifications', { accepted: required('boolean') }),
  },
  PERMISSION_CHANGED: event('Allowed or forbade notifications', { appHasPushPermission: required('boolean') }),
  REGISTERED_DEVICE_TOKEN: event('Registered for notifications; Android does not say how it went', {
    registrationSucceeded: optional('boolean'),
  }),
  SUBSCRIPTION_CHANGED: event('Switched a kind of e-mail or notification on or off', {
    channel: required(NOTIFICATION_CHANNELS),
    category: required({ ...SUBSCRIPTION_CATEGORIES.email, ...SUBSCRIPTION_CATEGORIES.push }),
    subscriptionAction: required(SUBSCRIPTION_ACTIONS),
    success: required('boolean'),
  }),
};
