import { PAGE_STATES } from '@/constants/screens';
import { event, required } from '../defineEvent';

/** The accounts overview. */
export const ACCOUNTS = { VIEWED_PAGE: event('Opened the accounts overview', { pageState: required(PAGE_STATES) }) };
