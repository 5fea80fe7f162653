/*
 * Draws a biller's logo or a tinted generic bill inside a coloured circle.
 * `getCanonicalBillerName` decides: a name it knows becomes the key into `BILLER_LOGOS`, and
 * anything else, a missing biller included, falls through to the circle.
 */
import { getCanonicalBillerName } from 'auth-tools/bills';
import { StyleSheet, View } from 'react-native';
import { QHImage } from '@/components/images/QHImage';
import { genericBill } from '@/Images/bills';
import { DesignTokens, Metrics } from '@/theme';
import { BILLER_LOGOS } from './billerLogos';

export const DEFAULT_BILL_ICON_CIRCLE_SIZE = Metrics.images.medium;

const { colors } = DesignTokens;

interface Props {
  biller?: string | null;
  /** Grey: not one of the member's bills. */
  showSampleData?: boolean;
  isLargeSize?: boolean;
}

/** The biller's logo, or a plain bill where the app has none. */
export function BillIcon({ biller, showSampleData, isLargeSize }: Props) {
  const size = isLargeSize ? Metrics.icons.large : DEFAULT_BILL_ICON_CIRCLE_SIZE;
  const pictureSize = isLargeSize ? Metrics.icons.medium : Metrics.icons.small;
  const knownBiller = getCanonicalBillerName(biller);
  // Shared by logo and circle, so a row keeps its layout whichever of them is drawn.
  const square = { width: size, height: size };

  if (knownBiller) return <QHImage source={BILLER_LOGOS[knownBiller]} resizeMode="contain" style={square} />;
  return (
    <View style={[styles.circle, square, showSampleData && styles.sample]}>
      <QHImage
        source={genericBill}
        tintColor={colors[showSampleData ? 'neutral-darker' : 'blue-light']}
        style={{ width: pictureSize, height: pictureSize }}
      />
    </View>
  );
}

/**
 * The one radius is half of the large size, so a circle of the default size stays round only while
 * it is no bigger than that.
 */
const styles = StyleSheet.create({
  circle: {
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: Metrics.icons.large / 2,
    backgroundColor: colors['blue-lightest'],
  },
  sample: { backgroundColor: colors['neutral-lighter'] },
});
