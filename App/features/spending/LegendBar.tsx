import { View } from 'react-native';

/** @public */
export const CHART_LEGEND_BAR_HEIGHT = 4;

/** Ties a figure to the line or bar of the same colour. */
export const LegendBar = ({ color, width = 30 }: { color: string; width?: number }) => (
  <View style={{ width, height: CHART_LEGEND_BAR_HEIGHT, backgroundColor: color }} />
);
