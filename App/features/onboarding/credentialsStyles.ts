import { StyleSheet } from 'react-native';
import { ApplicationStyles, Metrics } from '@/components/theme';

/** The sign-in and the registration screen look alike. */
export const credentialsStyles = StyleSheet.create({
  screen: ApplicationStyles.screen.mainContainer,
  content: ApplicationStyles.flexGrow1,
  heading: { marginTop: Metrics.SPACING_MEDIUM, marginHorizontal: Metrics.SPACING_MEDIUM },
  space: ApplicationStyles.flexGrow1,
});
