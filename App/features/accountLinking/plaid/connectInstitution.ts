/*
 * Turns the fields that Plaid reports after a sign-in into a portal at our back end, and sorts the
 * failures of that step. The connection is published as a link event, with the account list parsed
 * and renamed on the way; sendOnce also receives a lookup that finds the portal among the member's
 * linked ones. Either way the result is reduced to three identifying fields for the flow's
 * callbacks.
 */
import { ApolloError } from '@apollo/client';
import { sendOnce } from 'auth-tools/core';
import { fetchFinancialData } from 'auth-tools/financialData';
import { readNumber, readPath } from '@/boot/readPath';
import { getApolloClient } from '@/graphql/client';
import { getGraphQLErrorResponseByPath } from '@/graphql/graphqlResults';
import type { LinkingPortal } from '../linkingRecords';
import { shouldRelinkPortal } from '../public/portalPredicates';
import { publishLinkEvent } from '../shared/publishLinkEvent';
import type { PlaidFields } from './plaidAddresses';
import type { PlaidLinkConfig } from './plaidLinkConfig';
import type { LinkedPortal, LinkFailure, PlaidLinkProps } from './plaidLinkProps';

const PRECONDITION_FAILED = 412;

/**
 * One entry of the JSON text in the accounts field. The parse checks nothing, so each property
 * counts as possibly absent.
 */
interface PlaidAccount {
  _id?: string;
  meta?: { number?: string; name?: string };
  type?: string;
  subtype?: string;
  verificationStatus?: string;
}

export const describePortal = (portal?: Pick<LinkingPortal, 'id' | 'marketplaceInstitution'> | null): LinkedPortal => ({
  financialPortalId: portal?.id,
  marketplaceInstitutionId: portal?.marketplaceInstitution?.id,
  marketplaceInstitutionName: portal?.marketplaceInstitution?.name,
});

/** Throws when the text is no list of accounts. */
const readAccounts = (text = '') => {
  const accounts: PlaidAccount[] = JSON.parse(text);
  // For example, an _id of "a1" with meta.number "1234" becomes id "a1" and mask "1234". A missing
  // number or name becomes an empty string, while the other properties stay undefined.
  return accounts.map(({ _id, meta, type, subtype, verificationStatus }) => ({
    id: _id,
    mask: meta?.number ?? '',
    name: meta?.name ?? '',
    subtype,
    type,
    verification_status: verificationStatus,
  }));
};

/** A move shows at the portal that it is to replace. */
const findConnected = async (
  { institution_id: institutionId }: PlaidFields,
  { isMigrate, migrateFromFinancialPortalId }: PlaidLinkProps,
) => {
  const profile = await fetchFinancialData(getApolloClient());
  // A move counts as done when the old portal carries migrationDetails. Otherwise the institution
  // must match and the portal must not need a relink, or a broken portal awaiting repair would
  // pass for a finished link.
  return profile?.linkedFinancialPortals?.portals.find((portal) =>
    isMigrate
      ? portal.id === migrateFromFinancialPortalId && !!portal.migrationDetails
      : portal.marketplaceInstitution?.externalId === institutionId && !shouldRelinkPortal(portal),
  );
};

const publishConnection = async (
  fields: PlaidFields,
  { token, product }: PlaidLinkConfig,
  { isMigrate, migrateFromFinancialPortalId, financialPortal }: PlaidLinkProps,
) => {
  const { institution_id, institution_name } = fields;
  // The accounts are parsed while this argument is built, so malformed text rejects before
  // anything is sent. The parsed list follows the spread of the fields and replaces their raw
  // text. A new link has no portal id, so that value stays undefined.
  const { data } = await publishLinkEvent({
    event: 'AUTHENTICATION_SUCCESS',
    source: 'PLAID',
    sourceInstitutionId: institution_id,
    linkToken: token,
    ...(isMigrate
      ? { isMigrate, financialPortalId: migrateFromFinancialPortalId }
      : { financialPortalId: financialPortal?.id }),
    eventBody: {
      ...fields,
      institution: { name: institution_name, institution_id },
      accounts: readAccounts(fields.accounts),
      products: product,
    },
  });
  return data?.publishFinancialDataLinkEvent?.portal;
};

/** Hands what Plaid has linked to our back end, which makes or repairs the portal. */
export const connectInstitution = async (fields: PlaidFields, config: PlaidLinkConfig, props: PlaidLinkProps) => {
  const portal = await sendOnce(getApolloClient(), {
    kind: 'bank at Plaid',
    values: fields.institution_id,
    // Both functions give a portal or undefined, and describePortal turns undefined into a record
    // of undefined fields.
    send: () => publishConnection(fields, config, props),
    look: () => findConnected(fields, props),
  });
  return describePortal(portal);
};

/**
 * An empty result stands for an ordinary failure without a special case in the flow.
 */
export const classifyConnectFailure = (error: unknown): LinkFailure => {
  // Errors raised on our side, such as a SyntaxError from the account list, end here.
  if (!(error instanceof ApolloError)) return {};
  if (error.message === 'duplicate institutions linked') return { silentFail: true };
  const response = getGraphQLErrorResponseByPath(error, 'publishFinancialDataLinkEvent');
  // Both conditions must hold: a 412 with another message remains an ordinary failure.
  const isUnknownToUs =
    readNumber(response, 'status') === PRECONDITION_FAILED &&
    readPath(response, 'body.error.data.inner_error.message') === 'invalid entity';
  return isUnknownToUs ? { missingInstitution: true } : {};
};
