/*
 * Swaps a link for a spinner while its handler is at work. `useBusyPress` supplies both the
 * function to run and the busy flag that decides which of the two is drawn.
 */
import type { ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';
import { Link } from '@/components/buttons/Link';
import { useBusyPress } from '@/components/hooks';
import { LoadingSpinner } from '@/components/states/LoadingSpinner';
import { DesignTokens, Fonts } from '@/theme';

interface Props extends Omit<ComponentProps<typeof Link>, 'onPress'> {
  onPress?: () => unknown;
}

/** A link that gives way to a spinner until what it started is done. */
export function InlineLinkLoader({ onPress, ...link }: Props) {
  // A missing handler is allowed: the press then runs nothing.
  const [run, isBusy] = useBusyPress(() => onPress?.());
  if (!isBusy) return <Link {...link} onPress={run} />;
  return (
    <View style={styles.line}>
      <LoadingSpinner iconStyle={styles.spinner} />
    </View>
  );
}

/**
 * Spinner and row take the height of one body line, so the text around them keeps its place.
 */
const { lineHeight } = Fonts.style.body;

const styles = StyleSheet.create({
  line: { height: lineHeight },
  spinner: { width: lineHeight, height: lineHeight, tintColor: DesignTokens.colors.blue },
});
