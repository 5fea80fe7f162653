/*
 * Lets a member type or check an address and submits it field by field to the caller. `useForm`
 * holds the values: the fields fill them, the button reads their validity, and `submit` passes
 * them on. The caller owns the outcome, so errors and loading come back in as props, and both
 * block the button. Start data fills the form and also brings up the link for searching again.
 */
import { type ReactNode, useContext } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { trackInteraction } from '@/analytics/trackInteraction';
import { Link } from '@/components/buttons/Link';
import { ImpressionContext } from '@/components/contexts';
import { ButtonFormSubmit, type FieldAnalytics, useForm } from '@/components/forms';
import { useBusyPress } from '@/components/hooks';
import { QHImage } from '@/components/images/QHImage';
import { type ImpressionSettings, ImpressionWrapper } from '@/components/impressions/ImpressionWrapper';
import { AppText } from '@/components/text/AppText';
import { GLOBAL_ICONS } from '@/constants/icons';
import { t } from '@/i18n';
import { getPickerOrKeyboardIsVisible } from '@/store/selectors/navigation';
import { ApplicationStyles, DesignTokens, Fonts, Metrics } from '@/theme';
import { NeedHelpLink } from '../NeedHelpLink';
import { AddressFormFields } from '../public/AddressFormFields';
import {
  type Address,
  type AddressDraft,
  AddressFormFieldOrder,
  DEFAULT_ADDRESS_FORM_FIELD_TYPES,
  getAddressFormAnalyticsErrors,
} from '../public/addressForm';

export interface AddressFormOptions {
  /** Tells the member itself when it fails. */
  onSubmit: (street: string, city: string, addressState: string, zip: string, unit?: string) => unknown;
  /** Hears of each submit that went through. */
  trackFormChange?: (report: { inputErrorReasons: string[]; formInputFinal: true }) => void;
  onFormChange?: (change: AddressDraft) => void;
  /** In place of the help centre's pages on the credit score. */
  onPressHelpLink?: () => void;
  hideHelpLink?: boolean;
  ctaText?: string;
  formName?: string;
  addressFormFieldAnalytics?: Record<keyof Address, FieldAnalytics>;
  /** Stands above the button, which can't be pressed meanwhile. */
  errorMessage?: string | null;
  /**
   * Spread over the defaults of `ErrorRow`, so a caller can replace just the name of the event and
   * keep its type.
   */
  errorMessageImpressionProps?: Partial<ImpressionSettings>;
  isLoading?: boolean;
}

interface Props extends AddressFormOptions {
  heading: ReactNode;
  startData?: AddressDraft | null;
  onSearchAgain: () => void;
}

/** An address to be typed, or to be checked after the search has found it. */
export function AddressForm({
  heading,
  startData,
  onSearchAgain,
  onSubmit,
  trackFormChange,
  onFormChange,
  onPressHelpLink,
  hideHelpLink = false,
  ctaText,
  formName = 'generic_address_form',
  addressFormFieldAnalytics = DEFAULT_ADDRESS_FORM_FIELD_TYPES,
  errorMessage,
  errorMessageImpressionProps,
  isLoading = false,
}: Props) {
  const [{ Form, FormScrollView }, { formData, formMeta }] = useForm<Address>();
  const isPickerOrKeyboardVisible = useSelector(getPickerOrKeyboardIsVisible);
  // The order matters: `onSubmit` is awaited first, so if it throws or rejects, `trackFormChange`
  // hears nothing. A failure that `onSubmit` handles without throwing counts as gone through.
  const [submit, isSubmitting] = useBusyPress(async () => {
    const { street, city, addressState, zip, unit } = formData;
    // Fields never filled in arrive as empty strings, so the callback always gets four strings.
    // The unit is optional: null becomes undefined, while an empty string stays as it is.
    await onSubmit(street ?? '', city ?? '', addressState ?? '', zip ?? '', unit ?? undefined);
    trackFormChange?.({ inputErrorReasons: getAddressFormAnalyticsErrors(formData), formInputFinal: true });
  });
  // Either source is enough: the submit running here, or work the caller reports through
  // `isLoading`, which may go on after `onSubmit` has returned.
  const isBusy = isSubmitting || isLoading;

  // The press is tracked whichever way it leads. A caller's `onPressHelpLink` then replaces the
  // help page altogether, as `openHelp` is not called in that case.
  const askForHelp = (openHelp: () => void) => {
    trackInteraction({ entity_name: 'need_address_help' });
    (onPressHelpLink ?? openHelp)();
  };

  return (
    <Form
      formName={formName}
      initialFormData={startData ?? undefined}
      fieldOrder={AddressFormFieldOrder}
      fieldAnalytics={addressFormFieldAnalytics}
      onFormChange={onFormChange}
    >
      <FormScrollView>
        {heading}
        <AddressFormFields />
        {!hideHelpLink && <NeedHelpLink disabled={isBusy} onPress={askForHelp} />}
      </FormScrollView>
      <View style={!isPickerOrKeyboardVisible && ApplicationStyles.dropShadowNoOffset}>
        {errorMessage ? <ErrorRow message={errorMessage} {...errorMessageImpressionProps} /> : null}
        <ButtonFormSubmit
          automationNodeName="ContinueButton"
          enabled={!errorMessage && formMeta.isFormValid}
          isLoading={isBusy}
          stretch={isPickerOrKeyboardVisible}
          onPress={submit}
        >
          {ctaText}
        </ButtonFormSubmit>
        {startData && (
          <ImpressionWrapper eventType="element_impression" entityName="search_for_different_address">
            <SearchAgainLink disabled={isBusy} onPress={onSearchAgain} />
          </ImpressionWrapper>
        )}
      </View>
    </Form>
  );
}

/**
 * The defaults stand in only for values that are undefined, so the row reports an impression even
 * if the caller passes no settings.
 */
const ErrorRow = ({
  message,
  eventType = 'element_impression',
  entityName = 'address_screen_error',
  payload,
}: Partial<ImpressionSettings> & { message: string }) => (
  <ImpressionWrapper eventType={eventType} entityName={entityName} payload={payload}>
    <View role="alert" style={styles.error}>
      <QHImage source={GLOBAL_ICONS.error} style={styles.errorIcon} />
      <AppText style={styles.errorText}>{message}</AppText>
    </View>
  </ImpressionWrapper>
);

/**
 * A component of its own because of the context: `useContext` finds providers above the component
 * that calls it, and the `ImpressionWrapper` is rendered inside `AddressForm`. Read there, the id
 * would not be that of the wrapper around this link.
 */
function SearchAgainLink({ disabled, onPress }: { disabled: boolean; onPress: () => void }) {
  const impressionId = useContext(ImpressionContext)?.impressionId;
  const search = () => {
    // Sent before `onPress`, which may take this form off the screen. Outside a provider the id is
    // undefined, and the search still starts.
    trackInteraction({ impression_id: impressionId });
    onPress();
  };
  return (
    <View style={styles.searchAgain}>
      <Link disabled={disabled} onPress={search}>
        {t('searchForADifferentAddress')}
      </Link>
    </View>
  );
}

const { colors } = DesignTokens;

const styles = StyleSheet.create({
  error: {
    flexDirection: 'row',
    gap: Metrics.SPACING_XXS,
    marginTop: Metrics.SPACING_MEDIUM,
    marginHorizontal: Metrics.SPACING_MEDIUM,
  },
  errorIcon: {
    width: Metrics.icons.tiny,
    height: Metrics.icons.tiny,
    marginTop: Metrics.SPACING_XXXS,
    tintColor: colors.yellow,
  },
  errorText: { ...Fonts.style.bodySmall, flexShrink: 1, color: colors['neutral-darker'] },
  searchAgain: { alignItems: 'center', marginBottom: Metrics.SPACING_MEDIUM },
});
