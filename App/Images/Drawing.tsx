import type { ColorValue } from 'react-native';
import { SvgXml } from 'react-native-svg';

export interface DrawingProps {
  width: number;
  height: number;
  /** The inside of an SVG. */
  shapes: string;
  /** SVG's `preserveAspectRatio`. */
  fit: string;
  color: ColorValue;
}

/** Fills its parent with the shapes. */
export function Drawing({ width, height, shapes, fit, color }: DrawingProps) {
  const xml = `<svg viewBox="0 0 ${width} ${height}">${shapes}</svg>`;
  return <SvgXml xml={xml} width="100%" height="100%" preserveAspectRatio={fit} color={color} />;
}
