import { REQUEST_TIMEOUT_MS } from '@/constants/requests';

/** The client asks again and again. Nobody waits that long for a button. */
export const forOneAttempt = <Answer>(answer: Promise<Answer>) => {
  let timer: ReturnType<typeof setTimeout> | undefined;
  const patience = new Promise<never>((_resolve, reject) => {
    timer = setTimeout(() => reject(new Error('Nobody answered in time')), REQUEST_TIMEOUT_MS);
  });
  return Promise.race([answer, patience]).finally(() => clearTimeout(timer));
};
