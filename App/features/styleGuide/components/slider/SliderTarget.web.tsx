import type { SliderProps } from './SliderProps';

/** The browser's own slider, unseen, lies over ours and takes mouse, finger and arrow keys. */
export const SliderTarget = ({
  minimumValue,
  maximumValue,
  step,
  value,
  onValueChange,
  accessibilityLabel,
}: SliderProps) => (
  <input
    type="range"
    aria-label={accessibilityLabel}
    min={minimumValue}
    max={maximumValue}
    step={step}
    value={value}
    onChange={(event) => onValueChange(event.target.valueAsNumber)}
    style={STYLE}
  />
);

const STYLE = { position: 'absolute', inset: 0, width: '100%', margin: 0, opacity: 0, cursor: 'pointer' } as const;
