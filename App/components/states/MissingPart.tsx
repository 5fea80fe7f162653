import { StyleSheet, View } from 'react-native';
import { LoadingSpinner } from './LoadingSpinner';
import { RetryLine } from './RetryLine';

/** Two lines of text: what stands below doesn't move while the part is asked for again. */
export const MISSING_PART_HEIGHT = 72;

interface Props {
  isLoading: boolean;
  onRetry: () => void;
}

/** In place of a part of a screen that isn't there yet, or couldn't be loaded. */
export const MissingPart = ({ isLoading, onRetry }: Props) => (
  <View style={styles.part}>{isLoading ? <LoadingSpinner /> : <RetryLine onRetry={onRetry} />}</View>
);

const styles = StyleSheet.create({ part: { justifyContent: 'center', minHeight: MISSING_PART_HEIGHT } });
