/*
 * Collects four digits and a ticked consent in one form, then passes the digits to the caller's
 * `submit`. `useForm` holds the values and their validity, which the screen reads to decide when
 * to scroll down and what to send. The disclaimer, footer and texts come from the caller, and the
 * footer is told whether a submission is running. The consent isn't handed on: it is a condition
 * for sending, not part of what is sent.
 */
import { type ReactNode, useEffect, useRef } from 'react';
import { Keyboard, StyleSheet, useWindowDimensions, View } from 'react-native';
import { useSelector } from 'react-redux';
import {
  ButtonFormSubmit,
  CheckboxFormField,
  type FieldAnalyticsOf,
  useForm,
  ValidatedTextInputFormField,
} from '@/components/forms';
import { SSNLength3, validateShortSSN, validateTruthy } from '@/components/forms/validators';
import type { KeyboardAwareScrollViewHandle } from '@/components/scrolling/KeyboardAwareScrollView';
import { AppText } from '@/components/text/AppText';
import { SecurityFooter } from '@/components/text/SecurityFooter';
import { StepHeading } from '@/features/identityVerification/public/StepHeading';
import { t } from '@/i18n';
import { getKeyboardIsVisible } from '@/store/selectors/navigation';
import { ApplicationStyles, DesignTokens, Fonts, Metrics } from '@/theme';

/**
 * The event for the digits has a fixed payload, with none of the number in it. The payload for the
 * consent is worked out from the field's value, which is compared as text: 'true' gives `value_b:
 * true`, anything else false.
 */
const FIELD_ANALYTICS: FieldAnalyticsOf<Answers> = {
  shortSsn: { eventType: 'ssn_updated', payload: { value_s: 'last_four' } },
  accepted: { eventType: 'tos_updated', payload: ({ value }) => ({ value_b: value === 'true' }) },
};

interface Answers {
  shortSsn: string;
  accepted: boolean;
}

export interface ShortSSNScreenProps {
  title?: string;
  subtitle?: string;
  cta?: string;
  submit: (digits: string) => unknown;
  /** What the member agrees to. */
  renderDisclaimer: () => ReactNode;
  /** Stands under the button. */
  renderFooter?: (isSubmitting: boolean) => ReactNode;
  renderSecurityFooter?: boolean;
  formName?: string;
  isUsedInOnboarding?: boolean;
}

/** Asks for the last four digits of the Social Security number, and for the consent to use them. */
export function ShortSSNScreen({
  title,
  subtitle,
  cta,
  submit,
  renderDisclaimer,
  renderFooter,
  renderSecurityFooter = false,
  formName = 'user_ssn',
  isUsedInOnboarding,
}: ShortSSNScreenProps) {
  const [{ Form, FormScrollView }, { formData, formMeta }] = useForm<Answers>();
  const isKeyboardVisible = useSelector(getKeyboardIsVisible);
  // Read through the hook so that a change of the system's font size redraws the input at a
  // fitting width.
  const { fontScale } = useWindowDimensions();
  const scrollView = useRef<KeyboardAwareScrollViewHandle>(null);

  // A form counts as valid until it has been drawn.
  const isComplete = formMeta.isFormValid && !!formData.accepted;
  // Runs when completeness changes, not on each key. Once the digits are valid and the box is
  // ticked, in whichever order, the end of the form with its button scrolls into sight. Becoming
  // incomplete again moves nothing.
  useEffect(() => {
    if (isComplete) scrollView.current?.scrollToEnd();
  }, [isComplete]);

  const send = () => {
    Keyboard.dismiss();
    // Hands back whatever `submit` gives, so that a promise can be awaited by whoever calls
    // `send`. The fallback is there because a draft of the form may lack the field.
    return submit(formData.shortSsn ?? '');
  };

  return (
    <Form formName={formName} fieldAnalytics={FIELD_ANALYTICS} focusChildDisabled>
      <FormScrollView ref={scrollView}>
        <StepHeading title={title} subtitle={subtitle} isUsedInOnboarding={isUsedInOnboarding} />
        <View style={styles.box}>
          {/* Large digits need its room. */}
          <AppText aria-hidden allowFontScaling={false} style={styles.hiddenDigits}>
            ••• - •• -
          </AppText>
          <ValidatedTextInputFormField<Answers>
            field="shortSsn"
            validator={validateShortSSN}
            aria-label={t('shortSSNLabel')}
            placeholder="0000"
            maxLength={SSNLength3}
            keyboardType={ApplicationStyles.numericKeyboardType}
            autoComplete="off"
            autoFocus
            customStyles={{
              wrapper: styles.inputPlace,
              textInput: [styles.input, { width: DIGITS_WIDTH * fontScale }],
            }}
          />
        </View>
        <View style={styles.consent}>
          <CheckboxFormField<Answers> field="accepted" validator={validateTruthy} label={t('agree')} />
          {renderDisclaimer()}
        </View>
        {renderSecurityFooter && <SecurityFooter text={t('encryptionSecuredAnnotationLong')} />}
        <ButtonFormSubmit isLoading={formMeta.isSubmitting} stretch={isKeyboardVisible} onPress={send}>
          {cta}
        </ButtonFormSubmit>
        {renderFooter?.(formMeta.isSubmitting)}
      </FormScrollView>
    </Form>
  );
}

const { colors } = DesignTokens;
/**
 * Shared by the dots and the input so that both look like parts of one number.
 */
const DIGITS = { fontSize: Fonts.style.title.fontSize, letterSpacing: 1 };
/**
 * The input's width at a font scale of 1. Its text grows with the system's setting, so the screen
 * multiplies the two: at 1.5 the input is 68 * 1.5 = 102 wide. The dots beside it don't scale,
 * which leaves it that room.
 */
const DIGITS_WIDTH = 68;

const styles = StyleSheet.create({
  box: {
    ...ApplicationStyles.dropShadow,
    ...ApplicationStyles.screen.border,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: Metrics.SPACING_XS,
    minHeight: 64,
    marginHorizontal: Metrics.SPACING_MEDIUM,
    borderRadius: Metrics.standardBorderRadius,
  },
  hiddenDigits: { ...DIGITS, color: colors['neutral-darker'] },
  // The empty line for an error lies under the digits; as much room above keeps them in the middle.
  inputPlace: { marginTop: Fonts.style.bodyXs.lineHeight, marginHorizontal: 0 },
  input: { ...DIGITS, textAlign: 'center' },
  consent: {
    flexGrow: 1,
    gap: Metrics.SPACING_SMALL,
    marginTop: Metrics.SPACING_XL,
    marginHorizontal: Metrics.SPACING_MEDIUM,
  },
});
