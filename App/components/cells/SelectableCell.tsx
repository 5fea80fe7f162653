/*
 * Adapts RadioButton to a cell with a picture. It holds no selection itself: `selected` comes from
 * the parent, which has to update it after `onSelect`.
 */
import type { ImageSourcePropType } from 'react-native';
import { StyleSheet } from 'react-native';
import { Metrics } from '@/theme';
import { QHImage } from '../images/QHImage';
import { RadioButton } from '../inputs/RadioButton';

interface Props<Value> {
  title: string;
  /**
   * Reaches RadioButton through the rest props, together with `automationNodeName`. They are
   * spread first, so the props written after them would win.
   */
  value: Value;
  imageSource?: ImageSourcePropType;
  imageTintColor?: string;
  selected: boolean;
  onSelect: (value: Value) => void;
  automationNodeName?: string;
}

/** A category among others, with its picture. */
export const SelectableCell = <Value,>({
  title,
  imageSource,
  imageTintColor,
  selected,
  onSelect,
  ...row
}: Props<Value>) => (
  <RadioButton
    {...row}
    label={title}
    picture={
      imageSource && (
        <QHImage
          automationNodeName="DetailIcon"
          source={imageSource}
          tintColor={imageTintColor}
          style={styles.picture}
        />
      )
    }
    isSelected={selected}
    showBottomBorder={false}
    onPress={onSelect}
  />
);

const styles = StyleSheet.create({ picture: { width: Metrics.icons.small, height: Metrics.icons.small } });
