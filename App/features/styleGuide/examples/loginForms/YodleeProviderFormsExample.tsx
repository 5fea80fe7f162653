/*
 * Renders a FormBuilder for each sample bank and one more for the captcha, all controlled by a
 * single form state. A change in any form travels up through handleChange and comes back down to
 * all of them.
 */
import type { LoginFormState } from 'auth-tools/types';
import { type ComponentProps, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { AppText } from '@/components/text/AppText';
import { FormBuilder } from '@/features/accountLinking/yodleeForm/FormBuilder';
import { Fonts, Metrics } from '@/theme';
import { banks, sampleCaptchaResponse } from './sampleProviderForms';

type FormProps = ComponentProps<typeof FormBuilder>;

/** Each kind of form that a bank can ask for. All share what is typed: no field has the id of another. */
export function YodleeProviderFormsExample() {
  // Keyed by field id. The banks' fields have numbers and the captcha field has the id "image", so
  // their entries stay apart.
  const [formState, setFormState] = useState<LoginFormState>({});
  // Merges into the latest state, so two changes before the next render both survive.
  const handleChange: FormProps['onChange'] = (id, value) => setFormState((latest) => ({ ...latest, [id]: value }));
  const form = { formState, onChange: handleChange };

  return (
    <View>
      {banks.map((bank) => (
        <ProviderForm
          key={bank.login_form.id}
          {...form}
          headline={bank.name ?? ''}
          formStructure={bank.login_form}
          provider={bank}
        />
      ))}
      <ProviderForm
        {...form}
        headline="Captcha Test"
        formStructure={sampleCaptchaResponse}
        provider={{ name: 'test', id: 0 }}
      />
    </View>
  );
}
YodleeProviderFormsExample.displayName = 'Yodlee Provider Forms';

/**
 * Takes the headline for itself and hands everything else on to FormBuilder.
 */
const ProviderForm = ({ headline, ...form }: FormProps & { headline: string }) => (
  <View style={styles.block}>
    <AppText style={styles.headline}>{headline}</AppText>
    <FormBuilder {...form} />
  </View>
);

const styles = StyleSheet.create({
  block: { marginBottom: Metrics.SPACING_MEDIUM },
  headline: { ...Fonts.style.titleLarge, margin: Metrics.SPACING_MEDIUM },
});
