/*
 * Draws alternatives as radio buttons, with the fields of the selected one opened right below its
 * button. The choice is kept in the form state under the row's own id, beside the answers to the
 * fields.
 */
import type { ChoiceGroup as ChoiceRow } from 'auth-tools/linkedAccounts';
import { Fragment } from 'react';
import { StyleSheet, View } from 'react-native';
import { Metrics } from '@/theme';
import { FieldGroup, RowTitle } from './FieldGroup';
import type { FormControls } from './formControls';
import { MultiChoiceField } from './MultiChoiceField';

/** Rows of which the member fills in one: it opens under its name. */
export function ChoiceGroup({ row, form }: { row: ChoiceRow; form: FormControls }) {
  // No answer yet means the first option. An option's value must equal its index: the button
  // compares the value, while the opened fields go by the index.
  const selected = Number(form.formState[row.id] ?? 0);
  return (
    <>
      <RowTitle>{row.label}</RowTitle>
      {row.options.map((option, index) => (
        <Fragment key={option.value}>
          <MultiChoiceField options={[option]} value={selected} onChange={(chosen) => form.onChange(row.id, chosen)} />
          {index === selected && (
            <View style={styles.opened}>
              <FieldGroup row={row.choices[index]} form={form} />
            </View>
          )}
        </Fragment>
      ))}
    </>
  );
}

const styles = StyleSheet.create({ opened: { paddingTop: Metrics.SPACING_MEDIUM } });
