/*
 * Plays a member's progress by writing to the Apollo cache and checks which events the attribution
 * service gets.
 */
import { gql } from '@apollo/client';
import { reports } from 'shell/reports';
import { getApolloClient } from '@/graphql/client';
import { untilCalm } from '@/testing/untilCalm';
import { startActivationTracking } from './activationStreams';

const client = getApolloClient();

/** What the attribution service was told since the last call. */
const told = async () => {
  // The watchers hear of a write later, not during it, so the reports can't be read at once.
  await untilCalm();
  return reports
    .splice(0)
    .map(({ values: [name, values] }) => [name, (values as Record<string, string>).af_content_type]);
};

const setStatus = (status: string) =>
  client.writeQuery({
    query: gql`{ tuAuthenticationStatusProfile { status } }`,
    data: { tuAuthenticationStatusProfile: { __typename: 'CreditProfileAuthStatusProfile', status } },
  });

/**
 * One flag per portal, with the position as its id. The same position in two calls is thus the
 * same portal, whose sync has ended when its flag goes from true to false.
 */
const setPortals = (...syncing: boolean[]) =>
  client.writeQuery({
    query: gql`{
      linkedFinancialPortals { portals { id authState isActiveSync marketplaceInstitution { id name } } }
    }`,
    data: {
      linkedFinancialPortals: {
        __typename: 'GetPortalsResponse',
        portals: syncing.map((isActiveSync, index) => ({
          __typename: 'FinancialPortal',
          id: String(index),
          authState: 'AUTHENTICATED',
          isActiveSync,
          marketplaceInstitution: {
            __typename: 'AccountAggregationInstitution',
            id: String(index),
            name: 'First Bank',
          },
        })),
      },
    },
  });

// The tracking keeps its state between steps, so each step builds on those before it.
it('tells of the first feature that a member activates, and of each update of an only institution', async () => {
  startActivationTracking();
  setPortals();
  // An earlier, different status is needed: an `ACTIVE` seen first counts as already there, not as
  // an activation.
  setStatus('PENDING');
  expect(await told()).toEqual([]);
  setStatus('ACTIVE');
  expect(await told()).toEqual([['activation_any', 'activation_credit_score']]);

  setPortals(true);
  expect(await told()).toEqual([]);
  // The credit score came first, so the linked account isn't also told as `activation_any`.
  setPortals(false);
  expect(await told()).toEqual([['activation_account_linking', 'first bank']]);
  setPortals(false, true);
  await told();
  // The second portal has finished, but with two of them nothing is told.
  setPortals(false, false);
  expect(await told()).toEqual([]);

  // Clearing the store makes the tracking forget the last status, so the `ACTIVE` that follows is
  // again a first sight and stays untold.
  await client.clearStore();
  setStatus('ACTIVE');
  setPortals(true);
  expect(await told()).toEqual([]);
  setPortals(false);
  expect(await told()).toEqual([['activation_account_linking', 'first bank']]);
});
