/*
 * Draws one row of a bank's form and picks the input by field type: radio buttons for choices, an
 * image above a text box for a captcha, a text box otherwise. A Social Security number is a case
 * of its own, with its parts side by side. Answers are read from the form state by field id and
 * changes go back through the form, so nothing is kept here.
 */
import type { FieldGroup as FieldGroupRow } from 'auth-tools/linkedAccounts';
import { StyleSheet, View } from 'react-native';
import { QHImage } from '@/components/images/QHImage';
import { AppText } from '@/components/text/AppText';
import { DesignTokens, Fonts, Metrics } from '@/theme';
import type { FormControls } from './formControls';
import { MultiChoiceField } from './MultiChoiceField';
import { type FieldProps, SSNTextField, TextField } from './TextField';

/**
 * Compared exactly with the row's label, so it must stay as the form data spells it and not be
 * translated.
 */
const SSN_LABEL = 'Social Security Number';

/** One row of a bank's form. */
export function FieldGroup({ row: { label, subLabel, fields }, form }: { row: FieldGroupRow; form: FormControls }) {
  const isSsn = label === SSN_LABEL;
  // Decided for the whole row: in a Social Security row the types of the fields play no part.
  const Input = isSsn ? SSNTextField : Field;
  // The title is for rows whose inputs show no label themselves. An answer wins over the field's
  // preset value even when it is empty, so a preset that the member erases does not come back.
  return (
    <>
      {(isSsn || fields[0]?.type === 'option') && <RowTitle>{`${label} ${subLabel}`.trim()}</RowTitle>}
      <View style={isSsn && styles.line}>
        {fields.map((field) => (
          <Input
            key={field.id}
            field={field}
            label={label}
            value={String(form.formState[field.id] ?? field.value ?? '')}
            form={form}
          />
        ))}
      </View>
    </>
  );
}

export const RowTitle = ({ children }: { children: string }) => <AppText style={styles.title}>{children}</AppText>;

function Field(props: FieldProps) {
  const { field, value, form } = props;
  // Passwords and unknown types both reach the default; TextField does the masking.
  switch (field.type) {
    case 'option':
    case 'options':
    case 'radio':
      return (
        <MultiChoiceField
          options={field.options ?? []}
          value={value}
          onChange={(chosen) => form.onChange(field.id, chosen)}
        />
      );
    case 'image':
      return <Captcha {...props} />;
    default:
      return <TextField {...props} />;
  }
}

/**
 * The answer is typed into an ordinary text field under the same field id, so it registers and
 * takes focus like the others.
 */
function Captcha(props: FieldProps) {
  const { field, label } = props;
  return (
    <>
      <QHImage
        source={{ uri: field.imageData }}
        accessible
        accessibilityLabel={label}
        resizeMode="contain"
        style={styles.captcha}
      />
      <TextField {...props} />
    </>
  );
}

const styles = StyleSheet.create({
  line: { flexDirection: 'row' },
  title: {
    ...Fonts.style.bodySmall,
    marginHorizontal: Metrics.SPACING_MEDIUM,
    marginBottom: Metrics.SPACING_XS,
    color: DesignTokens.colors['neutral-darkest'],
  },
  captcha: { height: 64, marginBottom: Metrics.SPACING_SMALL },
});
