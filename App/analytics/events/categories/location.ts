import { LOCATION_DISABLED_TYPE } from '@/constants/permissions';
import { event, required } from '../defineEvent';

/** Whether we may know where the member is. */
export const LOCATION = {
  NATIVE_PERMISSION_PROMPT: {
    VIEWED_PROMPT: event('The phone asked whether we may know the place'),
    ANSWERED_PROMPT: event('Answered the phone', { answer: required('boolean') }),
  },
  LOCATION_DISABLED_PROMPT: event("Was told that we can't know the place", {
    locationDisabledPromptType: required(LOCATION_DISABLED_TYPE),
  }),
};
