/*
 * Makes type checking fail when an icon no longer fits `ImageSource`.
 */
import type { ImageSource } from 'shell/navigation';
import { GLOBAL_ICONS, TAB_BAR_ICONS } from '@/constants';
export const a: ImageSource = GLOBAL_ICONS.bell;
export const b: ImageSource = TAB_BAR_ICONS.home.active;
