/*
 * Draws a card's title with an optional picture to its right. The basic row has no vertical space
 * of its own; the other variants add padding around it, enlarge the picture for goals or put a
 * small header line above. They all end in the same row, so the text style and the test id are
 * shared.
 */
import { type ImageStyle, type StyleProp, StyleSheet, Text, View } from 'react-native';
import { QHImage, type QHImageProps } from '@/components/images/QHImage';
import { constants, fontStyleAliases } from '../styles';
import { TEST_IDS } from '../testIds';
import { TooltipHeader } from './TooltipHeader';

interface Props {
  title?: string | null;
  /**
   * Only undefined leaves the picture out and gives the title the full width.
   */
  imageSource?: QHImageProps['source'];
  imageStyle?: StyleProp<ImageStyle>;
}

export const UnspacedCardTitle = ({ title, imageSource, imageStyle }: Props) => (
  <View style={styles.row}>
    <Text testID={TEST_IDS.cardTitleText} style={styles.title}>
      {title}
    </Text>
    {imageSource !== undefined && (
      <QHImage source={imageSource} resizeMode="contain" style={[styles.image, imageStyle]} />
    )}
  </View>
);

export const CardTitle = (props: Props) => (
  <View style={styles.spaced}>
    <UnspacedCardTitle {...props} />
  </View>
);

/**
 * imageStyle is taken out of the props because the one set here comes after the spread and would
 * override it.
 */
export const GoalTitle = (props: Omit<Props, 'imageStyle'>) => <CardTitle {...props} imageStyle={styles.goalImage} />;

interface TooltipProps extends Props {
  /**
   * Without it there is no header line, and the details and the handler below go unused.
   */
  tooltipTitle?: string | null;
  tooltipDetailsText?: string | null;
  onPressTooltip?: (() => void) | null;
}

export const CardTitleWithTooltipHeader = ({
  tooltipTitle,
  tooltipDetailsText,
  onPressTooltip,
  ...props
}: TooltipProps) => (
  <View style={styles.spaced}>
    {tooltipTitle ? (
      <TooltipHeader title={tooltipTitle} detailsText={tooltipDetailsText} onPress={onPressTooltip} />
    ) : null}
    <UnspacedCardTitle {...props} />
  </View>
);

/**
 * The goal picture is 88 high, but its margins of -14 leave 88 - 28 = 60 for the row, so it
 * reaches into the padding above and below.
 */
const styles = StyleSheet.create({
  spaced: { gap: constants.SPACING_SMALL, paddingTop: constants.SPACING_XXL, paddingBottom: constants.SPACING_XL },
  row: {
    flexDirection: 'row',
    alignItems: 'flex-start',
    gap: constants.SPACING_SMALL,
    marginHorizontal: constants.SPACING_LARGE,
  },
  title: { ...fontStyleAliases.cardTitle, flex: 1 },
  image: { width: 48, height: 48 },
  goalImage: { width: 88, height: 88, marginVertical: -14, marginRight: 4 },
});
