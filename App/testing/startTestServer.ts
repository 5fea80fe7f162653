import { answerGraphQL } from 'sandbox/graphql/answer';
import { findMember } from 'sandbox/members/directory';
import { provideStore } from '@/boot/getStore';
import { createTestStore } from './createTestStore';

/** One request as the server gets it. */
interface SentRequest {
  operationName: string;
  query: string;
  variables: Record<string, unknown>;
  headers: Record<string, string>;
}

type Answer = (request: SentRequest) => unknown;

/**
 * Puts the sandbox in the network's place, signed in as this member. What `answerWith` gives goes before it: a record is
 * sent as the answer, a response as it is; an error breaks the connection, undefined leaves the request to the sandbox.
 */
export const startTestServer = (email = 'sam@quillhaven.test') => {
  const requests: SentRequest[] = [];
  let answer: Answer = () => undefined;
  const fetchFromSandbox = async (_url: unknown, { body, headers, signal }: RequestInit = {}) => {
    const request: SentRequest = { ...JSON.parse(String(body)), headers };
    requests.push(request);
    const given = await Promise.race([
      answer(request),
      new Promise((_, reject) => signal?.addEventListener('abort', () => reject(signal.reason))),
    ]);
    if (given instanceof Error) throw given;
    if (given instanceof Response) return given;
    const asked = { body: request, member: findMember(email) };
    return new Response(JSON.stringify(given ?? (await answerGraphQL(asked as never)).body));
  };
  globalThis.fetch = fetchFromSandbox as typeof fetch;
  provideStore(() => createTestStore({ identity: { current: { id: 'member-1' } } }));

  return {
    requests,
    /** The names of the operations sent so far; the list begins anew. */
    takeNames: () => requests.splice(0).map(({ operationName }) => operationName),
    answerWith: (next: Answer) => {
      answer = next;
    },
  };
};
