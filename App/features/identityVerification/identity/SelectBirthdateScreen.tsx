/*
 * Asks for a date of birth with a date picker and passes the chosen day to the caller. The form
 * holds the day as a string and the validator judges it, while the two date limits only go to the
 * picker. Texts, validator, form name and analytics can be replaced, so different flows can share
 * the screen.
 */
import { StyleSheet, View } from 'react-native';
import { ButtonFormSubmit, type FieldAnalyticsOf, QHDatePickerFormField, useForm } from '@/components/forms';
import { type ValidationResult, validateBirthdate } from '@/components/forms/validators';
import { t } from '@/i18n';
import { Metrics } from '@/theme';
import { StepHeading } from '../public/StepHeading';
import { withActivationProgress } from '../public/withActivationProgress';

/** @public */
export const DEFAULT_BIRTH_DATE = null;

/**
 * Months count from 0, so 11 is December and this is 1 December 1900 in the device's time zone.
 */
const EARLIEST = new Date(1900, 11, 1);
/**
 * By the same count, 1 December 2019. It limits what the picker offers; whether a day is accepted
 * is up to the validator.
 */
const LATEST = new Date(2019, 11, 1);
const FIELD_ANALYTICS = { birthdate: { eventType: 'date_of_birth_updated' } };

interface Answer {
  birthdate: string;
}

interface Props {
  /** Gets the day as "1990-02-01". */
  submit: (birthdate: string) => unknown;
  /**
   * The day to start with. Without one the field starts at null, meaning that nothing has been
   * chosen yet.
   */
  birthdate?: string;
  title?: string;
  subtitle?: string;
  /**
   * Takes the place of the default check entirely, so a stricter rule has to repeat whatever it
   * still needs from that check.
   */
  validator?: (birthdate?: string | null) => ValidationResult;
  /**
   * Has no default here, so without it the button gets no text from this screen.
   */
  ctaText?: string;
  formName?: string;
  /**
   * Replaces the default event as a whole and isn't merged with it.
   */
  fieldAnalytics?: FieldAnalyticsOf<Answer>;
  isUsedInOnboarding?: boolean;
}

export const SelectBirthdateScreen = withActivationProgress(function SelectBirthdateScreen({
  submit,
  birthdate,
  title = t('selectBirthdateTitle'),
  subtitle,
  validator = validateBirthdate,
  ctaText,
  formName = 'verify_birth_date',
  fieldAnalytics = FIELD_ANALYTICS,
  isUsedInOnboarding,
}: Props) {
  // The submit handler reads `formData` at the press and turns a missing day into an empty string,
  // so `submit` gets a string in either case.
  const [{ Form, FormScrollView }, { formData }] = useForm<Answer>();

  return (
    <Form
      formName={formName}
      initialFormData={{ birthdate: birthdate ?? DEFAULT_BIRTH_DATE }}
      fieldAnalytics={fieldAnalytics}
    >
      <FormScrollView>
        <StepHeading title={title} subtitle={subtitle} isUsedInOnboarding={isUsedInOnboarding} />
        <View style={styles.field}>
          <QHDatePickerFormField<Answer>
            automationNodeName="DatePicker"
            field="birthdate"
            validator={validator}
            label={t('datePickerLabel')}
            labelNodeName="DatePickerLabel"
            minDate={EARLIEST}
            maxDate={LATEST}
          />
        </View>
        <ButtonFormSubmit onPress={() => submit(formData.birthdate ?? '')}>{ctaText}</ButtonFormSubmit>
      </FormScrollView>
    </Form>
  );
});

const styles = StyleSheet.create({ field: { flexGrow: 1, marginHorizontal: Metrics.SPACING_MEDIUM } });
