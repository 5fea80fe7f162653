/*
 * Links credit-card accounts, offers and wallet cards inside the Apollo cache, and keeps that link
 * current when a card is added or removed. The link is computed on reading: the field policies
 * search the cached `UserWalletCard` records for one that names the account or offer. An account's
 * state follows from the card found, and the account lists are filtered by that state. The two
 * write policies change the cache and the record of cards added in this session, then ask the
 * server for the list again.
 */
import { type FieldFunctionOptions, makeVar, type Reference, type TypePolicies } from '@apollo/client/core';
import { createNamedLogger } from '@/boot/logging';
import { readList } from '@/boot/readPath';
import { FeatureFlagNames } from '@/constants/featureFlags';
import { isObject } from '@/graphql/cache/findRecords';
import type { InvalidationPolicies, PolicyAction } from '@/graphql/cache/invalidationPolicy';
import { readReferenceWhere } from '@/graphql/cache/watchFragments';
import { GetUserCardsDocument } from '@/graphql/generated/operations';
import { FinancialAccountType, WalletCardState } from '@/graphql/generated/schema';
import { pickFrom, ROOT_QUERY, readPath } from './fields';

const logger = createNamedLogger('apollo/walletCards');

/** The ids of the wallet cards that the member has added since the app started. */
export const walletCardsAddedInSession = makeVar<Readonly<Record<string, true>>>({});

/** The first wallet card that names the offer or account in question. */
const findWalletCard = (options: FieldFunctionOptions, field: 'offer' | 'financialAccount') => {
  const { readField } = options;
  const id = readField('id');
  // Without an id there is nothing to compare, and a card that names no offer or account could
  // pass for a match.
  if (!id) return null;
  const cards = readReferenceWhere(options, { __typename: 'UserWalletCard' });
  // Null counts as an answer; a read function that returns undefined makes Apollo treat the field
  // as missing.
  return cards.find((card) => readPath(readField, card, field, 'id') === id) ?? null;
};

/**
 * The lists by state narrow `_creditCardAccounts`, which has itself picked the credit cards out of
 * `_financialAccounts`.
 */
const { where: accountsWhere } = pickFrom('_creditCardAccounts');
const accountsIn = (state: WalletCardState) => accountsWhere((read) => read('_walletCardState') === state);

/** Which card each credit-card account is, and which offers the member holds. */
export const walletCardPolicies: TypePolicies = {
  UserWalletCard: {
    fields: {
      // Reading the reactive variable in here ties the queries that use this field to it, so they
      // are worked out again when a card is added or removed.
      _addedInSession: (_, { readField }) => walletCardsAddedInSession()[readField<string>('id') ?? ''] ?? false,
      _hasOffer: (_, { readField }) => Boolean(readField('offer')),
    },
  },
  CreditCardsOfferV2: {
    fields: {
      _walletCard: (_, options) => findWalletCard(options, 'offer'),
      _isEligibleToBeAddedToWallet: (_, { readField }) => {
        // The flag's data hangs on the root query, not on the offer, hence the explicit `from`.
        const flagData = readField({
          fieldName: '_featureFlagData',
          args: { featureFlagName: FeatureFlagNames.MyWallet },
          from: ROOT_QUERY,
        });
        const institution = readField<Reference>('institution');
        const institutionId = institution && readField('id', institution);
        // Being in one of the lists is enough: with 101 among the excluded legacy ids, offer 101
        // gives false whatever its institution.
        return (
          !readList(flagData, 'excludedInstitutionIds').includes(institutionId) &&
          !readList(flagData, 'excludedLegacyOfferIds').includes(readField('legacyId'))
        );
      },
    },
  },
  FinancialAccount: {
    fields: {
      _walletCard: (_, options) => findWalletCard(options, 'financialAccount'),
      _walletCardState: (_, { readField }) => {
        // Goes through the policy above. No card gives Unreported, a card with an offer
        // Identified, a card without one Unidentified.
        const card = readField<Reference>('_walletCard');
        if (!card) return WalletCardState.Unreported;
        return readField('offer', card) ? WalletCardState.Identified : WalletCardState.Unidentified;
      },
    },
  },
  Query: {
    fields: {
      _walletCardByLegacyOfferId: (_, options) => {
        const filter = { legacyId: options.args?.legacyId };
        // Only offers already in the cache are found; for others the answer is null.
        const [offer] = readReferenceWhere(options, { __typename: 'CreditCardsOfferV2', filter });
        return offer ? options.readField('_walletCard', offer) : null;
      },
      _creditCardAccounts: pickFrom('_financialAccounts').where(
        (read) => read('type') === FinancialAccountType.CreditCard,
      ),
      _readCreditCardAccountsByWalletCardState: accountsWhere((read, { state }) => read('_walletCardState') === state),
      _unreportedCreditCardAccounts: accountsIn('Unreported'),
      _unidentifiedCreditCardAccounts: accountsIn('Unidentified'),
      _identifiedCreditCardAccounts: accountsIn('Identified'),
      _reportedCreditCardAccounts: accountsWhere((read) => read('_walletCardState') !== WalletCardState.Unreported),
      // Here the card is the starting point: it has an offer but no financial account.
      _unidentifiedWalletCards: (_, options) =>
        readReferenceWhere(options, { __typename: 'UserWalletCard', filter: { _hasOffer: true } }).filter(
          (card) => !options.readField('financialAccount', card),
        ),
    },
  },
};

/** The server's list of the member's cards follows their wallet. */
const refetchUserCards = () => {
  // The client needs this cache when it loads.
  import('@/graphql/client')
    .then(({ getApolloClient }) =>
      getApolloClient().query({ query: GetUserCardsDocument, fetchPolicy: 'network-only' }),
    )
    .catch((error: unknown) => logger.log('the list of cards stays as it was', error));
};

const onCardAdded: PolicyAction = (cache, { value }) => {
  const card = isObject(value?.card) ? value.card : undefined;
  // The list of the member's wallet doesn't have it yet, and what no list has is swept out.
  const cacheId = card && cache.identify(card);
  if (cacheId) cache.retain(cacheId);
  // A new object instead of a change in place, because a reactive variable tells its readers only
  // when it is given a different value.
  if (typeof card?.id === 'string') walletCardsAddedInSession({ ...walletCardsAddedInSession(), [card.id]: true });
  refetchUserCards();
};

const onCardRemoved: PolicyAction = (cache, { origin, value }) => {
  const id = origin.args?.id;
  // Only an explicit `false` stops the removal; an answer without `success` goes on. The id comes
  // from the mutation's arguments.
  if (typeof id !== 'string' || value?.success === false) return;
  cache.evict({ id: cache.identify({ __typename: 'UserWalletCard', id }) });
  // Copies the record without this id, so a removed card no longer counts as added in this
  // session.
  const { [id]: _removed, ...others } = walletCardsAddedInSession();
  walletCardsAddedInSession(others);
  refetchUserCards();
};

export const walletCardInvalidation: InvalidationPolicies = {
  AddUserWalletCardResponse: { onWrite: onCardAdded },
  RemoveUserWalletCardResponse: { onWrite: onCardRemoved },
};
