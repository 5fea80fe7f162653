import { linking } from 'shell/linking';
import { isAndroid } from 'shell/platform';
import { createNamedLogger } from '@/boot/logging';
import { addParamsToUrl } from '@/sdk/url';

const logger = createNamedLogger('marketplace/contact');

const APPLE_MAPS = 'https://maps.apple.com/';
const GOOGLE_MAPS = 'https://www.google.com/maps/';

/** A phone that has no app for the address does nothing. */
const attempt = (url: string) => {
  linking
    .canOpenURL(url)
    .then((canOpen) => (canOpen ? linking.openURL(url) : undefined))
    .catch((error) => logger.log('the address was not opened', error));
};

/** Area code, exchange and line of a US number, with or without the first, with or without the country. @public */
export const parsePhoneNumber = (text?: string | null): (string | null)[] => {
  const digits = text?.replace(/\D/g, '') ?? '';
  if (![7, 10, 11].includes(digits.length)) return [null, null, null];
  return [digits.slice(-10, -7) || null, digits.slice(-7, -4), digits.slice(-4)];
};

export const phoneCall = (phone?: string | null) => {
  const number = parsePhoneNumber(phone).join('');
  if (number) attempt(`tel:${number}`);
};

type Addresses = string | readonly string[];

interface Email {
  to: Addresses;
  cc?: Addresses;
  bcc?: Addresses;
  subject?: string;
  body?: string;
}

const join = (addresses?: Addresses) => addresses && [addresses].flat().join(',');

export const sendEmail = ({ to, cc, bcc, subject, body }: Email) =>
  attempt(addParamsToUrl(`mailto:${join(to)}`, { cc: join(cc), bcc: join(bcc), subject, body }));

/** Shows the place on a map. */
export const mapLocation = (address: string) =>
  attempt(
    isAndroid
      ? addParamsToUrl(`${GOOGLE_MAPS}search/`, { api: 1, query: address })
      : addParamsToUrl(APPLE_MAPS, { address }),
  );

/** Shows the way there. @public */
export const navigateLocation = (address: string) =>
  attempt(
    isAndroid
      ? addParamsToUrl(`${GOOGLE_MAPS}dir/`, { api: 1, destination: address })
      : addParamsToUrl(APPLE_MAPS, { daddr: address }),
  );
