import { useEffect, useState } from 'react';
import { View } from 'react-native';
import { trackInteraction } from '@/analytics/trackInteraction';
import { getLegacyAutomationLabelProps } from '@/components/automation';
import { useLatest, useOnce, useScreenBecameLoadedAndVisible } from '@/components/hooks';
import { KeyboardAwareScrollView } from '@/components/scrolling/KeyboardAwareScrollView';
import { StepHeading } from '@/features/identityVerification/public/StepHeading';
import { t } from '@/i18n';
import { ApplicationStyles } from '@/theme';
import { AddressAutoComplete } from '../address/AddressAutoComplete';
import { AddressForm, type AddressFormOptions } from '../address/AddressForm';
import type { AddressDraft } from './addressForm';

export interface AddressScreenProps extends AddressFormOptions {
  /** Read once. */
  formData?: AddressDraft | null;
  title?: string;
  /** Of the search. */
  subtitle?: string;
  formSubtitle?: string;
  /** The form's title while it shows `formData`. With it, an address that was found gets a title of its own, too. */
  confirmSelectionTitle?: string;
  /** Without it the screen begins with the search unless `formData` holds something. */
  initialShowSearch?: boolean;
  /** In place of showing what was found in the form. */
  handleSelectAddress?: (address: AddressDraft) => void;
  /** In place of showing the form to who can't find their address. */
  handleHideSearch?: () => void;
  onSearchModeChange?: (isSearchView: boolean) => void;
  /** Hears each time the screen comes to the top. */
  trackScreen?: () => void;
  isUsedInOnboarding?: boolean;
  addressAutocompleteLabel?: string;
}

/** The body of every screen that asks for an address: first a search, then a form. */
export function AddressScreen({
  formData,
  title,
  subtitle,
  formSubtitle,
  confirmSelectionTitle,
  initialShowSearch = !Object.values(formData ?? {}).some(Boolean),
  handleSelectAddress,
  handleHideSearch,
  onSearchModeChange,
  trackScreen,
  isUsedInOnboarding,
  addressAutocompleteLabel,
  ...formOptions
}: AddressScreenProps) {
  const firstData = useOnce(formData);
  const [startData, setStartData] = useState(firstData);
  const [isSearchView, setSearchView] = useState(initialShowSearch);

  const reportView = useLatest(onSearchModeChange);
  useEffect(() => {
    reportView.current?.(isSearchView);
  }, [isSearchView, reportView]);
  useScreenBecameLoadedAndVisible(() => trackScreen?.());

  const leaveSearch = () => {
    trackInteraction({ entity_name: 'cant_find_address' });
    if (handleHideSearch) handleHideSearch();
    else setSearchView(false);
  };
  const pick = (address: AddressDraft) => {
    setStartData(address);
    if (handleSelectAddress) handleSelectAddress(address);
    else leaveSearch();
  };
  const searchAgain = () => {
    setStartData(undefined);
    setSearchView(true);
  };

  const confirmTitle = startData === firstData ? confirmSelectionTitle : t('confirmAddressTitle');
  const formTitle = startData && confirmSelectionTitle ? confirmTitle : title;

  return (
    <View {...getLegacyAutomationLabelProps('addressScreen')} style={ApplicationStyles.screen.mainContainer}>
      {isSearchView ? (
        <KeyboardAwareScrollView>
          <StepHeading title={title} subtitle={subtitle} isUsedInOnboarding={isUsedInOnboarding} />
          <AddressAutoComplete label={addressAutocompleteLabel} onSelectAddress={pick} onDismiss={leaveSearch} />
        </KeyboardAwareScrollView>
      ) : (
        <AddressForm
          {...formOptions}
          heading={<StepHeading title={formTitle} subtitle={formSubtitle} isUsedInOnboarding={isUsedInOnboarding} />}
          startData={startData}
          onSearchAgain={searchAgain}
        />
      )}
    </View>
  );
}
