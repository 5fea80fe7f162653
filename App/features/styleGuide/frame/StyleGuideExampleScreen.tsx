import { memo, type ReactNode } from 'react';
import { View } from 'react-native';
import { ApplicationStyles } from '@/theme';

interface Props {
  renderComponent: () => ReactNode;
}

/** For examples that need a screen of their own, with the app's real store. */
export const StyleGuideExampleScreen = memo(function StyleGuideExampleScreen({ renderComponent }: Props) {
  return <View style={ApplicationStyles.standardScreen}>{renderComponent()}</View>;
});
