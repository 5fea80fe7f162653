/*
 * Lists the cached experiments and opens the details of the one that is tapped. The name is the
 * only thing handed over, and the details screen looks the experiment up again by it. Entries that
 * are null are skipped, though they still count in the index used for the automation names.
 */
import { ScrollView } from 'react-native';
import { Cell } from '@/components/cells/Cell';
import { getExperimentActiveVariant } from '@/devtools/experimentOverrides';
import { useAbExperimentsLocalQuery } from '@/graphql/generated/hooks';
import { ScreenConfigs } from '@/navigation/screenConfigs';
import { useNavigate } from '@/navigation/useNavigate';
import { withProps } from '@/navigation/withProps';
import { ApplicationStyles } from '@/theme';

/** The experiments that this device takes part in, each with the variant that the member sees. */
export function AbExperimentsScreen() {
  const { push } = useNavigate();
  // Nothing is requested from the server here: with an empty cache there is no data, and the list
  // is empty.
  const experiments = useAbExperimentsLocalQuery({ fetchPolicy: 'cache-only' }).data?._abExperiments ?? [];

  const open = (experimentName: string) =>
    push({
      ...withProps(ScreenConfigs.DevMenu.AbExperimentDetailsScreen, { experimentName }),
      topBar: { title: experimentName },
    });

  return (
    <ScrollView style={ApplicationStyles.screen.mainContainer}>
      {experiments.map(
        (experiment, index) =>
          experiment && (
            <Cell
              key={experiment.experimentName}
              automationNodeName={`Cell[${index}]`}
              title={experiment.experimentName}
              subtitle={getExperimentActiveVariant(experiment)?.variantName}
              useRightArrow
              hasBorderBottom
              onPress={() => open(experiment.experimentName)}
            />
          ),
      )}
    </ScrollView>
  );
}
