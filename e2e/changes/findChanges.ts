import './table/accounts';
import './table/banks';
import './table/bills';
import './table/cashFlow';
import './table/property';
import './table/settings';
import './table/transactions';
import './table/wallet';
import { changes } from './change';

/** `only` is a part of a name. */
export const findChanges = (only = '') => changes.filter(({ name }) => name.includes(only));
