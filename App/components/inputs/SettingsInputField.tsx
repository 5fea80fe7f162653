import type { Ref } from 'react';
import { StyleSheet, View } from 'react-native';
import { Metrics } from '@/theme';
import { QHImage, type QHImageProps } from '../images/QHImage';
import { QHTextInputV2, type QHTextInputV2Handle, type QHTextInputV2Props } from './QHTextInputV2';

interface Props extends Omit<QHTextInputV2Props, 'ref'> {
  /** Without one its place stays empty, so that all fields of a screen begin at the same edge. */
  imageSource?: QHImageProps['source'] | null;
  inputRef?: Ref<QHTextInputV2Handle>;
}

/** A row of a settings screen to type in. */
export const SettingsInputField = ({ imageSource, inputRef, ...inputProps }: Props) => (
  <View style={styles.row}>
    <View style={styles.iconColumn}>
      {imageSource ? <QHImage source={imageSource} style={styles.icon} /> : <View style={styles.icon} />}
    </View>
    <View style={styles.inputColumn}>
      <QHTextInputV2 {...inputProps} ref={inputRef} />
    </View>
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', paddingHorizontal: Metrics.SPACING_MEDIUM },
  iconColumn: { alignItems: 'center', justifyContent: 'center' },
  icon: { width: Metrics.images.tiny, height: Metrics.images.tiny },
  inputColumn: { flex: 1, paddingStart: Metrics.SPACING_XXXL },
});
