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
import { t } from '@/i18n';
import { ApplicationStyles, DesignTokens, Fonts, Metrics } from '@/theme';

const EARLIEST_BIRTHDATE = new Date(1900, 0, 1, 12);
const LATEST_BIRTHDATE = new Date(2016, 0, 1, 12);

export const BILL_INFO_FIELD_ORDER = [
  ...['firstName', 'lastName', 'email', 'phoneNumber', 'birthdate'],
  ...AddressFormFieldOrder,
  ...['ssn', 'pin'],
];

export const BillInfoFields = ({ isPinRequired }: { isPinRequired: boolean }) => (
  <>
    <View style={styles.fields}>
      <QHTextInputV2FormField
        field="firstName"
        label={t('firstNameLabel')}
        autoCapitalize="words"
        textContentType="givenName"
        validator={validateName}
      />
      <QHTextInputV2FormField
        field="lastName"
        label={t('lastNameLabel')}
        autoCapitalize="words"
        textContentType="familyName"
        validator={validateName}
      />
      <QHTextInputV2FormField
        field="email"
        label={t('emailAddress')}
        autoCapitalize="none"
        keyboardType="email-address"
        textContentType="emailAddress"
        validator={validateEmail}
      />
      <View style={styles.phone}>
        <QHPhoneNumberInputFormField
          field="phoneNumber"
          label={t('phoneNumber')}
          placeholder={t('phoneNumberPlaceholder')}
          shouldShowCountryCode
          validator={validatePhoneNumberNoCountryCode}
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
      <QHDatePickerFormField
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
      <SSNLastFourInputFormField field="ssn" tooltipText={t('billsharkTooltipSSN')} validator={validateShortSSN} />
    </View>
    {isPinRequired && (
      <ValidatedTextInputFormField
        field="pin"
        label={t('pinLabel')}
        tooltipText={t('billsharkTooltipPin')}
        secureTextEntry
        autoComplete="off"
      />
    )}
  </>
);

const styles = StyleSheet.create({
  fields: { marginHorizontal: Metrics.SPACING_MEDIUM },
  phone: { flexDirection: 'row', alignItems: 'center', gap: Metrics.SPACING_XS },
  hintRow: { flexDirection: 'row', alignItems: 'center', gap: Metrics.SPACING_XXS },
  // The picker keeps room for a label that it doesn't have here.
  birthdate: { marginTop: -Metrics.SPACING_XL },
  hint: { ...Fonts.style.legal, color: DesignTokens.colors['neutral-darker'] },
});
