import { ApolloProvider } from '@apollo/client';
import { act, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import type { FeatureFlagName } from '@/constants/featureFlags';
import { cache } from '@/graphql/cache';
import { getApolloClient } from '@/graphql/client';
import { FeatureFlagOverrideValueFieldFragmentDoc, FeatureFlagsDocument } from '@/graphql/generated/operations';
import { startTestServer } from '@/testing/startTestServer';
import { configureFeatureFlagProps, getFeatureFlagData, getIsFeatureFlagEnabled } from '.';

const server = startTestServer();
const client = getApolloClient();

const writeFlags = (flags: Partial<Record<FeatureFlagName, { value: boolean; extraData?: unknown }>>) =>
  client.writeQuery({
    query: FeatureFlagsDocument,
    data: {
      featureFlags: Object.entries(flags).map(([name, { value, extraData = null }]) => ({
        __typename: 'FeatureFlag' as const,
        name,
        value,
        extraData,
        overrideValue: null,
      })),
    },
  });

const override = (name: FeatureFlagName, overrideValue: boolean | null) =>
  client.writeFragment({
    id: cache.identify({ __typename: 'FeatureFlag', name }),
    fragment: FeatureFlagOverrideValueFieldFragmentDoc,
    data: { __typename: 'FeatureFlag', overrideValue },
  });

afterEach(() => expect(server.requests).toEqual([]));

it('reads flags outside screens', () => {
  expect(getIsFeatureFlagEnabled('MyWallet', true)).toBe(false);
  expect(getFeatureFlagData('MyWallet')).toEqual({});
  writeFlags({
    MyWallet: { value: true, extraData: { limit: 3 } },
    DevMenu: { value: true },
    BestOf: { value: false },
  } as never);
  expect(getIsFeatureFlagEnabled('MyWallet')).toBe(true);
  expect(getFeatureFlagData('MyWallet')).toEqual({ limit: 3 });
  expect(getFeatureFlagData('DevMenu', 'mine')).toBe('mine');
  override('MyWallet', false);
  expect(getIsFeatureFlagEnabled('MyWallet')).toBe(false);
  expect(getFeatureFlagData('MyWallet', 'mine')).toBe('mine');
});

it('hands flags to a screen and draws it again when one changes', async () => {
  const Screen = configureFeatureFlagProps(['DeactivateTU', 'MarketCreditCardDetailsV2'])((props: object) => (
    <Text>{JSON.stringify(props)}</Text>
  ));
  writeFlags({ DeactivateTU: { value: true, extraData: { days: 2 } } });
  render(<Screen />, { wrapper: ({ children }) => <ApolloProvider client={client}>{children}</ApolloProvider> });
  const props = { deactivateTuData: { days: 2 }, isDeactivateTuEnabled: true };
  const others = { marketCreditCardDetailsV2Data: {}, isMarketCreditCardDetailsV2Enabled: false };
  const shown = async () => {
    await act(async () => {});
    return JSON.parse(screen.getByText(/\{/).props.children);
  };
  expect(await shown()).toEqual({ ...props, ...others });
  override('DeactivateTU', false);
  expect(await shown()).toMatchObject({ deactivateTuData: {}, isDeactivateTuEnabled: false });
});
