import { addAlphaToHexColor as addAlphaOf255 } from '@/theme/colorFunctions';

export { changeHexColorByAmount } from '@/theme/colorFunctions';

/** Cards count alpha in 256ths, the theme in 255ths. */
export const addAlphaToHexColor = (color: string, alpha: number) => addAlphaOf255(color, (alpha * 256) / 255);
