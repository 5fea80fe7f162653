/*
 * Sends offer searches to the marketplace, with the vertical and API version in the address. The
 * three named methods only fix the vertical and pass on to getOffers. A missing config or base URL
 * fails at once, before a client exists.
 */
import { isRecord } from '@/boot/readPath';
import { createRestResource, qhApiRoute, type ServerRequest, type ServiceSDK, wholeReply } from '../http';

interface OfferConfig {
  ServiceSDK: ServiceSDK;
  offerBaseUrl: string;
  version?: number;
  Referer?: string;
}

type Payload = object & { getJSON?(): object };

/** Searches the marketplace's offers, one vertical at a time. */
export const OfferSDK = (config: OfferConfig) => {
  if (!isRecord(config)) throw new Error('A config object is required to initialize OfferSDK');
  const { ServiceSDK: service, offerBaseUrl, version, Referer } = config;
  if (!offerBaseUrl) {
    throw new Error(
      'Attempted to initialize offer SDK but no base URL found. Please pass through a config object with the `offerBaseUrl` property',
    );
  }

  // A configured version holds for all verticals, but 0 counts as none: credit cards then get 0
  // and the others 1.
  const versionOf = (vertical: string) => version || (vertical === 'credit_cards' ? 0 : 1);
  const api = createRestResource(
    service,
    (vertical) => qhApiRoute(offerBaseUrl, 'offers', versionOf(vertical), `${vertical}/search`),
    { dataParser: wholeReply },
  );
  const getOffers = (vertical: string, payload: Payload, from?: ServerRequest) => {
    // Without a server request this is undefined and no header is set. With one, the first
    // non-empty source wins, and an empty text is sent if there is none.
    const referer = from && (Referer || from.get('Referer') || from.get('x-originating-url') || '');
    const options = referer === undefined ? undefined : { headers: { Referer: referer } };
    // A payload that can turn itself into JSON does so; a plain object goes as it is.
    return api.post(vertical, payload.getJSON?.() ?? payload, from, options);
  };
  return {
    getOffers,
    getBankingProducts: (payload: Payload, from?: ServerRequest) => getOffers('banking', payload, from),
    getCreditCards: (payload: Payload, from?: ServerRequest) => getOffers('credit_cards', payload, from),
    getInvestingProducts: (payload: Payload, from?: ServerRequest) => getOffers('investing', payload, from),
  };
};
