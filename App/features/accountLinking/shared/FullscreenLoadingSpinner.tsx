import type { ComponentProps } from 'react';
import { View } from 'react-native';
import { LoadingSpinner } from '@/components/states/LoadingSpinner';
import { ApplicationStyles } from '@/theme';

export function FullscreenLoadingSpinner(props: ComponentProps<typeof LoadingSpinner>) {
  return (
    <View style={ApplicationStyles.screen.mainContainer}>
      <LoadingSpinner {...props} />
    </View>
  );
}
