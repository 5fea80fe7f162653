import { BackHandler } from 'react-native';

/** Only on Android: iOS lets nobody but the member end an app. */
export const endApp = () => BackHandler.exitApp();
