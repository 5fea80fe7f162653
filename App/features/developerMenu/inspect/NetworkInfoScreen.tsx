/*
 * Asks the phone for its network state once, on mount, and shows that answer twice: as it came,
 * and as parseNetInfoData turns it for the app. Both trees come from the same snapshot, so they
 * can be compared, and a later change of network does not show until the screen is mounted again.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { getNetworkState, type NetworkState } from 'shell/network';
import { createNamedLogger } from '@/boot/logging';
import { parseNetInfoData } from '@/boot/parseNetInfoData';
import { useMount } from '@/components/hooks';
import { Title } from '@/components/text/Title';
import { ApplicationStyles, Metrics } from '@/theme';
import { DrillableObjectView } from '../public/DrillableObjectView';

const logger = createNamedLogger('NetworkInfoScreen');

/** What the phone says of its network, and what the app makes of it. */
export function NetworkInfoScreen() {
  // Undefined until the phone answers, and after a failure, which is only logged. Both trees then
  // show an empty object and the parser is not called.
  const [status, setStatus] = useState<NetworkState>();
  useMount(() => getNetworkState().then(setStatus, (error) => logger.warn('The phone did not answer', error)));

  return (
    <ScrollView style={ApplicationStyles.screen.mainContainer} contentContainerStyle={styles.content}>
      <Title style={styles.heading}>Raw network status</Title>
      <DrillableObjectView value={status ?? {}} autoExpandDepth={2} />
      <Title style={styles.heading}>Parsed network status</Title>
      <DrillableObjectView value={status ? parseNetInfoData(status) : {}} autoExpandDepth={2} />
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  content: { paddingHorizontal: Metrics.SPACING_MEDIUM },
  heading: { marginTop: Metrics.SPACING_LARGE, marginBottom: Metrics.SPACING_SMALL },
});
