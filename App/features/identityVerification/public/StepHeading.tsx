/*
 * Sets TitleAndSubtitle in the margins shared by the verification steps and passes the texts and
 * the onboarding flag straight through.
 */
import { StyleSheet, View } from 'react-native';
import { TitleAndSubtitle } from '@/components/text/TitleAndSubtitle';
import { Metrics } from '@/theme';

interface Props {
  title?: string;
  subtitle?: string;
  isUsedInOnboarding?: boolean;
}

/** The question that a step of a verification asks, above its fields. */
export const StepHeading = (props: Props) => (
  <View style={styles.block}>
    <TitleAndSubtitle {...props} containerStyle={styles.onboarding} />
  </View>
);

/**
 * The onboarding margins apply to every heading, whether or not isUsedInOnboarding is set.
 */
const styles = StyleSheet.create({
  block: { marginTop: Metrics.SPACING_MEDIUM, marginBottom: Metrics.SPACING_XS },
  onboarding: { marginHorizontal: Metrics.SPACING_MEDIUM, marginBottom: Metrics.SPACING_LARGE },
});
