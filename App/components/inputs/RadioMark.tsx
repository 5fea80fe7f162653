/*
 * Shows one of two icons at a fixed size, exported so that rows can line up with it. It takes no
 * presses and has no role: the row around it supplies both.
 */
import { StyleSheet } from 'react-native';
import { radioSelected, radioUnselected } from '@/Images/globalIcons';
import { Metrics } from '@/theme';
import { QHImage } from '../images/QHImage';

export const RADIO_MARK_SIZE = Metrics.images.tiny;

/** Tells the chosen one of several from the others. */
export const RadioMark = ({ isSelected }: { isSelected: boolean }) => (
  <QHImage source={isSelected ? radioSelected : radioUnselected} style={styles.mark} />
);

const styles = StyleSheet.create({ mark: { width: RADIO_MARK_SIZE, height: RADIO_MARK_SIZE } });
