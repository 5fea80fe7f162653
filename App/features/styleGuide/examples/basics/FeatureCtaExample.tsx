/*
 * Shows a feature's call to action with a counter beneath it, as proof that presses arrive. A
 * press raises the state by one, and the new render updates the text: from 0 times to 1 after the
 * first. The count lasts as long as the component stays mounted.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { AppText } from '@/components/text/AppText';
import { walletWithCards } from '@/Images/marketplace';
import { Metrics } from '@/theme';
import { FeatureCta } from '../../components/FeatureCta';

export function FeatureCtaExample() {
  const [pressCount, setPressCount] = useState(0);
  return (
    <View style={styles.page}>
      <FeatureCta
        title="This is a test title for a feature that we are promoting"
        subtitle="A little subtitle"
        cta="Click me"
        image={walletWithCards}
        onPress={() => setPressCount(pressCount + 1)}
      />
      <AppText>'Click me' has been pressed: {pressCount} times</AppText>
    </View>
  );
}
FeatureCtaExample.displayName = 'Feature CTA';

const styles = StyleSheet.create({
  page: { flex: 1, paddingTop: Metrics.SPACING_LARGE, paddingHorizontal: Metrics.SPACING_MEDIUM },
});
