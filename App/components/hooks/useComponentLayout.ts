import { useCallback, useState } from 'react';
import type { LayoutChangeEvent, LayoutRectangle } from 'react-native';

/** The frame of a view, unknown until it has been laid out, and the `onLayout` for that view. */
export const useComponentLayout = (onLaidOut?: () => void) => {
  const [layout, setLayout] = useState<LayoutRectangle>();
  const onLayout = useCallback(
    ({ nativeEvent }: LayoutChangeEvent) => {
      setLayout(nativeEvent.layout);
      onLaidOut?.();
    },
    [onLaidOut],
  );
  return [layout, onLayout] as const;
};
