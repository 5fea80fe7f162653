/*
 * Shows a label beside a picker and reports the chosen value under the row's key. The picker works
 * with texts, so values become strings on the way in and are matched to the original boolean,
 * number or string on the way out. The selected value belongs to the parent.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { configureAutomationTaxonomyNode } from '@/components/automation';
import { QHPicker } from '@/components/pickers/QHPicker';
import { AppText } from '@/components/text/AppText';
import { t } from '@/i18n';
import { DesignTokens, Fonts, Metrics } from '@/theme';

/** Null is no choice. */
export type PropertyValue = boolean | number | string | null;

interface Props {
  overrideKey: string;
  label: string;
  values: readonly PropertyValue[];
  selectedValue?: PropertyValue;
  onChange: (overrideKey: string, value: PropertyValue) => void;
}

/**
 * Choosing this passes null to onChange, which takes the place of any value chosen before.
 */
const DEFAULT_OPTION = { label: t('developerMenuOverridesDefault'), value: null };

/**
 * Lets a long name such as 'SOME_LONG_VALUE' wrap after an underscore. It goes into the label
 * only; in the value it would spoil the match with the original.
 */
const ZERO_WIDTH_SPACE = '\u200b';
const breakAtUnderscores = (text: string) => text.replaceAll('_', `_${ZERO_WIDTH_SPACE}`);

/** A setting and what is chosen for it. */
export const OverrideRow = memo(
  configureAutomationTaxonomyNode()(function OverrideRow({
    overrideKey,
    label,
    values,
    selectedValue = null,
    onChange,
  }: Props) {
    // The picker knows no booleans, so it chooses among the texts.
    const options = values.map(String).map((value) => ({ label: breakAtUnderscores(value), value }));
    // Picking 'false' finds the boolean false, and '5' the number 5. The null check keeps a
    // missing choice from becoming the text 'null', which is no option.
    return (
      <View style={styles.row}>
        <AppText automationNodeName="overrideRowTitle" numberOfLines={2} style={styles.label}>
          {label}
        </AppText>
        <QHPicker
          options={[DEFAULT_OPTION, ...options]}
          noPlaceholder
          value={selectedValue === null ? null : String(selectedValue)}
          onChangeValue={(text) => onChange(overrideKey, values.find((value) => String(value) === text) ?? null)}
          style={styles.picker}
        />
      </View>
    );
  }),
);

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Metrics.SPACING_MEDIUM,
    minHeight: 50,
    paddingHorizontal: Metrics.SPACING_MEDIUM,
  },
  label: { ...Fonts.style.body, flex: 1, color: DesignTokens.colors['neutral-darkest'] },
  picker: { flex: 1, minHeight: 0 },
});
