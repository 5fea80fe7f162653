export { AuthFSM } from './AuthFSM';
export { fsmMiddleware } from './fsmMiddleware';
export { GoogleSignin, getGoogleOAuthToken } from './googleSignin';
export { refillCache, rereadStartupData } from './startupData';
export { askEarly, ensureCsrfToken } from './visitorStart';
