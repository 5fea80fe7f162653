/*
 * Checks how a flow's `data` follows two sources: the app's store, read anew at every access, and
 * the GraphQL cache, copied into a field by a watch. `LinkingFSM` has one field for each way, and
 * the tests write to the store or cache and then read `data`.
 */
import { ApolloClient, ApolloLink, gql, InMemoryCache } from '@apollo/client';
import { getStore } from '@/boot/getStore';
import { setIsOnboardingFsmComplete } from '@/store/actions';
import { takeFlowPhone } from '@/testing/takeFlowPhone';
import { untilCalm } from '@/testing/untilCalm';
import { extendFSM } from '../core';
import { NativeBaseFSM } from './NativeBaseFSM';

/**
 * The empty link yields no results, so data comes only from `save`. Jest lets a hoisted mock
 * factory use this outer variable because its name begins with "mock".
 */
const mockClient = new ApolloClient({ cache: new InMemoryCache(), link: ApolloLink.empty() });
jest.mock('@/graphql/client', () => ({ getApolloClient: () => mockClient }));

const PORTAL = gql`
  query Portal($id: ID!) {
    portal(id: $id) {
      name
    }
  }
`;
const save = (id: string, name: string | null) =>
  mockClient.writeQuery({ query: PORTAL, variables: { id }, data: { portal: name && { __typename: 'Portal', name } } });

class LinkingFSM extends extendFSM(NativeBaseFSM, {
  data: { wishes: 1, portal: undefined as string | undefined },
  // Uses the store and the flow's own data, so a change of either shows in `isReady`.
  mapStateToData: (state, { wishes }) => ({ isReady: !!state.appStatus.isOnboardingFsmComplete && wishes > 0 }),
  transitions: [{ name: 'complete', from: '*', to: 'COMPLETE' }],
}) {
  watchPortal(id: string) {
    this.watchData({
      portal: {
        query: PORTAL,
        variables: { id },
        // A missing portal gives undefined instead of an error.
        transform: (data?: { portal: { name: string } | null }) => data?.portal?.name,
      },
    });
  }
}

takeFlowPhone();

it('shows data of the store as it is now, beside the data of its own', () => {
  const flow = LinkingFSM.create();
  expect(flow.data).toMatchObject({ wishes: 1, isReady: false });
  const { dispatch } = flow;
  dispatch(setIsOnboardingFsmComplete(true));
  expect(flow.data.isReady).toBe(true);
  flow.setData({ wishes: 0 });
  expect(flow.data.isReady).toBe(false);
  expect(flow._getReduxState()).toBe(getStore().getState());
});

it('keeps a field equal to what one query finds, from the first moment to the end of the flow', async () => {
  const flow = LinkingFSM.create();
  save('a', 'First');
  save('b', 'Second');
  flow.watchPortal('a');
  // No wait is needed: `watchData` reads the cached result before it subscribes.
  expect(flow.data.portal).toBe('First');
  flow.watchPortal('b');
  expect(flow.data.portal).toBe('Second');

  await untilCalm();
  // The watch of "a" ended when "b" took over the field, so this must not arrive.
  save('a', 'Other');
  save('b', 'Renamed');
  await untilCalm();
  expect(flow.data.portal).toBe('Renamed');

  flow.cancelWatchData('portal');
  save('b', 'Unseen');
  await untilCalm();
  expect(flow.data.portal).toBe('Renamed');

  // The new watch picks up "Unseen" at once. Completing the flow then ends it, so "Late" never
  // reaches the field.
  flow.watchPortal('b');
  await flow.$complete();
  save('b', 'Late');
  await untilCalm();
  expect(flow.data.portal).toBe('Unseen');
});
