import { makeVar } from '@apollo/client';
import { isAndroid } from 'shell/platform';

/** Amounts roll and the graph moves, but not on Android. */
export const shouldAnimateNetWorthVar = makeVar(!isAndroid);
