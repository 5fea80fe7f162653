/*
 * Renders the feature discovery screen and checks what it shows and what it answers. The helper
 * writes a feature flag into the Apollo cache, provides a fresh store, renders the screen and
 * hands back the mock that receives the answer. The cache must be filled before rendering, because
 * the screen picks its feature once, on the first render.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import type { Store } from 'redux';
import { provideStore } from '@/boot/getStore';
import { APP_VERSION } from '@/constants/environment';
import { getApolloClient } from '@/graphql/client';
import { FeatureFlagsDocument } from '@/graphql/generated/operations';
import { createTestStore } from '@/testing/createTestStore';
import { FeatureDiscoveryScreen } from './FeatureDiscoveryScreen';

jest.mock(
  'react-native-safe-area-context',
  () => jest.requireActual('react-native-safe-area-context/jest/mock').default,
);

const announce = (feature: object) => {
  // The entry carries the app's own version, and whatever a test passes in overrides the fields
  // before the spread.
  const featureDiscoveryConfigs = [
    { appVersion: APP_VERSION, featureName: 'wallet', featureTitle: 'A wallet', ...feature },
  ];
  const extraData = { featureDiscoveryConfigs };
  getApolloClient().writeQuery({
    query: FeatureFlagsDocument,
    data: {
      featureFlags: [
        { __typename: 'FeatureFlag', name: 'FeatureDiscovery', value: true, extraData, overrideValue: null },
      ],
    },
  });
  const store = createTestStore();
  provideStore(() => store);
  const complete = jest.fn();
  render(
    <Provider store={store as Store}>
      <FeatureDiscoveryScreen complete={complete} />
    </Provider>,
  );
  return complete;
};

it('shows three things that a new feature does, and opens it', () => {
  // One more than the screen's maximum, so the fourth has to be dropped.
  const featureBullets = ['One', 'Two', 'Three', 'Four'].map((text) => ({ text }));
  const primaryAction = { text: 'See my wallet', mobile_target: 'quillhaven-app://open/wallet' };
  const complete = announce({ featureBullets, primaryAction });
  expect(screen.getAllByText(/^(One|Two|Three|Four)$/)).toHaveLength(3);
  fireEvent.press(screen.getByRole('button', { name: 'See my wallet' }));
  expect(complete).toHaveBeenCalledWith({ deepLinkRouted: true });
});

it('lets a member go on from a page that opens nothing', () => {
  // With no action configured, the button reads Continue and the answer carries no route.
  const complete = announce({});
  fireEvent.press(screen.getByRole('button', { name: 'Continue' }));
  expect(complete).toHaveBeenCalledWith({ deepLinkRouted: false });
});
