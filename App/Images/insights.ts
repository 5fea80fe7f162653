/*
 * Draws a small quotation badge, a disc that fills its canvas with two identical marks 4.1 units
 * apart.
 */
import { DesignTokens } from '@/theme/designTokens';
import { picture } from './picture';

const { colors } = DesignTokens;

export const quote = picture(
  14,
  14,
  `<circle cx="7" cy="7" r="7" fill="${colors.green}"/><path fill="${colors.white}" d="M3.6 9.6V7q0-2.4 2.4-2.8v1.1Q5 5.6 5 7h1.4v2.6zM7.7 9.6V7q0-2.4 2.4-2.8v1.1Q9.1 5.6 9.1 7h1.4v2.6z"/>`,
);
