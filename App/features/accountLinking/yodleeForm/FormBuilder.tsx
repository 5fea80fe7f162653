/*
 * Turns a bank's form definition into rows of inputs and moves the focus through them.
 * mapLoginForm shapes the rows, and choices and field groups alike get one FormControls object.
 * Text inputs register under their field id, and goToNextField looks them up in form order. The
 * answers stay with the parent, which passes formState in and hears of changes through onChange.
 */
import { mapLoginForm } from 'auth-tools/linkedAccounts';
import type { LoginForm, Provider } from 'auth-tools/types';
import { useMemo } from 'react';
import { StyleSheet, View } from 'react-native';
import { useOnce } from '@/components/hooks';
import { QHImage } from '@/components/images/QHImage';
import type { ValidatedTextInputHandle } from '@/components/inputs/ValidatedTextInput';
import { onLayoutForAutoScroll } from '@/components/scrolling/onLayoutForAutoScroll';
import { Metrics } from '@/theme';
import { getProviderLogo } from '../public/institutionLogos';
import { ChoiceGroup } from './ChoiceGroup';
import { FieldGroup } from './FieldGroup';
import type { FieldId, FormControls } from './formControls';
import { getTextFieldIds } from './loginFormFields';

export interface FormBuilderProps extends Pick<FormControls, 'formState' | 'onChange' | 'onFocusTextField'> {
  formStructure: LoginForm;
  provider: Pick<Provider, 'id' | 'name' | 'logo'>;
  /** The return key of the last field. Give it only while the form is complete. */
  onSubmit?: () => void;
  rowRef?: (rowId: FieldId, view: View | null) => void;
}

/** Draws a form that a bank has defined. */
export function FormBuilder({ formStructure, provider, onSubmit, rowRef, ...controls }: FormBuilderProps) {
  const providerName = provider.name ?? '';
  // Depends on the definition and the name, not on the answers, so typing does not map the form
  // again while the parent passes the same formStructure.
  const rows = useMemo(() => mapLoginForm({ ...formStructure, providerName }), [formStructure, providerName]);
  const textFieldIds = useMemo(() => getTextFieldIds(formStructure), [formStructure]);
  const inputs = useOnce(() => new Map<FieldId, ValidatedTextInputHandle | null>());

  const form: FormControls = {
    ...controls,
    providerName,
    isFinalInput: (id) => id === textFieldIds.at(-1),
    // React calls a ref with null when the input goes, so the map may hold null for a field that
    // was open before.
    registerTextInput(id, input) {
      inputs.set(id, input);
    },
    goToNextField(id) {
      // Without this check an unknown id would have index -1, the slice would start at 0 and the
      // focus would jump to the first field.
      if (!textFieldIds.includes(id)) return;
      const later = textFieldIds.slice(textFieldIds.indexOf(id) + 1);
      // Skips fields with no mounted input, such as those of a closed choice: of A, B and C with B
      // closed, A leads to C. If none is left the form is submitted, which does nothing while
      // onSubmit is withheld.
      const next = later.map((laterId) => inputs.get(laterId)).find(Boolean);
      if (next) next.focusTextInput();
      else onSubmit?.();
    },
  };

  return (
    <View>
      <QHImage source={getProviderLogo(provider)} resizeMode="contain" style={styles.logo} />
      {rows.map((row) => (
        <View key={row.id} ref={(view) => rowRef?.(row.id, view)} onLayout={onLayoutForAutoScroll} style={styles.row}>
          {row.type === 'choice' ? <ChoiceGroup row={row} form={form} /> : <FieldGroup row={row} form={form} />}
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  logo: { width: '100%', height: 40, marginBottom: Metrics.SPACING_XL },
  row: { marginBottom: Metrics.SPACING_MEDIUM },
});
