/*
 * Checks what leaves the client for a document built from nested fragments. A link in place of the
 * network records each operation's definitions and printed text, then gives an empty answer.
 */
import { ApolloClient, ApolloLink, InMemoryCache, Observable } from '@apollo/client';
import { type DefinitionNode, print } from 'graphql';
import * as operations from '../generated/operations';

const namesOf = (definitions: readonly DefinitionNode[]) =>
  definitions.map((definition) => ('name' in definition ? definition.name?.value : undefined));

it('sends an operation with each of its fragments once and without client-only fields', async () => {
  const sent: { names: unknown[]; text: string }[] = [];
  const link = new ApolloLink(({ query }) => {
    sent.push({ names: namesOf(query.definitions), text: print(query) });
    return Observable.of({ data: { marketplaceEntityV2: null } });
  });
  const client = new ApolloClient({ cache: new InMemoryCache(), link });

  // `featureFlagName` is passed on purpose: the last check expects no trace of it in the text
  // sent.
  const variables = { id: '7', featureFlagName: 'MarketCreditCardDetailsV2' };
  await client.query({ query: operations.GetMarketplaceCreditCardEntityV2Document, variables });

  expect(sent).toHaveLength(1);
  // Comparing the whole list catches a fragment that is missing as well as one that is sent twice.
  expect(sent[0].names).toEqual([
    'GetMarketplaceCreditCardEntityV2',
    'CreditCardsOfferV2Fragment',
    'EntityPlacementDriverFragment',
    'MarketplaceEntityWithPlacementFragment',
  ]);
  expect(sent[0].text).not.toMatch(/@client|_walletCard|featureFlagName/);
});
