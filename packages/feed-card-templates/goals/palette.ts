/**
 * Hex colors that goalVocabulary.ts assigns to goals.
 */
export const TWILIGHT_BLUE = '#004878';
export const RAINY_BLUE = '#95d5ff';
export const HONEY_GOLD = '#ffb809';
export const CREAM_PINK = '#ffc2bc';
export const SALMON = '#ffaf83';
export const NORI_GREEN = '#64b498';
