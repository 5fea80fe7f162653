import { makeVar } from '@apollo/client';
import type { ErrorPathsVar } from '@/components/hooks';

/** Where the home tab's query failed. Each tile looks for its own field. */
export const memberHomeFieldErrorsVar: ErrorPathsVar = makeVar<(string | number)[]>([]);
