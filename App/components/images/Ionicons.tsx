/*
 * Hands the Ionicons font to `createGlyph` and exports the result.
 */
import IoniconsFont from '@expo/vector-icons/Ionicons';
import { createGlyph } from './createGlyph';

export const Ionicons = createGlyph(IoniconsFont);
