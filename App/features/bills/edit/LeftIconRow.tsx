/*
 * Places an icon of fixed size before its children, which take the rest of the width.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { configureAutomationTaxonomyNode } from '@/components/automation';
import { QHImage, type QHImageProps } from '@/components/images/QHImage';
import { ApplicationStyles, DesignTokens, Metrics } from '@/theme';

/**
 * `automationNodeName`, which callers also pass, is absent here because it belongs to the wrapper
 * around the component.
 */
interface Props {
  iconSource: QHImageProps['source'];
  children: ReactNode;
}

/** A field with an icon beside its text. */
export const LeftIconRow = configureAutomationTaxonomyNode()(function LeftIconRow({ iconSource, children }: Props) {
  return (
    <View style={styles.row}>
      <QHImage source={iconSource} style={styles.icon} />
      <View style={ApplicationStyles.flex1}>{children}</View>
    </View>
  );
});

/**
 * The top margin lowers the icon towards the text of the field, as the row lays out its children
 * from the top.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', marginHorizontal: Metrics.SPACING_MEDIUM },
  icon: {
    width: Metrics.icons.small,
    height: Metrics.icons.small,
    marginTop: Metrics.SPACING_XXL,
    marginEnd: Metrics.SPACING_XL,
    tintColor: DesignTokens.colors['neutral-dark'],
  },
});
