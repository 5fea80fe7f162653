/*
 * Puts the shared loading spinner in a screen-sized container and hands all its props straight
 * through to it.
 */
import type { ComponentProps } from 'react';
import { UncoveredView } from '@/components/layout/UncoveredView';
import { LoadingSpinner } from '@/components/states/LoadingSpinner';
import { ApplicationStyles } from '@/theme';

export function FullscreenLoadingSpinner(props: ComponentProps<typeof LoadingSpinner>) {
  return (
    <UncoveredView style={ApplicationStyles.screen.mainContainer}>
      <LoadingSpinner {...props} />
    </UncoveredView>
  );
}
