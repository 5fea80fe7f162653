import { useRef, useState } from 'react';
import { createNamedLogger } from '@/boot/logging';
import { useMount } from '@/components/hooks';
import { LoadableScreen } from '@/components/LoadableScreen';
import type { LoadFunction } from '@/fsm/base';

const logger = createNamedLogger('FetchingScreen');

interface Props {
  /** Takes a function by which a flow hands over what to load, as often as it likes: the last one counts. */
  initializeLoadFn?: (setLoad: (load: LoadFunction) => void) => void;
}

/** Shown while a flow loads what its next screen needs. The flow leaves it when the load has succeeded. */
export function FetchingScreen({ initializeLoadFn }: Props) {
  // A link may open the screen by itself: then nothing will come.
  const [isLoading, setLoading] = useState(!!initializeLoadFn);
  const load = useRef<LoadFunction>(undefined);
  const runs = useRef(0);

  const reload = async () => {
    runs.current += 1;
    const run = runs.current;
    setLoading(true);
    try {
      await load.current?.();
    } catch (error) {
      // Another one runs by now.
      if (run !== runs.current) return;
      logger.warn('the flow could not load its next screen', error);
      setLoading(false);
    }
  };

  useMount(() =>
    initializeLoadFn?.((newLoad) => {
      load.current = newLoad;
      reload();
    }),
  );

  return (
    <LoadableScreen
      isLoading={isLoading}
      shouldRenderContent={false}
      refreshOnMount={false}
      handleRefresh={initializeLoadFn && reload}
    />
  );
}
