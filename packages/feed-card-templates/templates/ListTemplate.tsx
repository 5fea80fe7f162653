/*
 * Draws an optional title, a list of rows and a footer. One row component covers several looks,
 * which it derives from the fields an item has: rows with a heading, rows with an icon and plain
 * rows. The list tells each row whether it is the last, because a row can't know that and its
 * border depends on it. Only the card as a whole can be pressed, not single rows.
 */
import { StyleSheet, Text, View } from 'react-native';
import { ApplicationStyles, DesignTokens } from '@/theme';
import { addAlphaToHexColor } from '../colorHelpers';
import { CardBody } from '../components/CardBody';
import { CardContainer } from '../components/CardContainer';
import { CardFooter } from '../components/CardFooter';
import { CardImage } from '../components/CardImage';
import { UnspacedCardTitle } from '../components/CardTitle';
import { VerticalSpacerView } from '../components/VerticalSpacerView';
import type { ListItemPropTypes } from '../records';
import { reportOnPress } from '../reportOnPress';
import { constants, fontStyles, fontWeights } from '../styles';
import type { ListTemplatePropTypes } from '../templateProps';

const { colors } = DesignTokens;

export function ListTemplate({ templateFields, handleCardAction }: ListTemplatePropTypes) {
  const { title, primary_cta, primary_action } = templateFields;
  // With no items the body is still rendered, just without rows. Row keys join text and position,
  // so two items with the same text stay distinct.
  const items = templateFields.items ?? [];
  const handleCardPress = reportOnPress(handleCardAction, primary_action);
  return (
    <CardContainer onPress={handleCardPress}>
      <VerticalSpacerView spacingSize="SPACING_XXL" />
      {title ? <UnspacedCardTitle title={title} /> : null}
      <CardBody style={styles.list}>
        {items.map((item, index) => (
          <ListItemRow key={`${item.primary_text}-${index}`} item={item} isLastItem={index === items.length - 1} />
        ))}
      </CardBody>
      <CardFooter primaryCta={primary_cta} onPressPrimaryCta={handleCardPress} />
    </CardContainer>
  );
}

function ListItemRow({ item, isLastItem }: { item: ListItemPropTypes; isLastItem: boolean }) {
  // The texts are tested with ternaries that give null. With && an empty string would itself be
  // rendered, outside a Text element, which React Native doesn't allow.
  const { heading, subheading, icon, primary_text, primary_subtext, secondary_text } = item;
  // Plain rows get a tinted background with side padding. An icon or a heading is enough to lose
  // it.
  const isPlain = !icon && !heading;
  // A row with an icon but no heading has no line below it, wherever it stands. In a list of three
  // plain rows, the ones at 0 and 1 have a line and the one at 2 has none. A single row is also
  // the last and has none.
  const hasBorder = (isPlain || Boolean(heading)) && !isLastItem;
  return (
    <View style={[styles.row, isPlain && styles.plain, hasBorder && ApplicationStyles.screen.borderBottom]}>
      {heading ? (
        <View>
          <Text style={styles.heading}>{heading}</Text>
          {subheading ? <Text style={styles.subtext}>{subheading}</Text> : null}
        </View>
      ) : null}
      <View style={styles.line}>
        <CardImage image={icon} style={styles.icon} />
        <View style={ApplicationStyles.flex1}>
          {primary_text ? <Text style={fontStyles.bodySmall}>{primary_text}</Text> : null}
          {primary_subtext ? <Text style={styles.subtext}>{primary_subtext}</Text> : null}
        </View>
        {secondary_text ? <Text style={styles.secondary}>{secondary_text}</Text> : null}
      </View>
    </View>
  );
}

/**
 * The icon has a fixed size, and the middle column takes the rest of the line, which pushes the
 * secondary text to the far end.
 */
const styles = StyleSheet.create({
  list: { marginTop: constants.SPACING_SMALL, marginBottom: constants.SPACING_SMALL },
  row: { gap: constants.SPACING_XXS, paddingVertical: constants.SPACING_SMALL },
  plain: {
    paddingHorizontal: constants.SPACING_SMALL,
    backgroundColor: addAlphaToHexColor(colors['blue-lightest'], 0.5),
  },
  line: { flexDirection: 'row', alignItems: 'center', gap: constants.SPACING_SMALL },
  icon: { width: 24, height: 24 },
  heading: { ...fontStyles.titleXs, color: colors['neutral-darker'] },
  subtext: { ...fontStyles.bodyXs, color: colors['neutral-darker'] },
  secondary: { ...fontStyles.bodySmall, fontWeight: fontWeights.medium },
});
