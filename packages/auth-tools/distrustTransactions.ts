import { createAction } from './core';

/** The server may hold other transactions than the store. What is on screen stays until they are there. */
export const distrustTransactions = createAction('Distrust transactions');
