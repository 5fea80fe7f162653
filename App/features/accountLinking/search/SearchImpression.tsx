/*
 * Works out how far the member has come in linking an offered institution and passes that, with
 * the search step's fixed values, to the general impression wrapper. Both search rows and tiles
 * use it.
 */
import { getAllProviderAccounts } from 'auth-tools/selectors';
import type { ReactNode } from 'react';
import { useMember } from '@/store/useMember';
import type { LinkingInstitution } from '../linkingRecords';
import { getAnalyticsAccountLinkingStateFromProviderAccountsForProvider } from '../public/linkingAnalytics';
import { InstitutionImpression } from '../shared/InstitutionImpression';

interface Props {
  institution: LinkingInstitution;
  displayType: 'search_result' | 'tile';
  /**
   * The index in the list for search results, but the row number for tiles.
   */
  position: number;
  children: ReactNode;
}

/** Around an institution that the search offers. */
export function SearchImpression({ institution, ...props }: Props) {
  const state = useMember((identity) =>
    getAnalyticsAccountLinkingStateFromProviderAccountsForProvider(getAllProviderAccounts(identity), institution),
  );
  // Falls back to id so that the event has a source id even without an externalId. The spread
  // makes a copy, which leaves the institution in the query data unchanged.
  return (
    <InstitutionImpression
      {...props}
      entityName="institution_linking_search"
      institution={{ ...institution, externalId: institution.externalId ?? institution.id }}
      source={institution.aggregatorType ?? 'yodlee'}
      step="search"
      state={state}
    />
  );
}
