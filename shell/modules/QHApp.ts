/*
 * Reads the campaign fields from the options of the app's address and brings only those that have
 * a value.
 */
import { addressOption } from '../address';
import { nativeModule } from '../nativeModule';

/** The campaign that brought the member here. */
interface UtmData {
  utmCampaign?: string;
  utmContent?: string;
  utmMedium?: string;
  utmSource?: string;
  utmTerm?: string;
}

interface QHAppModule {
  getCurrentUtmData(): Promise<UtmData>;
}

const ADDRESS_OPTIONS = {
  utmCampaign: 'utm_campaign',
  utmContent: 'utm_content',
  utmMedium: 'utm_medium',
  utmSource: 'utm_source',
  utmTerm: 'utm_term',
};

export const QHApp = nativeModule<QHAppModule>('QHApp', {
  async getCurrentUtmData() {
    const found = Object.entries(ADDRESS_OPTIONS).map(([field, option]) => [field, addressOption(option)]);
    // With `utm_source=mail` alone, four of the five pairs are dropped and `{ utmSource: 'mail' }`
    // is left. An empty text is dropped too.
    return Object.fromEntries(found.filter(([, value]) => value));
  },
});
