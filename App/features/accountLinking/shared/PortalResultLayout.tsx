import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { Metrics } from '@/theme';

interface Props {
  children: ReactNode;
  actions: ReactNode;
}

/** A message in the middle of the screen, and what the member can do about it at the bottom. */
export function PortalResultLayout({ children, actions }: Props) {
  return (
    <ScrollView contentContainerStyle={styles.container} alwaysBounceVertical={false}>
      <View style={styles.overview}>{children}</View>
      <View style={styles.footer}>{actions}</View>
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  container: { flexGrow: 1, paddingBottom: Metrics.SPACING_SMALL },
  overview: {
    flexGrow: 1,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: Metrics.SPACING_XS,
    paddingVertical: Metrics.SPACING_MEDIUM,
  },
  footer: { marginBottom: Metrics.SPACING_MEDIUM },
});
