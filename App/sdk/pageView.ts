import { v4 as uuid } from 'uuid';
import { LEGACY_APP_URL_PREFIX } from '@/constants/analytics';

/** One for each run of the app. */
export const browserSessionId = uuid();

let current: { id?: string; url?: string } = {};

/** The page view to which requests and events belong; nothing before the first. */
export const getPageviewId = () => current.id;
export const getUrl = () => current.url;

export const startPageView = (url: string = LEGACY_APP_URL_PREFIX) => {
  current = { id: uuid(), url };
};
