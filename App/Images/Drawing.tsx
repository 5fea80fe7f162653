import { useMemo } from 'react';
import type { ColorValue } from 'react-native';
import { parse, SvgAst } from 'react-native-svg';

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
  const ast = useMemo(() => parse(`<svg viewBox="0 0 ${width} ${height}">${shapes}</svg>`), [width, height, shapes]);
  return <SvgAst ast={ast} override={{ width: '100%', height: '100%', preserveAspectRatio: fit, color }} />;
}
