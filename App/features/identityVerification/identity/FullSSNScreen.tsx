/*
 * Asks for a full social security number and hands it to the caller as one string. The form holds
 * the number in three pieces and checks them with the validator; the screen joins them only when
 * the submit button is pressed. What happens to the number after that, including any waiting or
 * navigation, is up to `submit`.
 */
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { ButtonFormSubmit, FullSSNInputFormField, useForm } from '@/components/forms';
import { validateFullSsnTokens } from '@/components/forms/validators';
import { SecurityFooter } from '@/components/text/SecurityFooter';
import { t } from '@/i18n';
import { getKeyboardIsVisible } from '@/store/selectors/navigation';
import { ApplicationStyles, Metrics } from '@/theme';
import { StepHeading } from '../public/StepHeading';
import { withActivationProgress } from '../public/withActivationProgress';

/**
 * One string for each group of the number. Joined without a separator, "123", "45" and "6789"
 * become "123456789".
 */
const INITIAL_DATA = { fullSsnTokens: ['', '', ''] };
/**
 * The payload set here says only that the full number was edited; it holds none of the digits.
 */
const FIELD_ANALYTICS = { fullSsnTokens: { eventType: 'ssn_updated', payload: { value_s: 'full' } } };

interface Props {
  /** Gets the nine digits. */
  submit: (ssn: string) => unknown;
  subtitle?: string;
  formName?: string;
  isUsedInOnboarding?: boolean;
}

export const FullSSNScreen = withActivationProgress(function FullSSNScreen({
  submit,
  subtitle,
  formName = 'full_ssn',
  isUsedInOnboarding,
}: Props) {
  const [{ Form, FormScrollView }, { formData }] = useForm<typeof INITIAL_DATA>();
  // Makes the submit button stretch for as long as the keyboard is up.
  const isKeyboardVisible = useSelector(getKeyboardIsVisible);

  return (
    <Form formName={formName} initialFormData={INITIAL_DATA} fieldAnalytics={FIELD_ANALYTICS}>
      <FormScrollView>
        <StepHeading title={t('fullSSNScreenTitle')} subtitle={subtitle} isUsedInOnboarding={isUsedInOnboarding} />
        <View style={ApplicationStyles.flexGrow1}>
          <FullSSNInputFormField<typeof INITIAL_DATA>
            field="fullSsnTokens"
            validator={validateFullSsnTokens}
            containerStyle={styles.box}
          />
          <SecurityFooter text={t('encryptionSecuredAnnotationLong')} />
        </View>
        <ButtonFormSubmit stretch={isKeyboardVisible} onPress={() => submit(formData.fullSsnTokens?.join('') ?? '')} />
      </FormScrollView>
    </Form>
  );
});

/**
 * The margin belongs to the input alone; the security note below it isn't affected.
 */
const styles = StyleSheet.create({ box: { marginHorizontal: Metrics.SPACING_MEDIUM } });
