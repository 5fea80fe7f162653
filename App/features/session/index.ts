export { AuthFSM } from './AuthFSM';
export { fsmMiddleware } from './fsmMiddleware';
export { GoogleSignin, getGoogleOAuthToken } from './googleSignin';
export { reloadStartupData, renewStartupData } from './startupData';
export { askEarly, prepareVisit } from './visitorStart';
