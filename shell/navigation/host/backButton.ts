import { useEffect } from 'react';
import { BackHandler } from 'react-native';
import { pressBack } from '../member';

/** The phone's own back key. Where there is nothing to go back to, it leaves the app. */
export const useBackButton = () => {
  useEffect(() => {
    const subscription = BackHandler.addEventListener('hardwareBackPress', () => pressBack('phone'));
    return () => subscription.remove();
  }, []);
};
