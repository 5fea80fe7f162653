/*
 * Shows the raw data of one experiment, then a switch for each of its variants. The experiment is
 * read by name, and the override helpers take that whole object both to tell which variant is
 * active and to store another choice. The switches act like radio buttons, and the button at the
 * end drops the choice.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import { Button } from '@/components/buttons/Button';
import { Cell } from '@/components/cells/Cell';
import { QHSwitch } from '@/components/inputs/QHSwitch';
import { TitleSubtitleView } from '@/components/text/TitleSubtitleView';
import { clearVariantOverride, isExperimentVariantActive, setVariantOverride } from '@/devtools/experimentOverrides';
import { useAbExperimentLocalQuery } from '@/graphql/generated/hooks';
import { t } from '@/i18n';
import { ApplicationStyles, Metrics } from '@/theme';
import { DrillableObjectView } from '../../public/DrillableObjectView';

/** One experiment, and the choice of its variant on this device. */
export function AbExperimentDetailsScreen({ experimentName }: { experimentName: string }) {
  const experiment = useAbExperimentLocalQuery({ variables: { abExperimentName: experimentName } }).data?._abExperiment;
  // Covers the time before there is data as well as a name that matches no experiment; the code
  // below relies on the experiment being there.
  if (!experiment) return null;

  return (
    <ScrollView style={ApplicationStyles.screen.mainContainer}>
      <View style={styles.record}>
        <DrillableObjectView keyName={experimentName} value={experiment} autoExpandDepth={1} />
      </View>
      <TitleSubtitleView title={t('developerMenuAbExperimentsVariantOverrideTitle')} />
      {experiment.variants.map((variant) => {
        // The active variant's switch is disabled, so a switch can only be turned on, which is why
        // its handler ignores the new value. Leaving a variant means choosing another one or
        // resetting the override.
        const isActive = isExperimentVariantActive(experiment, variant.variantId);
        return (
          <Cell
            key={variant.variantId}
            hasBorderTop
            DescriptorComponent={<DrillableObjectView keyName={variant.variantName} value={variant} />}
            DetailComponent={
              <QHSwitch
                accessibilityLabel={variant.variantName}
                value={isActive}
                disabled={isActive}
                onValueChange={() => setVariantOverride(experiment, variant.variantId)}
              />
            }
          />
        );
      })}
      <Button onPress={() => clearVariantOverride(experiment)}>Reset override</Button>
    </ScrollView>
  );
}

const styles = StyleSheet.create({ record: { margin: Metrics.SPACING_MEDIUM } });
