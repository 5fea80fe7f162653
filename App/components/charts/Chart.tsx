import { type ScaleLinear, scaleLinear } from 'd3-scale';
import { createContext, type ReactNode, useContext } from 'react';
import { PixelRatio, StyleSheet, View } from 'react-native';
import Svg from 'react-native-svg';
import { useComponentLayout } from '../hooks';

export interface ChartPoint {
  x: number;
  y: number;
}

/** The drawing area on the screen, and the scales that turn values into places on it. */
interface Plot {
  left: number;
  right: number;
  top: number;
  bottom: number;
  x: ScaleLinear<number, number>;
  y: ScaleLinear<number, number>;
}

const PlotContext = createContext<Plot | undefined>(undefined);

/** For the parts of a chart. */
export const usePlot = () => {
  const plot = useContext(PlotContext);
  if (!plot) throw new Error('This belongs inside a Chart');
  return plot;
};

/** Where a hairline is sharp: in the middle of a row of pixels. */
export const alignToPixels = (position: number) =>
  PixelRatio.roundToNearestPixel(position) + StyleSheet.hairlineWidth / 2;

interface ChartProps {
  height: number;
  /** Room for labels around the drawing area. */
  padding: Record<'top' | 'right' | 'bottom' | 'left', number>;
  /** Stays free at both ends of the drawing area. */
  inset?: number;
  xDomain: readonly [number, number];
  yDomain: readonly [number, number];
  children: ReactNode;
}

/** The frame of a line chart, as wide as its place. It holds `Drawing`, axes, and a `Scrubber` on top. */
export function Chart({ height, padding, inset = 0, xDomain, yDomain, children }: ChartProps) {
  const [layout, onLayout] = useComponentLayout();
  const left = padding.left;
  const right = (layout?.width ?? 0) - padding.right;
  const top = padding.top;
  const bottom = height - padding.bottom;
  const x = scaleLinear(xDomain, [left + inset, right - inset]);
  const y = scaleLinear(yDomain, [bottom, top]);

  return (
    <View style={{ height }} onLayout={onLayout}>
      {right > left && (
        <PlotContext.Provider value={{ left, right, top, bottom, x, y }}>{children}</PlotContext.Provider>
      )}
    </View>
  );
}

/** Holds what is drawn with lines and areas. */
export const Drawing = ({ children }: { children: ReactNode }) => (
  <Svg width="100%" height="100%" style={StyleSheet.absoluteFill} pointerEvents="none">
    {children}
  </Svg>
);
