/*
 * Draws the card that closes a row of offers, with a picture above a text link. Both go through
 * one debounced handler, which takes the impression id from the press event and passes it to the
 * caller.
 */
import { StyleSheet, View } from 'react-native';
import { isAndroid } from 'shell/platform';
import { Link } from '@/components/buttons/Link';
import { type PressEvent, Touchable } from '@/components/buttons/Touchable';
import { useDebouncedPress } from '@/components/buttons/useDebouncedPress';
import { QHImage } from '@/components/images/QHImage';
import { seeMore } from '@/Images/marketplace';
import { t } from '@/i18n';
import { Fonts, Metrics } from '@/theme';

interface Props {
  /**
   * A caller may ignore the id, as the offers row does.
   */
  onPress: (impressionId?: string) => void;
  /**
   * The standard label replaces it only when it is undefined; an empty string is kept.
   */
  overrideText?: string;
}

/** The last card of a row. */
export function SeeMore({ onPress, overrideText = t('marketSeeMoreResultsLabel') }: Props) {
  const press = useDebouncedPress((event: PressEvent) => onPress(event.navigationSourceImpressionId));
  return (
    <View style={styles.card}>
      <Touchable accessibilityLabel={overrideText} hitSlop={Metrics.defaultHitSlop} onPress={press}>
        <QHImage source={seeMore} />
      </Touchable>
      <Link style={isAndroid ? Fonts.style.titleXs : Fonts.style.bodySmall} onPress={press}>
        {overrideText}
      </Link>
    </View>
  );
}

/**
 * flexGrow lets the card take up spare height in its parent, so that its content is centred there.
 */
const styles = StyleSheet.create({
  card: {
    flexGrow: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: Metrics.SPACING_XXXL,
    padding: Metrics.SPACING_XXXL,
  },
});
