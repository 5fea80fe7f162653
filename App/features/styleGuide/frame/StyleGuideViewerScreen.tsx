import type { ComponentType } from 'react';
import { Provider } from 'react-redux';
import { VisibilityScrollView } from '@/components/scrolling/VisibilityScrollView';
import { ApplicationStyles } from '@/theme';
import { mockStore } from './mockStore';

/** One example, over a store that does nothing. */
export const StyleGuideViewerScreen = ({ example: Example }: { example: ComponentType }) => (
  <Provider store={mockStore}>
    <VisibilityScrollView contentContainerStyle={ApplicationStyles.flexGrow1} keyboardShouldPersistTaps="handled">
      <Example />
    </VisibilityScrollView>
  </Provider>
);
