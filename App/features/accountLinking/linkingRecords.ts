import type { PortalStatus } from './public/portalPredicates';

type Maybe<Value> = Value | null | undefined;

/** A marketplace institution. How much is known of it depends on the query that brought it. */
export interface LinkingInstitution {
  id: string;
  name?: Maybe<string>;
  /** Its id at the aggregator; at Yodlee a number as text. */
  externalId?: Maybe<string>;
  aggregatorType?: Maybe<string>;
  displayStatus?: Maybe<string>;
  logoUrl?: Maybe<string>;
  loginUrl?: Maybe<string>;
}

export interface LinkingAccount {
  id: string;
  name?: Maybe<string>;
  mask?: Maybe<string>;
}

/** The member's connection to an institution, likewise. */
export interface LinkingPortal extends PortalStatus {
  id: string;
  errorMessage?: Maybe<string>;
  sourceEntityId?: Maybe<string>;
  marketplaceInstitution?: Maybe<LinkingInstitution>;
  accounts?: Maybe<readonly LinkingAccount[]>;
  migrationDetails?: Maybe<{
    hasUserConfirmed?: Maybe<boolean>;
    /** New account by old account id; empty for an account that isn't carried over. */
    accountsMapping?: unknown;
  }>;
}
