/*
 * Prints the sample addresses in their fixed order and colors each by comparing its index with
 * next. At 1, the first is pale, the second green and the third dark; at 3, past the end, all are
 * pale and none is green.
 */
import { StyleSheet, View } from 'react-native';
import { Body } from '@/components/text/Body';
import { Metrics } from '@/theme';
import { formatHomeAddress, SAMPLE_ADDRESSES } from './sampleAddresses';

/** The samples: those in use are pale, the next one is green. */
export const SampleAddressList = ({ next }: { next: number }) => (
  <View style={styles.list}>
    <Body automationNodeName="SampleAddressesHeader">Sample addresses:</Body>
    {SAMPLE_ADDRESSES.map((address, index) => (
      <Body
        key={address.addressLine1}
        automationNodeName={`SampleAddress${index}`}
        color={index < next ? 'neutral-light' : index === next ? 'green' : 'neutral-darkest'}
      >
        {formatHomeAddress(address)}
      </Body>
    ))}
  </View>
);

const styles = StyleSheet.create({ list: { gap: Metrics.SPACING_XS, margin: Metrics.SPACING_MEDIUM } });
