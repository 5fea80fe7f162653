import { Touchable, type TouchableProps } from './Touchable';

/** A press on it doesn't show. */
export const NoFeedbackTouchable = (props: Omit<TouchableProps, 'activeOpacity' | 'enableAndroidEffect'>) => (
  <Touchable {...props} activeOpacity={1} />
);
