/*
 * Renders the personal details needed for a bill negotiation: name, email, phone, birthdate,
 * address, the last four digits of the SSN and, where required, a PIN. The fields receive names
 * and validators but no values, so they have to be rendered inside the form that holds a BillInfo.
 * The address comes from a shared group of fields that is set between the others. The exported
 * order lists the same fields from top to bottom.
 */
import { StyleSheet, View } from 'react-native';
import {
  QHDatePickerFormField,
  QHPhoneNumberInputFormField,
  QHTextInputV2FormField,
  SSNLastFourInputFormField,
  ValidatedTextInputFormField,
} from '@/components/forms';
import {
  validateBirthdate,
  validateEmail,
  validateName,
  validatePhoneNumberNoCountryCode,
  validateShortSSN,
} from '@/components/forms/validators';
import { LabelInlineToolTip } from '@/components/overlays/LabelInlineToolTip';
import { AppText } from '@/components/text/AppText';
import { TOOLTIP_TYPES } from '@/constants/tooltips';
import { AddressFormFields } from '@/features/tuActivation/public/AddressFormFields';
import { AddressFormFieldOrder } from '@/features/tuActivation/public/addressForm';
import { parsePhoneNumber } from '@/formatters';
import { t } from '@/i18n';
import { ApplicationStyles, DesignTokens, Fonts, Metrics } from '@/theme';
import type { BillInfo } from './BillsharkBillInfoScreen';

/**
 * Months count from 0, so this is 1 January at noon, local time. At midnight, a shift of an hour
 * could already turn the date into 31 December; noon leaves room on both sides.
 */
const EARLIEST_BIRTHDATE = new Date(1900, 0, 1, 12);
const LATEST_BIRTHDATE = new Date(2016, 0, 1, 12);

/**
 * Follows the order in which the fields are rendered below, with the address fields spread in at
 * their place. A field that is added or moved there needs the same change here. The PIN is listed
 * even when isPinRequired is false and its field isn't rendered.
 */
export const BILL_INFO_FIELD_ORDER: readonly (keyof BillInfo)[] = [
  'firstName',
  'lastName',
  'email',
  'phoneNumber',
  'birthdate',
  ...AddressFormFieldOrder,
  'ssn',
  'pin',
];

/**
 * The +1 is plain text beside the phone field and not part of its value, which is why the
 * validator expects a number without country code. The birthdate has its hint and tooltip in a row
 * of its own above the picker, in place of a label. The PIN gets no validator here and keeps
 * leading and trailing spaces on blur, as they may belong to it; its input is masked and not
 * offered for autofill.
 */
export const BillInfoFields = ({ isPinRequired }: { isPinRequired: boolean }) => (
  <>
    <View style={styles.fields}>
      <QHTextInputV2FormField<BillInfo>
        field="firstName"
        label={t('firstNameLabel')}
        autoCapitalize="words"
        textContentType="givenName"
        validator={validateName}
      />
      <QHTextInputV2FormField<BillInfo>
        field="lastName"
        label={t('lastNameLabel')}
        autoCapitalize="words"
        textContentType="familyName"
        validator={validateName}
      />
      <QHTextInputV2FormField<BillInfo>
        field="email"
        label={t('emailAddress')}
        autoCapitalize="none"
        keyboardType="email-address"
        textContentType="emailAddress"
        validator={validateEmail}
      />
      <View style={styles.phone}>
        <AppText style={styles.countryCode}>+1</AppText>
        <QHPhoneNumberInputFormField<BillInfo>
          field="phoneNumber"
          label={t('phoneNumber')}
          placeholder={t('phoneNumberPlaceholder')}
          validator={validatePhoneNumberNoCountryCode}
          // Only the digits are sent, and a number that is complete is right at once.
          transformInputToFormValue={parsePhoneNumber}
          containerStyle={ApplicationStyles.flex1}
        />
        <LabelInlineToolTip
          type={TOOLTIP_TYPES.BILLSHARK_PHONE_NUMBER}
          title={t('phoneNumber')}
          tooltipText={t('billsharkTooltipPhone')}
        />
      </View>
      <View style={styles.hintRow}>
        <AppText style={styles.hint}>{t('selectBirthdateTitle')}</AppText>
        <LabelInlineToolTip
          type={TOOLTIP_TYPES.BILLSHARK_BIRTHDATE}
          title={t('selectBirthdatePlaceholder')}
          tooltipText={t('billsharkTooltipBirthDate')}
        />
      </View>
      <QHDatePickerFormField<BillInfo>
        field="birthdate"
        placeholder={t('selectBirthdatePlaceholder')}
        minDate={EARLIEST_BIRTHDATE}
        maxDate={LATEST_BIRTHDATE}
        validator={validateBirthdate}
        containerStyle={styles.birthdate}
      />
    </View>
    <AddressFormFields />
    <View style={styles.fields}>
      <SSNLastFourInputFormField<BillInfo>
        field="ssn"
        tooltipText={t('billsharkTooltipSSN')}
        validator={validateShortSSN}
      />
    </View>
    {isPinRequired && (
      <ValidatedTextInputFormField<BillInfo>
        field="pin"
        label={t('pinLabel')}
        tooltipText={t('billsharkTooltipPin')}
        secureTextEntry
        trimWhitespaceOnBlur={false}
        autoComplete="off"
      />
    )}
  </>
);

/**
 * The country code's line height adds up two lines of legal text and the input's height: with 16
 * and 48 that would be 2 * 16 + 48 = 80. Changing the input's height in the theme thus moves the
 * code along with it. The side margin in "fields" doesn't reach the address fields or the PIN,
 * which stand outside those boxes.
 */
const styles = StyleSheet.create({
  fields: { marginHorizontal: Metrics.SPACING_MEDIUM },
  phone: { flexDirection: 'row', alignItems: 'center', gap: Metrics.SPACING_XS },
  // Stands beside the number, under no label, however large the phone's texts are.
  countryCode: {
    ...Fonts.style.body,
    alignSelf: 'flex-start',
    marginTop: Metrics.SPACING_XS + Metrics.SPACING_XXS,
    fontSize: 16,
    lineHeight: 2 * Fonts.style.legal.lineHeight + Metrics.textInputHeightV2,
    color: DesignTokens.colors['neutral-darker'],
  },
  hintRow: { flexDirection: 'row', alignItems: 'center', gap: Metrics.SPACING_XXS },
  // The picker keeps room for a label that it doesn't have here.
  birthdate: { marginTop: -Metrics.SPACING_XL },
  hint: { ...Fonts.style.legal, color: DesignTokens.colors['neutral-darker'] },
});
