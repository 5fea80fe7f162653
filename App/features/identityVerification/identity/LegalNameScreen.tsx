/*
 * Lets the member enter or change a first and last name and saves them through the caller's
 * `submit`. The form holds both values and their validity, while the save hook runs the request
 * and reports whether it is under way. The button and the keyboard's return key both lead to that
 * same save. Afterwards the screen closes its modal if it was told to.
 */
import { StyleSheet, View } from 'react-native';
import { Navigation, useScreen } from 'shell/navigation';
import { Link } from '@/components/buttons/Link';
import { ButtonFormSubmit, type FieldAnalyticsOf, QHTextInputV2FormField, useForm, useSave } from '@/components/forms';
import { type ValidationResult, validateName } from '@/components/forms/validators';
import { t } from '@/i18n';
import { Metrics } from '@/theme';
import { StepHeading } from '../public/StepHeading';
import { withActivationProgress } from '../public/withActivationProgress';

interface LegalName {
  firstName: string;
  lastName: string;
}

/**
 * Tells the form the order in which the two fields stand on the screen.
 */
const FIELD_ORDER = ['firstName', 'lastName'] as const;
const FIELD_ANALYTICS: FieldAnalyticsOf<LegalName> = {
  firstName: { eventType: 'name_updated' },
  lastName: { eventType: 'name_updated' },
};

interface Props {
  /**
   * Gets both names without blanks at either end; a missing name arrives as an empty string. If
   * `submit` itself is missing, the save has nothing to send and simply resolves.
   */
  submit?: (firstName: string, lastName: string) => Promise<unknown>;
  firstName?: string | null;
  lastName?: string | null;
  title?: string;
  subtitle?: string;
  firstNamePlaceholder?: string;
  lastNamePlaceholder?: string;
  /**
   * Replaces the default name check for this field alone, so the two names can follow different
   * rules.
   */
  validateFirstName?: (name?: string | null) => ValidationResult;
  validateLastName?: (name?: string | null) => ValidationResult;
  ctaText?: string;
  /**
   * For use in a modal that should close after saving. Otherwise `submit` has to see to any
   * navigation.
   */
  shouldDismissModal?: boolean;
  /**
   * The help link appears only when this is given.
   */
  onPressHelpLink?: () => void;
  isUsedInOnboarding?: boolean;
}

/**
 * The default of `ctaText` reads `submit`, so `submit` must stay ahead of it in the parameter
 * list. With a `submit` the button says "continue", without one "change".
 */
export const LegalNameScreen = withActivationProgress(function LegalNameScreen({
  submit,
  firstName,
  lastName,
  title = t('enterNameTitle'),
  subtitle,
  firstNamePlaceholder = t('firstNamePlaceholder'),
  lastNamePlaceholder = t('lastNamePlaceholder'),
  validateFirstName = validateName,
  validateLastName = validateName,
  ctaText = t(submit ? 'continue' : 'change'),
  shouldDismissModal,
  onPressHelpLink,
  isUsedInOnboarding,
}: Props) {
  const { containerId } = useScreen();
  const [{ Form, FormScrollView }, { formData, formMeta }] = useForm<LegalName>();

  // `send` is async even when there is no `submit`, so the hook gets a promise in either case. The
  // names are read from the form when it runs, not when the screen renders.
  const [save, isSaving] = useSave({
    // The field that still has the focus hasn't lost its blanks yet.
    send: async () => submit?.(formData.firstName?.trim() ?? '', formData.lastName?.trim() ?? ''),
    onSaved: () => shouldDismissModal && Navigation.dismiss(containerId),
  });
  // The return key doesn't pass through the submit button, so the handler has to check for itself
  // that the form is valid and that no save is running. Without the second check, pressing the key
  // twice could send the names twice.
  const saveByReturnKey = () => {
    if (formMeta.isFormValid && !isSaving) save();
  };

  return (
    <Form
      formName="verify_legal_name"
      initialFormData={{ firstName, lastName }}
      fieldOrder={FIELD_ORDER}
      fieldAnalytics={FIELD_ANALYTICS}
    >
      <FormScrollView>
        <StepHeading title={title} subtitle={subtitle} isUsedInOnboarding={isUsedInOnboarding} />
        <View style={styles.fields}>
          <QHTextInputV2FormField<LegalName>
            automationNodeName="FirstNameField"
            field="firstName"
            validator={validateFirstName}
            label={firstNamePlaceholder}
            placeholder=" "
            autoCapitalize="sentences"
            textContentType="givenName"
            autoComplete="given-name"
          />
          <QHTextInputV2FormField<LegalName>
            automationNodeName="LastNameField"
            field="lastName"
            validator={validateLastName}
            label={lastNamePlaceholder}
            placeholder=" "
            autoCapitalize="sentences"
            textContentType="familyName"
            autoComplete="family-name"
            returnKeyType="go"
            onReturn={saveByReturnKey}
          />
          {onPressHelpLink && (
            <Link automationNodeName="NeedHelpLink" onPress={onPressHelpLink}>
              {t('needHelp')}
            </Link>
          )}
        </View>
        <ButtonFormSubmit isLoading={isSaving} onPress={save}>
          {ctaText}
        </ButtonFormSubmit>
      </FormScrollView>
    </Form>
  );
});

/**
 * `flexGrow` lets the fields take the free height, which moves the submit button towards the
 * bottom of the screen.
 */
const styles = StyleSheet.create({ fields: { flexGrow: 1, marginHorizontal: Metrics.SPACING_MEDIUM } });
