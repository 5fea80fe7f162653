/*
 * Shows the app's buttons in their looks and states on one page. The property sets are built once,
 * when the module loads, mostly by crossing LOOKS with the states, and Samples then draws a button
 * for each set. Presses go to doNothing. The Google button is the exception: it is placed directly
 * and gets no properties.
 */
import { StyleSheet, View } from 'react-native';
import { Button, type ButtonProps } from '@/components/buttons/Button';
import { ButtonTypes } from '@/components/buttons/ButtonTypes';
import { LockIconButton } from '@/components/buttons/LockIconButton';
import { TitleSubtitleView } from '@/components/text/TitleSubtitleView';
import { GoogleSignInButton } from '@/features/onboarding/signIn/SSOButton';
import { Metrics } from '@/theme';
import { doNothing } from '../doNothing';
import { Samples } from '../Samples';

const LOOKS = [
  { type: ButtonTypes.Normal, label: 'Normal' },
  { type: ButtonTypes.LightGreen, label: 'Light green' },
  { type: ButtonTypes.Light, label: 'Light' },
];

/**
 * flatMap keeps the list flat, with the three states of a look next to each other: 3 looks × 3
 * states give 9 buttons. A look added to LOOKS shows up here without further changes.
 */
const STATES: ButtonProps[] = LOOKS.flatMap(({ type, label }) => [
  { type, children: label, onPress: doNothing },
  { type, children: label, onPress: doNothing, isLoading: true },
  { type, children: `${label} (disabled)`, onPress: doNothing, enabled: false },
]);

const STRETCHED: ButtonProps[] = LOOKS.map(({ type, label }) => ({
  type,
  children: label,
  onPress: doNothing,
  stretch: true,
}));

const LOCKED: ButtonProps[] = [
  { children: 'lock icon button', onPress: doNothing },
  { children: 'lock icon button (disabled)', onPress: doNothing, enabled: false },
  { children: 'lock icon button', onPress: doNothing, isLoading: true },
];

/**
 * Pairs matched to LOOKS by position: the first number is for the enabled button, the second for
 * the disabled one. A new look needs a pair here too, or reading COUNTS[index][0] throws while the
 * module loads.
 */
const COUNTS = [
  [7, 0],
  [1, 13],
  [10, 88],
];
/**
 * For index 1, "Light green" gets a count of 1 and "Light green (disabled)" gets 13. The pair [7,
 * 0] also covers a count of zero, on the disabled normal button.
 */
const COUNTED: ButtonProps[] = LOOKS.flatMap(({ type, label }, index) => [
  { type, children: label, onPress: doNothing, count: COUNTS[index][0] },
  { type, children: `${label} (disabled)`, onPress: doNothing, enabled: false, count: COUNTS[index][1] },
]);

export const ButtonExample = () => (
  <View style={styles.page}>
    <TitleSubtitleView
      title="<Button />"
      subtitle="All supported styles (normal, lightGreen, and light) and states (enabled, loading, disabled) of our canonical Button component."
    />
    <Samples of={Button} samples={STATES} />

    <TitleSubtitleView title="With `stretch` prop enabled" />
    <Samples of={Button} samples={STRETCHED} />

    <TitleSubtitleView title="<LockIconButton />" />
    <Samples of={LockIconButton} samples={LOCKED} />

    <TitleSubtitleView title="<GoogleSignInButton />" />
    <GoogleSignInButton />
    <GoogleSignInButton />

    <TitleSubtitleView
      title="<Button />"
      subtitle="All supported styles (normal, lightGreen, and light) and states (enabled, loading, disabled) of our canonical Button component with count markers."
    />
    <Samples of={Button} samples={COUNTED} />
  </View>
);
ButtonExample.displayName = 'ButtonExample';

const styles = StyleSheet.create({ page: { paddingTop: Metrics.SPACING_LARGE } });
