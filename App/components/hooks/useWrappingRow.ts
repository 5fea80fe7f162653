import { useWindowDimensions, type ViewStyle } from 'react-native';

/** Of the text in it, with letters of the usual size. */
const LEAST_WIDTH = 100;

interface WrappingRow {
  row: ViewStyle;
  text: ViewStyle;
  /** That a text may take which usually has one. */
  lines: number;
}

/**
 * For a row of a text and a value. Where large letters leave the text too little room, the value goes under it; give that
 * a `marginStart` of "auto".
 */
export const useWrappingRow = (): WrappingRow => {
  const { fontScale } = useWindowDimensions();
  return {
    row: { flexWrap: fontScale > 1 ? 'wrap' : 'nowrap' },
    text: { minWidth: fontScale * LEAST_WIDTH },
    lines: fontScale > 1 ? 3 : 1,
  };
};
