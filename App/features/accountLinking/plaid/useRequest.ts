import { useState } from 'react';
import { createNamedLogger } from '@/boot/logging';
import { useMount } from '@/components/hooks';

const logger = createNamedLogger('PlaidLink');

/** Asks once, when the component first shows. Unlike a watched query the answer stays, whatever the cache learns later. */
export const useRequest = <Answer>(request: () => Promise<Answer>) => {
  const [answer, setAnswer] = useState<Answer>();
  const [hasFailed, setFailed] = useState(false);
  const send = async () => {
    setFailed(false);
    try {
      setAnswer(await request());
    } catch (error) {
      logger.warn('the page of Plaid cannot be opened', error);
      setFailed(true);
    }
  };
  useMount(send);
  return { answer, hasFailed, retry: send };
};
