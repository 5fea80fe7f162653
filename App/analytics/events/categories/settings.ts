import { event, required } from '../defineEvent';

/** Support and personal data. */
export const SETTINGS = {
  HELP_CENTER: event('Opened the help centre'),
  SEND_FEEDBACK: event('Set out to write to us'),
  WRITE_REVIEW: event('Set out to review the app'),
  PRESSED_FAQS: event('Opened the common questions'),
  CHANGED_BASIC_INFO: event('Changed personal data, and which', {
    changedFirstName: required('boolean'),
    changedLastName: required('boolean'),
    changedAnnualIncome: required('boolean'),
    changedMonthlyNetIncome: required('boolean'),
  }),
};
