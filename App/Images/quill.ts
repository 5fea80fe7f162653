import { DesignTokens } from '@/theme/designTokens';

const { colors } = DesignTokens;

/** Our mark, 72 points wide and high: a quill whose feather is also a leaf. */
export const QUILL = `<path fill="${colors['green-light']}" d="M62 6C34 8 16 28 18 58 46 58 64 38 62 6z"/><path fill="none" stroke="${colors['green-dark']}" stroke-width="4" stroke-linecap="round" d="M46 24L10 68"/>`;
