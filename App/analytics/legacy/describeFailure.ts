import { parseErrorDetails } from '@/boot/errors';
import { redactUrl } from '@/sdk/url';

/** What events may say of a failed request: its address can hold a token. */
export const describeFailure = (response: unknown) => {
  const details = parseErrorDetails(response);
  const url = redactUrl(details.url);
  return { ...details, url, requestUrl: url };
};
