export { AuthFSM, type UnauthenticatedRequest } from './AuthFSM';
export { fsmMiddleware } from './fsmMiddleware';
export { GoogleSignin, getGoogleOAuthToken } from './googleSignin';
