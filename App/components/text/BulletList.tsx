/*
 * Draws an array of strings or elements as a column of rows, an icon and then the content.
 * `BulletList` hands its look props on to `Bullet` unchanged, and the defaults for icon, size and
 * colour are filled in there. The place in the array serves as React key, as automation index and
 * to find the last row, so a row has no identity beyond its position.
 */
import type { ComponentProps, ReactElement } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { DesignTokens, Fonts, Metrics } from '@/theme';
import { configureAutomationTaxonomyNode, getLegacyAutomationLabelProps } from '../automation';
import { MaterialIcons } from '../images/MaterialIcons';
import { AppText } from './AppText';

const { colors } = DesignTokens;

interface Looks {
  bulletIconColor?: string;
  listStyleType?: ComponentProps<typeof MaterialIcons>['name'];
  size?: number;
  customStyles?: {
    container?: StyleProp<ViewStyle>;
    bulletContainer?: StyleProp<ViewStyle>;
    bulletIcon?: StyleProp<TextStyle>;
    bullet?: StyleProp<TextStyle>;
  };
}

interface Props extends Looks {
  /** With null there is no list at all. */
  bullets?: readonly (string | ReactElement)[] | null;
}

/**
 * Left out, `bullets` becomes an empty array and gives a list view without rows. The default
 * doesn't cover null, which ends at the check below.
 */
export const BulletList = configureAutomationTaxonomyNode()(function BulletList({ bullets = [], ...looks }: Props) {
  if (!bullets) return null;
  return (
    <View role="list" style={[styles.list, looks.customStyles?.container]}>
      {bullets.map((bullet, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: bullets have nothing else
        <Bullet key={index} {...looks} index={index} isLast={index === bullets.length - 1}>
          {bullet}
        </Bullet>
      ))}
    </View>
  );
});

interface BulletProps extends Looks {
  children: string | ReactElement;
  index: number;
  isLast: boolean;
}

/**
 * A row leaves a gap below itself unless it is the last, so three bullets have two gaps.
 */
const Bullet = configureAutomationTaxonomyNode({ defaultBaseNodeName: 'Item', indexPropName: 'index' })(
  function Bullet({
    children,
    index,
    isLast,
    bulletIconColor = colors['neutral-darkest'],
    listStyleType = 'circle',
    size = 6,
    customStyles = {},
  }: BulletProps) {
    // A string is wrapped in `AppText` and takes the `bullet` style. An element is placed as it
    // is, so neither that style nor `flex: 1` reaches it.
    return (
      <View
        {...getLegacyAutomationLabelProps('bulletContainer', index)}
        role="listitem"
        style={[styles.row, !isLast && styles.notLast, customStyles.bulletContainer]}
      >
        <MaterialIcons
          legacyId="bulletImage"
          name={listStyleType}
          size={size}
          color={bulletIconColor}
          style={[styles.icon, customStyles.bulletIcon]}
        />
        {typeof children === 'string' ? (
          <AppText automationNodeName="Text" legacyId="bulletText" style={[styles.text, customStyles.bullet]}>
            {children}
          </AppText>
        ) : (
          children
        )}
      </View>
    );
  },
);

const styles = StyleSheet.create({
  list: { marginBottom: Metrics.SPACING_SMALL },
  row: { flexDirection: 'row' },
  notLast: { marginBottom: Metrics.SPACING_XS },
  icon: { marginTop: Metrics.SPACING_XS, marginEnd: Metrics.SPACING_MEDIUM },
  text: { ...Fonts.style.bodySmall, flex: 1, color: colors['neutral-darkest'] },
});
