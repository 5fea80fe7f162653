import { ApolloLink, Observable } from '@apollo/client/core';
import { LateReplyError } from 'auth-tools/core';

/**
 * Who signs out sends nothing any more, and gets no answer: session and cache are the next member's by then. That holds
 * for each attempt, since they may be seconds apart.
 */
export const memberLink = new ApolloLink(
  (operation, forward) =>
    new Observable((observer) => {
      const { hasMemberLeft = () => false } = operation.getContext();
      const end = () => observer.error(new LateReplyError('The session ended before the answer came'));
      if (hasMemberLeft()) return end();
      const attempt = forward(operation).subscribe({
        next: (answer) => (hasMemberLeft() ? end() : observer.next(answer)),
        error: (failure) => (hasMemberLeft() ? end() : observer.error(failure)),
        complete: () => observer.complete(),
      });
      return () => attempt.unsubscribe();
    }),
);
