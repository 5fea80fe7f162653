import { REQUEST_TIMEOUT_MS } from '@/constants/requests';

/** Fails when there is no answer by then. */
export const inTime = <Answer>(
  answer: Promise<Answer>,
  patience: number,
  failure = new Error('Nobody answered in time'),
) => {
  let timer: ReturnType<typeof setTimeout> | undefined;
  const end = new Promise<never>((_resolve, reject) => {
    timer = setTimeout(() => reject(failure), patience);
  });
  return Promise.race([answer, end]).finally(() => clearTimeout(timer));
};

/** The client asks again and again. Nobody waits that long for a button. */
export const forOneAttempt = <Answer>(answer: Promise<Answer>) => inTime(answer, REQUEST_TIMEOUT_MS);
