/*
 * Draws the inputs for a US address and ties each by name to the form around it, so it takes no
 * props and keeps no values. Street, city, state and ZIP have validators; the unit has none and
 * may stay empty. State and ZIP share the last row, the state as a picker and the ZIP as a numeric
 * input with a length limit.
 */
import { StyleSheet, View } from 'react-native';
import { QHPickerFormField, QHTextInputV2FormField } from '@/components/forms';
import {
  shortZipCodeLength,
  states,
  validateAddress,
  validateCity,
  validatePresence,
  validateZipCode,
} from '@/components/forms/validators';
import { t } from '@/i18n';
import { ApplicationStyles, Metrics } from '@/theme';
import { ADDRESS_FIELDS, type Address } from './addressForm';

/**
 * Built once at load because the list doesn't depend on the form. The code is both label and
 * value, so a member who picks "OR" reads exactly what the form gets.
 */
const STATE_OPTIONS = states.map((code) => ({ label: code, value: code }));

/** The five fields of an address, for any form. `addressForm` has their names, order and events. */
export const AddressFormFields = () => (
  <View style={styles.fields}>
    <QHTextInputV2FormField<Address>
      field={ADDRESS_FIELDS.STREET}
      validator={validateAddress}
      label={t('addressStreetPlaceholder')}
      placeholder=" "
      autoCapitalize="words"
      textContentType="streetAddressLine1"
    />
    <QHTextInputV2FormField<Address>
      field={ADDRESS_FIELDS.UNIT}
      label={t('addressUnitPlaceholder')}
      placeholder=" "
      autoCapitalize="words"
    />
    <QHTextInputV2FormField<Address>
      field={ADDRESS_FIELDS.CITY}
      validator={validateCity}
      label={t('addressCityPlaceholder')}
      placeholder=" "
      autoCapitalize="words"
      textContentType="addressCity"
    />
    <View style={styles.row}>
      <QHPickerFormField<Address>
        field={ADDRESS_FIELDS.ADDRESS_STATE}
        validator={validatePresence}
        label={t('addressStatePlaceholder')}
        placeholder=" "
        options={STATE_OPTIONS}
        containerStyle={ApplicationStyles.flex1}
      />
      <QHTextInputV2FormField<Address>
        field={ADDRESS_FIELDS.ZIP}
        validator={validateZipCode}
        label={t('addressZipCodePlaceholder')}
        placeholder=" "
        maxLength={shortZipCodeLength}
        keyboardType={ApplicationStyles.numericKeyboardType}
        textContentType="postalCode"
        containerStyle={ApplicationStyles.flex1}
      />
    </View>
  </View>
);

/**
 * Aligning the row to its top keeps its two fields level when one of them grows taller than the
 * other.
 */
const styles = StyleSheet.create({
  fields: { marginHorizontal: Metrics.SPACING_MEDIUM },
  row: { flexDirection: 'row', alignItems: 'flex-start', gap: Metrics.SPACING_MEDIUM },
});
