import type { LinkingInstitution } from '../linkingRecords';

/** The server's name for "what Yodlee can link, the most popular first". */
export const YODLEE_INSTITUTIONS_QUERY = 'yodlee_active_sort_by_popularity';

export const SEARCH_LIMIT = 50;

/** IAV, instant account verification: the institution itself confirms that an account belongs to the member. */
export interface IavFilters {
  filterByIAVEnabledAccounts?: boolean;
  filterByAdminActivatedAccounts?: boolean;
}

export const passesIavFilters = (filters: IavFilters, isEnabled?: boolean | null, isDeactivated?: boolean | null) =>
  !(filters.filterByIAVEnabledAccounts && !isEnabled) && !(filters.filterByAdminActivatedAccounts && isDeactivated);

export interface SearchResult extends LinkingInstitution {
  iav_enabled?: boolean | null;
  iav_admin_deactivated?: boolean | null;
}

export interface TopInstitution extends LinkingInstitution {
  topInstitutionLogo?: string | null;
}

export type SelectInstitution = (institution: LinkingInstitution, impressionId?: string) => void;
