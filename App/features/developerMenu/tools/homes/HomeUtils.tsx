/*
 * Adds sample homes to the member's net worth one at a time, and deletes them from the end of the
 * list. Search fetches the value of the sample at index next and leaves the result in the store;
 * Add turns that result into a payload, saves it and moves on to the following sample. The list of
 * homes comes from the parent, while next, hasFound and the error text are local.
 */
import { netWorthActions, netWorthSelectors } from 'net-worth';
import { getFormattedAddHomePayloadFromHomeValueResult } from 'net-worth/homeValueResults';
import type { RealAsset } from 'net-worth/types';
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { Button } from '@/components/buttons/Button';
import { Cell } from '@/components/cells/Cell';
import { useLoadingCallback } from '@/components/hooks';
import { Body } from '@/components/text/Body';
import { Title } from '@/components/text/Title';
import { ScreenConfigs } from '@/navigation/screenConfigs';
import { useNavigate } from '@/navigation/useNavigate';
import { withProps } from '@/navigation/withProps';
import { useAppDispatch } from '@/store/useAppDispatch';
import { ApplicationStyles, Metrics } from '@/theme';
import { SampleAddressList } from './SampleAddressList';
import { formatHomeAddress, SAMPLE_ADDRESSES } from './sampleAddresses';

/**
 * Not each kind of RealAsset has an address, hence the check before reading it.
 */
const addressOf = (home: RealAsset) => ('address' in home ? home.address : undefined);

/** The first sample that the member doesn't have; past the last one when they have them all. */
const findNextSample = (homes: readonly RealAsset[]) => {
  // Homes are matched by street line alone, and the text must be exactly the same. If the member
  // has only '2214 Larkspur Ave', the result is 1, the index of '87 Cedar Hollow Rd'.
  const streets = homes.map((home) => addressOf(home)?.addressLine1);
  const index = SAMPLE_ADDRESSES.findIndex(({ addressLine1 }) => !streets.includes(addressLine1));
  // With three samples and all of them in use this gives 3, which the component takes as the sign
  // to show a closing text in place of Search and Add.
  return index < 0 ? SAMPLE_ADDRESSES.length : index;
};

export function HomeUtils({ homes }: { homes: readonly RealAsset[] }) {
  const dispatch = useAppDispatch();
  const { push } = useNavigate();
  const homeToAdd = useSelector(netWorthSelectors.getNetWorthHomeValueResultData);
  // Worked out from the homes on the first render only; after that, next moves just by the steps
  // in add and deleteLast, not when the homes prop changes.
  const [next, setNext] = useState(() => findNextSample(homes));
  // Add needs this flag besides the result in the store, so a result that was there before the
  // screen opened can't be added without a new search.
  const [hasFound, setHasFound] = useState(false);
  const [error, setError] = useState<string>();

  // Search is only offered while next is below the number of samples, so the address is there.
  // When the request throws, hasFound keeps its former value.
  const [search, isSearching] = useLoadingCallback(async () => {
    const request = { address: SAMPLE_ADDRESSES[next], source: 'REDFIN' as const };
    try {
      await dispatch(netWorthActions.fetchNetWorthHomeValueResultByAddress(request));
      setHasFound(true);
    } catch {
      setError('Error searching homes');
    }
  });
  const [add, isAdding] = useLoadingCallback(async () => {
    if (!homeToAdd) return;
    try {
      const home = getFormattedAddHomePayloadFromHomeValueResult(homeToAdd);
      await dispatch(netWorthActions.addNetWorthHomeIntegrated(home));
      // Both steps wait for the save to succeed. If it throws, the found home and the position
      // stay, and Add can be pressed again.
      setHasFound(false);
      setNext(next + 1);
    } catch {
      setError('Error adding home');
    }
  });
  // Takes the last home in the order of the prop, and does nothing when there is none. A deletion
  // with next at 3 brings it to 2, so Search and Add appear again; at 0 it stays 0, as a negative
  // index would have no sample.
  const [deleteLast, isDeleting] = useLoadingCallback(async () => {
    const last = homes.at(-1);
    if (!last) return;
    try {
      await dispatch(netWorthActions.deleteNetWorthRealAsset({ id: last.id }));
      // The last home may be none of the samples.
      setNext(Math.max(0, next - 1));
    } catch {
      setError('Error deleting home');
    }
  });

  return (
    <ScrollView style={ApplicationStyles.screen.mainContainer}>
      <View style={styles.texts}>
        <Title automationNodeName="Title">All homes</Title>
        {homes.length === 0 && (
          <Body automationNodeName="NoHomesYet">
            This user does not have any homes yet. Add one below by clicking "Search" then "Add".
          </Body>
        )}
      </View>
      {homes.map((home, index) => (
        <Cell
          key={home.id}
          automationNodeName={`Address${index}`}
          title={formatHomeAddress(addressOf(home))}
          titleNumberOfLines={null}
          hasBorderTop
          useRightArrow
          onPress={() => push(withProps(ScreenConfigs.NetWorth.RealAssetDetails, { assetId: home.id }))}
        />
      ))}
      {error && (
        <Body automationNodeName="Error" error style={styles.line}>
          {error}
        </Body>
      )}
      {next < SAMPLE_ADDRESSES.length ? (
        <>
          <Button isLoading={isSearching} onPress={search}>
            Search
          </Button>
          {homeToAdd && (
            <Body automationNodeName="HomeToAdd" style={styles.line}>
              {`Home to add: ${formatHomeAddress(homeToAdd.address)}`}
            </Body>
          )}
          <Button enabled={hasFound} isLoading={isAdding} onPress={add}>
            Add home
          </Button>
        </>
      ) : (
        <Body automationNodeName="SampleAddressesUsed" style={styles.line}>
          All sample addresses have been added
        </Body>
      )}
      <Button enabled={homes.length > 0} isLoading={isDeleting} onPress={deleteLast}>
        Delete
      </Button>
      <SampleAddressList next={next} />
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  texts: { gap: Metrics.SPACING_XS, margin: Metrics.SPACING_MEDIUM },
  line: { marginHorizontal: Metrics.SPACING_MEDIUM, marginTop: Metrics.SPACING_XS },
});
