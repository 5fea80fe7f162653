/*
 * Shows one feature flag with a switch for its value and, where there is more to tell, a tree of
 * its details. The switch shows the evaluated flag and hands each change to the override helper,
 * so the row keeps no state.
 */
import { Cell } from '@/components/cells/Cell';
import { QHSwitch } from '@/components/inputs/QHSwitch';
import { setFeatureFlagOverride } from '@/devtools/featureFlagOverrides';
import { isFeatureFlagEnabled } from '@/graphql/featureFlags/evaluateFeatureFlag';
import type { FeatureFlagFieldsFragment } from '@/graphql/generated/operations';
import { DrillableObjectView } from '../../public/DrillableObjectView';

/** All but its name and its value, as far as there is any. */
const getDetails = ({ extraData, overrideValue }: FeatureFlagFieldsFragment) => {
  // Spreading null gives an empty object, so a flag without extraData works too. From {
  // version_config: v, color: 'red' }, v becomes versionConfig and { color: 'red' } remains as
  // customFields.
  const { version_config: versionConfig, ...customFields } = { ...(extraData as Record<string, unknown> | null) };
  const details = {
    versionConfig,
    overrideValue,
    customFields: Object.keys(customFields).length > 0 ? customFields : undefined,
  };
  // Tests for null and undefined rather than for falsy values, so that an override of false still
  // shows.
  return Object.fromEntries(Object.entries(details).filter(([, value]) => value !== null && value !== undefined));
};

export function FeatureFlagRow({ flag }: { flag: FeatureFlagFieldsFragment }) {
  const details = getDetails(flag);
  return (
    <Cell
      hasBorderTop
      title={flag.name}
      titleNumberOfLines={null}
      DescriptorComponent={
        Object.keys(details).length > 0 && <DrillableObjectView keyName="Details" value={details} autoExpandDepth={1} />
      }
      DetailComponent={
        <QHSwitch
          accessibilityLabel={flag.name}
          value={isFeatureFlagEnabled(flag)}
          onValueChange={(isOn) => setFeatureFlagOverride(flag, isOn)}
        />
      }
    />
  );
}
