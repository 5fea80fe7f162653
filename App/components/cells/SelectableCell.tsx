import { type ColorValue, StyleSheet } from 'react-native';
import { check, radioUnselected } from '@/Images/globalIcons';
import { DesignTokens, Fonts, Metrics } from '@/theme';
import { type AutomationProps, configureAutomationTaxonomyNode } from '../automation';
import { HighlightTouchable } from '../buttons/HighlightTouchable';
import { QHImage, type QHImageProps } from '../images/QHImage';
import { AppText } from '../text/AppText';

const { colors } = DesignTokens;

interface Props<Value> extends AutomationProps {
  title: string;
  value: Value;
  imageSource?: QHImageProps['source'];
  imageTintColor?: ColorValue;
  selected: boolean;
  onSelect: (value: Value) => void;
  /** The place among its siblings, by which UI tests find it. */
  index?: number;
}

const Row = configureAutomationTaxonomyNode({ defaultNodeName: 'SelectableCell', indexPropName: 'index' })(
  ({ index: _index, ...props }: Parameters<typeof HighlightTouchable>[0] & { index?: number }) => (
    <HighlightTouchable {...props} automationNodeName="" />
  ),
);

/** One of several rows to choose from; the chosen one has a check mark. Put them in a view with the role "radiogroup". */
export function SelectableCell<Value>({
  title,
  value,
  imageSource,
  imageTintColor,
  selected,
  onSelect,
  ...node
}: Props<Value>) {
  return (
    <Row
      {...node}
      enableAndroidEffect
      accessibilityRole="radio"
      aria-checked={selected}
      onPress={() => onSelect(value)}
      style={styles.row}
    >
      {imageSource && (
        <QHImage automationNodeName="DetailIcon" source={imageSource} tintColor={imageTintColor} style={styles.icon} />
      )}
      <AppText automationNodeName="Title" style={styles.title}>
        {title}
      </AppText>
      {selected ? (
        <QHImage automationNodeName="CheckIcon" source={check} tintColor={colors.blue} style={styles.icon} />
      ) : (
        <QHImage source={radioUnselected} style={styles.icon} />
      )}
    </Row>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Metrics.SPACING_MEDIUM,
    minHeight: Metrics.components.cell.standardHeight,
    paddingHorizontal: Metrics.SPACING_MEDIUM,
  },
  icon: { width: Metrics.icons.small, height: Metrics.icons.small },
  title: { ...Fonts.style.body, flex: 1, color: colors['neutral-darkest'] },
});
