/*
 * Draws the round logo of a real asset, with a picture and colours that depend on its type, its
 * origin and whether it is hidden. The checks run in order of precedence: hidden wins over
 * everything, then comes a home that is not self-reported, then any other home, then the rest.
 */
import { StyleSheet, View } from 'react-native';
import { QHImage } from '@/components/images/QHImage';
import type { ValueOf } from '@/constants/ValueOf';
import { housing, transportation } from '@/Images/categories';
import { visibilityOff } from '@/Images/globalIcons';
import { star, valuedHome } from '@/Images/netWorth';
import { DesignTokens, Metrics } from '@/theme';

const { colors } = DesignTokens;
const { small, medium, large } = Metrics.icons;

export const RealAssetIconSize = { SMALL: 0, MEDIUM: 1, LARGE: 2 } as const;

/**
 * Indexed by the values of `RealAssetIconSize`, so the order has to stay small, medium, large.
 */
const MEASURES = [
  { circle: small, icon: small },
  { circle: 36, icon: small },
  { circle: large, icon: medium },
];

interface Props {
  type: string;
  isSelfReported?: boolean;
  isHidden?: boolean;
  size?: ValueOf<typeof RealAssetIconSize>;
}

export function RealAssetLogo({
  type,
  isSelfReported = false,
  isHidden = false,
  size = RealAssetIconSize.SMALL,
}: Props) {
  const { circle, icon } = MEASURES[size];
  const draw = (picture: typeof star, side: number, tintColor?: string, backgroundColor?: string) => (
    <View style={[styles.circle, { width: circle, height: circle, borderRadius: circle / 2, backgroundColor }]}>
      <QHImage source={picture} style={{ width: side, height: side, tintColor }} />
    </View>
  );

  if (isHidden) {
    // Only the large logo has a background when hidden; at the other sizes the circle stays
    // transparent.
    const background = size === RealAssetIconSize.LARGE ? colors['neutral-lightest'] : undefined;
    return draw(visibilityOff, icon, colors['neutral-dark'], background);
  }
  // This picture fills the whole circle and keeps its own colours, as no tint is passed.
  if (type === 'HOME' && !isSelfReported) return draw(valuedHome, circle);
  const yellow = [colors['yellow-dark'], colors['yellow-lightest']] as const;
  // At medium size the picture is 36 * 5 / 7, about 25.7 wide, in a circle of 36.
  if (type === 'HOME') return draw(housing, (circle * 5) / 7, ...yellow);
  // The star is the fallback, also for a car that is not self-reported and for a type not named
  // here.
  return draw(type === 'AUTO' && isSelfReported ? transportation : star, icon, ...yellow);
}

const styles = StyleSheet.create({ circle: { alignItems: 'center', justifyContent: 'center' } });
