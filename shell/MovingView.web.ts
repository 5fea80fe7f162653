import { View } from 'react-native';

/** The browser itself moves it: the start does without the animations of React Native. */
export const MovingView = View;
