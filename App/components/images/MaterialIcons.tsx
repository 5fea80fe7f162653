/*
 * Hands the MaterialIcons font to `createGlyph` and exports the result.
 */
import MaterialIconsFont from '@expo/vector-icons/MaterialIcons';
import { createGlyph } from './createGlyph';

export const MaterialIcons = createGlyph(MaterialIconsFont);
