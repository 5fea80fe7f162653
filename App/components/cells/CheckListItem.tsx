/*
 * Renders one entry of a list as a row: a round disc at the start, then a title above its
 * subtitle. Props alone decide the look, and no state is kept between renders. The disc holds a
 * check image, a number or nothing, and changes its background when checked. The component body
 * doesn't read `index`; the automation wrapper is given its name instead.
 */
import { StyleSheet, View } from 'react-native';
import { configureAutomationTaxonomyNode } from '@/components/automation';
import { QHImage } from '@/components/images/QHImage';
import { AppText } from '@/components/text/AppText';
import { GLOBAL_ICONS } from '@/constants/icons';
import { DesignTokens, Fonts, Metrics } from '@/theme';

const { colors } = DesignTokens;

interface Props {
  title: string;
  subtitle: string;
  checkMark?: boolean;
  /** Shows in the place of a check mark. */
  itemNumber?: number;
  /** The place among its siblings. */
  index?: number;
}

/** One thing of a short list, with what there is to say about it. */
export const CheckListItem = configureAutomationTaxonomyNode({ indexPropName: 'index' })(function CheckListItem({
  title,
  subtitle,
  checkMark = false,
  itemNumber,
}: Props) {
  // The check mark wins: with `checkMark` set and an `itemNumber` of 3, only the check shows. `!!`
  // turns an `itemNumber` of 0 into false, which leaves the disc empty; a bare 0 would otherwise
  // land in a View, where React Native accepts no loose text.
  return (
    <View style={styles.row}>
      <View style={[styles.disc, checkMark && styles.checkedDisc]}>
        {checkMark && <QHImage source={GLOBAL_ICONS.check} style={styles.checkMark} />}
        {!checkMark && !!itemNumber && <AppText style={styles.number}>{itemNumber}</AppText>}
      </View>
      <View style={styles.texts}>
        <AppText automationNodeName="CheckListItemTitle" style={styles.title}>
          {title}
        </AppText>
        <AppText automationNodeName="CheckListItemSubtitle" style={styles.subtitle}>
          {subtitle}
        </AppText>
      </View>
    </View>
  );
});

/**
 * Width, height and radius all derive from this, which keeps the disc a circle.
 */
const DIAMETER = Metrics.SPACING_XL;

const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  disc: {
    alignItems: 'center',
    justifyContent: 'center',
    width: DIAMETER,
    height: DIAMETER,
    marginEnd: Metrics.SPACING_MEDIUM,
    borderRadius: DIAMETER / 2,
    backgroundColor: colors['neutral-lightest'],
  },
  checkedDisc: { backgroundColor: colors['green-lightest'] },
  checkMark: { width: 15, height: 15, tintColor: colors.green },
  number: { ...Fonts.style.titleXs, color: colors.green },
  texts: { flexShrink: 1 },
  title: { ...Fonts.style.titleSmall, marginBottom: Metrics.SPACING_XXS, color: colors['neutral-darkest'] },
  subtitle: { ...Fonts.style.body, color: colors['neutral-darker'] },
});
