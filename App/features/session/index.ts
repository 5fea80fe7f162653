export { AuthFSM } from './AuthFSM';
export { fsmMiddleware } from './fsmMiddleware';
export { GoogleSignin, getGoogleOAuthToken } from './googleSignin';
export { askEarly } from './visitorStart';
