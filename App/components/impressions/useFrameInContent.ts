import isEqual from 'fast-deep-equal';
import { type RefObject, useContext, useEffect, useState } from 'react';
import type { LayoutRectangle, View } from 'react-native';
import { ScrollDetailsContext } from '../contexts';
import { useLatest } from '../hooks';

/**
 * Where a view lies in the content of the scroll container around it, however deep inside; unknown at first.
 * Call the function whenever the view has been laid out.
 */
export const useFrameInContent = (view: RefObject<View | null>) => {
  const containers = useContext(ScrollDetailsContext);
  const [frame, setFrame] = useState<LayoutRectangle>();

  const measure = () => {
    containers?.contentOrigin?.current?.measureInWindow((originX, originY) => {
      view.current?.measureInWindow((x, y, width, height) => {
        const next = { x: x - originX, y: y - originY, width, height };
        setFrame((last) => (isEqual(next, last) ? last : next));
      });
    });
  };

  // What lies above may have grown: the view then moves without being laid out anew.
  const measureAgain = useLatest(measure);
  // biome-ignore lint/correctness/useExhaustiveDependencies: whenever a container reports
  useEffect(() => measureAgain.current(), [containers]);

  return [frame, measure] as const;
};
