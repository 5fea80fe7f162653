import { createAction } from './core';

/** The member has left for good, unlike a sign-out that only renews the session: forget all that was theirs. */
export const clearMemberData = createAction('Forget the data of the member who has left');
