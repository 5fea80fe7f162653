/*
 * Turns typed text into an address in two steps: the trimmed input yields predictions, and
 * pressing one fetches that place's details by its id and converts them. The finished address goes
 * to the caller through `onSelectAddress`, while the typed text stays here. During a pick the rows
 * and the link for typing by hand are disabled, so neither a second pick nor a dismissal can cross
 * the first.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Link } from '@/components/buttons/Link';
import { Touchable } from '@/components/buttons/Touchable';
import { useSave } from '@/components/forms';
import { MaterialIcons } from '@/components/images/MaterialIcons';
import { QHTextInputV2 } from '@/components/inputs/QHTextInputV2';
import { Body } from '@/components/text/Body';
import { t } from '@/i18n';
import { fetchPlaceDetails } from '@/sdk/services/places';
import { ApplicationStyles, DesignTokens, Metrics } from '@/theme';
import type { AddressDraft } from '../public/addressForm';
import { toAddress } from './toAddress';
import { useAddressPredictions } from './useAddressPredictions';

interface Props {
  onSelectAddress: (address: AddressDraft) => void;
  /** The member would rather type the address. */
  onDismiss: () => void;
  label?: string;
  placeholder?: string;
}

/** Finds an address by its first letters. */
export function AddressAutoComplete({
  onSelectAddress,
  onDismiss,
  label = t('addressAutoCompleteLabel'),
  placeholder = '',
}: Props) {
  const [input, setInput] = useState('');
  // Only the search gets the trimmed text. The field keeps what was typed, so a space between two
  // words does not vanish while the member is still typing.
  const predictions = useAddressPredictions(input.trim());

  const [pick, isPicking] = useSave({
    send: async (placeId: string) => {
      const address = toAddress(await fetchPlaceDetails(placeId));
      // A place can be found and still yield no address. Throwing makes that a failed pick, so
      // `onSelectAddress` is not called with nothing.
      if (!address) throw new Error('The place has no address');
      return address;
    },
    canLeave: true,
    onSaved: onSelectAddress,
  });

  return (
    <View style={styles.search}>
      <QHTextInputV2
        label={label}
        placeholder={placeholder}
        value={input}
        height={FIELD_HEIGHT}
        returnKeyType="search"
        autoComplete="off"
        trimWhitespaceOnBlur={false}
        onChangeText={setInput}
      />
      {predictions.map(({ place_id, description }) => (
        <Touchable
          key={place_id}
          accessibilityLabel={description}
          disabled={isPicking}
          style={styles.prediction}
          onPress={() => pick(place_id)}
        >
          <MaterialIcons name="search" size={Metrics.icons.smaller} color={DesignTokens.colors['neutral-darker']} />
          <Body color="neutral-darkest" style={ApplicationStyles.flex1}>
            {description}
          </Body>
        </Touchable>
      ))}
      <View style={styles.dismissal}>
        <Link testID="enterAddressManually" disabled={isPicking} onPress={() => onDismiss()}>
          {t('addressAutoCompleteDismissal')}
        </Link>
      </View>
    </View>
  );
}

/** Without room for an error: the field has none. */
const FIELD_HEIGHT = 64;

const styles = StyleSheet.create({
  search: { marginHorizontal: Metrics.SPACING_MEDIUM },
  prediction: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Metrics.SPACING_SMALL,
    paddingVertical: Metrics.SPACING_SMALL,
  },
  dismissal: { alignItems: 'center', marginTop: Metrics.SPACING_XXL, marginBottom: Metrics.SPACING_MEDIUM },
});
