import { StyleSheet } from 'react-native';
import { Metrics } from '@/theme';

/** For the screens that tell something under a picture. */
export const OnboardingStyles = StyleSheet.create({
  container: { flex: 1 },
  fullHeaderImage: { width: '100%', resizeMode: 'stretch', marginBottom: Metrics.SPACING_XXXL },
  contentContainer: { flexGrow: 1, marginHorizontal: Metrics.SPACING_MEDIUM, marginBottom: Metrics.SPACING_XL },
});
