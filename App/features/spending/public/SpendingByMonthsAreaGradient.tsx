import { Defs, LinearGradient, Stop } from 'react-native-svg';
import { clamp } from '@/formatters/Num';

/** The colour stays solid for this share of the area's height. */
const SOLID_SHARE = 0.12;

interface Props {
  /** All drawings of a page share their ids: take one from `useId`. */
  id: string;
  gradientColor: string;
  startOffset?: number;
  endOpacity?: number;
}

/** The fill that `renderSpendingByMonthsArea` refers to. For a `Drawing`. */
export const SpendingByMonthsAreaGradient = ({
  id,
  gradientColor,
  startOffset = SOLID_SHARE,
  endOpacity = 0,
}: Props) => (
  <Defs>
    <LinearGradient id={id} x1="0%" y1="0%" x2="15.838444032%" y2="100%">
      <Stop offset={`${100 * clamp(startOffset + SOLID_SHARE, 0, 0.99)}%`} stopColor={gradientColor} stopOpacity={1} />
      <Stop offset="100%" stopColor={gradientColor} stopOpacity={clamp(endOpacity, 0, 1)} />
    </LinearGradient>
  </Defs>
);
