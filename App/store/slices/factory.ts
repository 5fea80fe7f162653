import { forgetAtSignout } from 'auth-tools/auth';
import { factoryReducer } from '../facts/reducer';

/** The facts about the signed-in member. */
export const factory = forgetAtSignout(factoryReducer);
