/*
 * Follows a tester's choices from the stored override QA_CRUD to the credit report and to the
 * hooks that screens read. The helper choose writes the override, getTuAdminOverrides turns it
 * into mutators, and these go along with the activation. Stored overrides outlive a single test,
 * so they are cleared after each one.
 */
import { ApolloProvider } from '@apollo/client';
import { act, renderHook, waitFor } from '@testing-library/react-native';
import { createTUCustomer, setTUAuthentication } from 'auth-tools/actions';
import type { ReactNode } from 'react';
import { getStore } from '@/boot/getStore';
import { getApolloClient } from '@/graphql/client';
import { GetMomentOfDelightDataDocument } from '@/graphql/generated/operations';
import { ScreenConfigs } from '@/navigation/screenConfigs';
import { SAMPLE_ANSWERS, sampleCustomer } from '@/testing/sampleCustomer';
import { takeApp } from '@/testing/takeApp';
import { DEFAULT_LOCAL_FEATURE_OVERRIDES } from '../defaultOverrides';
import { clearLocalFeatureOverrides, writeLocalFeatureOverrides } from '../overrides';
import {
  useLocalFeatureOverride,
  useLocalFeatureOverrideProperty,
  useLocalFeatureOverrides,
} from '../useLocalFeatureOverrides';
import { MutationGroups } from './choices';
import { getTuAdminOverrides } from './getTuAdminOverrides';

jest.mock('shell/navigation/host/motion');
jest.mock('@/constants/testMode', () => ({ IS_TEST_MODE: true }));

const app = takeApp();

const { QA_CRUD } = DEFAULT_LOCAL_FEATURE_OVERRIDES;

const choose = (choices: Record<string, string>, value = true) => {
  // Properties that are not named keep their defaults, so choose({}) stores an override that is on
  // but has no choice made.
  const properties = QA_CRUD.properties?.map((property) =>
    property.name in choices ? { ...property, stringValue: choices[property.name] } : property,
  );
  writeLocalFeatureOverrides([{ ...QA_CRUD, name: 'QA_CRUD', value, properties }]);
};

afterEach(() => act(async () => clearLocalFeatureOverrides()));

it('changes nothing unless the override is on and something is chosen', () => {
  choose({});
  // With no mutator found the result is undefined, not a list that holds just the closing step.
  expect(getTuAdminOverrides()).toBeUndefined();
  choose({ [MutationGroups.CreditScore]: '720' }, false);
  expect(getTuAdminOverrides()).toBeUndefined();
});

it('gives a tester the report of their choice', async () => {
  await app.open(ScreenConfigs.Settings.Settings, 'halfway@quillhaven.test');
  choose({
    [MutationGroups.CreditScore]: '629',
    [MutationGroups.AccountStatusTypesUtilization]: 'only-revolving-accounts',
    [MutationGroups.Inquiries]: 'at-least-3-hard-inqueries',
  });
  const { dispatch } = getStore();
  await act(async () => {
    await dispatch(createTUCustomer(sampleCustomer('6789')));
    await dispatch(setTUAuthentication(SAMPLE_ANSWERS, getTuAdminOverrides(), true));
    const report = await dispatch(setTUAuthentication(SAMPLE_ANSWERS, getTuAdminOverrides(), true));
    // The score was chosen as the text '629' and arrives as a number. Both counts are worked out
    // by the last step from the changed lists, so they also prove that it ran.
    expect(report).toMatchObject({ vantage_score_3: 629, num_accounts: 2, num_inquiries: 3 });
    const query = GetMomentOfDelightDataDocument;
    // Bypasses the Apollo cache, which could still hold a profile from before the activation.
    const { data } = await getApolloClient().query({ query, fetchPolicy: 'network-only' });
    expect(data.tuCreditReportIdentityProfile?.vantageScore3).toBe(629);
  });
});

const useChoices = () => ({
  qaCrud: useLocalFeatureOverride('QA_CRUD'),
  names: useLocalFeatureOverrides().map(({ name }) => name),
  score: useLocalFeatureOverrideProperty('QA_CRUD', MutationGroups.CreditScore, 'default'),
  unknown: useLocalFeatureOverrideProperty('UNKNOWN', 'any', 'default'),
});

it('shows a screen what is stored over the defaults', async () => {
  const wrapper = ({ children }: { children: ReactNode }) => (
    <ApolloProvider client={getApolloClient()}>{children}</ApolloProvider>
  );
  const { result } = renderHook(useChoices, { wrapper });
  // A known property without a choice gives its own null; the fallback is for an override that
  // does not exist.
  expect(result.current).toMatchObject({ score: null, unknown: 'default' });
  act(() => choose({ [MutationGroups.CreditScore]: '720' }));
  await waitFor(() => expect(result.current.score).toBe('720'));
  // Only QA_CRUD is stored, yet the names of all defaults come back, in their order.
  expect(result.current.names).toEqual(Object.keys(DEFAULT_LOCAL_FEATURE_OVERRIDES));

  // As an older app stored it, which knew fewer settings and fewer choices.
  const [, score] = QA_CRUD.properties ?? [];
  // One property with one possible value. The hook must return all the default properties with
  // their present lists of values, and take over just the stored choice '720'.
  const stored = { ...score, stringValue: '720', possibleStringValues: ['720'] };
  act(() => writeLocalFeatureOverrides([{ ...QA_CRUD, name: 'QA_CRUD', properties: [stored] }]));
  await waitFor(() =>
    expect(result.current.qaCrud?.properties).toEqual(
      QA_CRUD.properties?.map((one) => (one === score ? { ...score, stringValue: '720' } : one)),
    ),
  );
});
