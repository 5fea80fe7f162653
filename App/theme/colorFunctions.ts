const HEX_COLOR = /^#?([\da-f]{2})([\da-f]{2})([\da-f]{2})$/i;

const toPair = (value: number) => Math.min(255, Math.round(value)).toString(16).padStart(2, '0');

const changeParts = (color: string, change: (value: number) => number) => {
  const parts = HEX_COLOR.exec(color)?.slice(1);
  return parts && `#${parts.map((part) => toPair(change(Number.parseInt(part, 16)))).join('')}`;
};

/** Darkens a colour like "#F7F7F7" by a factor below 1. Any other kind of colour stays as it is. */
export const changeHexColorByAmount = (color: string, factor: number): string =>
  changeParts(color, (value) => value * factor) ?? color;

/** Gives a colour like "#EEF7FF" an opacity from 0 to 1. Any other kind of colour stays as it is. */
export const addAlphaToHexColor = (color: string, alpha?: number): string => {
  const opaque = changeParts(color, (value) => value);
  if (!opaque) return color;
  return alpha === undefined || Number.isNaN(alpha) ? opaque : opaque + toPair(255 * alpha);
};

/** "#FF8000" with 0.5 becomes "rgba(255, 128, 0, 0.5)". */
export const hexToRGB = (color: string, alpha?: number) => {
  const parts = [1, 3, 5].map((start) => Number.parseInt(color.slice(start, start + 2), 16));
  return alpha ? `rgba(${[...parts, alpha].join(', ')})` : `rgb(${parts.join(', ')})`;
};
