/*
 * Lists the fields that can be made to fail, with the cache as the one place where the choices
 * live. The query reads them, each row gets its own isSimulatedError worked out from that result,
 * and a row's switch writes back to the cache. The defaults must be in the cache first, because
 * the rows modify existing entries and create none.
 */
import { useMount } from '@/components/hooks';
import { RefreshableSectionList } from '@/components/scrolling/RefreshableSectionList';
import { SectionLabel } from '@/components/text/SectionLabel';
import { getSimulatedOperationFieldErrorValue } from '@/devtools/errorSimulation';
import { getApolloClient } from '@/graphql/client';
import { useGetErrorSimulationDataQuery } from '@/graphql/generated/hooks';
import { GetErrorSimulationDataDocument as ERROR_SIMULATION_DATA_QUERY } from '@/graphql/generated/operations';
import { ApplicationStyles } from '@/theme';
import { ErrorSimulationRow } from './ErrorSimulationRow';
import { DEFAULT_SIMULATED_ERRORS, SIMULATION_ROWS, SimulatedOperationName } from './simulatedFields';

/** Lets chosen fields of the home tab's query fail, to show what a member then sees. */
export function ErrorSimulationScreen() {
  const simulated = useGetErrorSimulationDataQuery().data?.simulatedOperationErrors;

  useMount(() => {
    // Choices from an earlier visit stay as they are: the defaults, all off, go in only when the
    // list is absent or empty.
    if (simulated?.length) return;
    const data = { simulatedOperationErrors: DEFAULT_SIMULATED_ERRORS };
    getApolloClient().writeQuery({ query: ERROR_SIMULATION_DATA_QUERY, data });
  });

  // The fixed rows set what is listed and in which order; the cache only supplies the state of
  // each switch.
  const section = {
    key: 'member-home-top-number-values',
    title: 'Member Home Top Numbers Values',
    data: SIMULATION_ROWS.map((row) => ({
      ...row,
      isSimulatedError: getSimulatedOperationFieldErrorValue(
        simulated,
        SimulatedOperationName.MemberHome,
        row.operationFieldName,
      ),
    })),
  };

  return (
    <RefreshableSectionList
      style={ApplicationStyles.screen.mainContainer}
      sections={[section]}
      keyExtractor={({ key }) => key}
      renderSectionHeader={({ section: { title } }) => <SectionLabel label={title} />}
      renderItem={({ item }) => <ErrorSimulationRow item={item} />}
    />
  );
}
