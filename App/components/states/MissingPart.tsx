import { StyleSheet, View } from 'react-native';
import { LoadingSpinner } from './LoadingSpinner';
import { RetryLine } from './RetryLine';

interface Props {
  isLoading: boolean;
  onRetry: () => void;
}

/** In place of a part of a screen that isn't there yet, or couldn't be loaded. */
export const MissingPart = ({ isLoading, onRetry }: Props) => (
  <View style={styles.part}>{isLoading ? <LoadingSpinner /> : <RetryLine onRetry={onRetry} />}</View>
);

const styles = StyleSheet.create({
  // Two lines of text: what stands below doesn't move while it is asked for again.
  part: { justifyContent: 'center', minHeight: 72 },
});
