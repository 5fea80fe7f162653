/**
 * Shared by Slider and SliderTarget, so that drawing and touch agree.
 */
export interface SliderProps {
  minimumValue: number;
  maximumValue: number;
  step: number;
  value: number;
  onValueChange: (value: number) => void;
  accessibilityLabel?: string;
}

export const THUMB_SIZE = 28;
