/*
 * Shows a row for each property of one override and saves a change as soon as it is made. A
 * property keeps its value in a field that depends on its kind, so readProperty brings all kinds
 * into one shape for the row, and changeProperty puts the chosen value back into the right field.
 * The whole list of overrides is written each time, not just the changed one.
 */
import { ScrollView } from 'react-native';
import { ScreenConfig } from 'shell/navigation';
import {
  BOOLEAN_PROPERTY_TYPENAME,
  NUMBER_PROPERTY_TYPENAME,
  STRING_PROPERTY_TYPENAME,
} from '@/devtools/defaultOverrides';
import { type LocalFeatureOverrideProperty, writeLocalFeatureOverrides } from '@/devtools/overrides';
import { useLocalFeatureOverrides } from '@/devtools/useLocalFeatureOverrides';
import { ApplicationStyles } from '@/theme';
import { OverrideRow, type PropertyValue } from './OverrideRow';

/** A setting as the row shows it, whatever its kind. */
const readProperty = (property: LocalFeatureOverrideProperty) => {
  // A boolean carries no list of possible values, so both are given here; numbers and strings
  // bring their own.
  if ('booleanValue' in property) return { values: [true, false], selectedValue: property.booleanValue };
  if ('numberValue' in property) return { values: property.possibleNumberValues, selectedValue: property.numberValue };
  if ('stringValue' in property) return { values: property.possibleStringValues, selectedValue: property.stringValue };
  // A property of another kind still gets a row, with the default as its only option.
  return { values: [] };
};

/**
 * Returns a copy and leaves the original alone. The casts hold because the row only passes on null
 * or one of the values that readProperty gave for this same property.
 */
const changeProperty = (property: LocalFeatureOverrideProperty, value: PropertyValue): LocalFeatureOverrideProperty => {
  if (property.__typename === BOOLEAN_PROPERTY_TYPENAME) return { ...property, booleanValue: value as boolean | null };
  if (property.__typename === NUMBER_PROPERTY_TYPENAME) return { ...property, numberValue: value as number | null };
  if (property.__typename === STRING_PROPERTY_TYPENAME) return { ...property, stringValue: value as string | null };
  return property;
};

/** The settings of one override. */
export function OverridePropertyScreen({ localFeatureOverrideName }: { localFeatureOverrideName?: string }) {
  const overrides = useLocalFeatureOverrides();
  const shown = overrides.find(({ name }) => name === localFeatureOverrideName);
  // A bare link opens the screen for no override.
  if (!shown) return null;

  const change = (propertyName: string, value: PropertyValue) => {
    const properties = shown.properties?.map((one) => (one.name === propertyName ? changeProperty(one, value) : one));
    // Comparing by identity works because shown was found in this very array. The other overrides
    // pass through as the same objects.
    writeLocalFeatureOverrides(overrides.map((one) => (one === shown ? { ...one, properties } : one)));
  };

  return (
    <ScrollView style={ApplicationStyles.screen.mainContainer}>
      <ScreenConfig topBar={{ title: `'${shown.description ?? shown.name}' Overrides` }} />
      {shown.properties?.map((property) => (
        <OverrideRow
          key={property.name}
          overrideKey={property.name}
          label={property.description ?? property.name}
          {...readProperty(property)}
          onChange={change}
        />
      ))}
    </ScrollView>
  );
}
