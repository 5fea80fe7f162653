import { event, required } from '../defineEvent';

/** The prompt that shows what is new. */
export const FEATURE_DISCOVERY = {
  VIEWED_PROMPT: event('Saw what is new', { featureName: required('string') }),
  ANSWERED_PROMPT: event('Followed or closed what is new', {
    featureName: required('string'),
    accepted: required('boolean'),
    deepLinkRouted: required('boolean'),
  }),
};
