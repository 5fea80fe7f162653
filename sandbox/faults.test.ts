/*
 * Checks the failures that can be switched on, by sending requests as a visitor. A fault is posted
 * first, and the requests after it show which of them it hits, how often, and whether the work was
 * still done. The order of the requests matters, because each hit uses the fault up by one.
 */
import { takeVisitor } from './testVisitor';

const visitor = takeVisitor('sam+faults@quillhaven.test');

/**
 * The query is the same for any name, so a different status can only come from the operation's
 * name.
 */
const ask = (operationName: string) =>
  visitor.call('POST', '/graphql', {
    query: `query ${operationName} { financialPortals { portals { id } } }`,
    operationName,
  });
const addFault = (fault: object) => visitor.call('POST', '/faults', fault);

test('a fault hits the next request of its operation, and only that', async () => {
  await addFault({ match: 'GetFinancialPortals', status: 503 });
  // Doesn't match, so it mustn't use up the fault; the next request takes its single hit, and the
  // one after is answered normally.
  expect((await ask('Other')).status).toBe(200);
  expect((await ask('GetFinancialPortals')).status).toBe(503);
  expect((await ask('GetFinancialPortals')).status).toBe(200);
});

test('a fault of a change hits whatever changes the member, by either service, after the work', async () => {
  const rename = (first_name: string) =>
    visitor.call('PUT', '/identity/api/v1/identities/me/profiles/global_profile', { first_name });
  const addAccount = () =>
    visitor.call('POST', '/graphql', {
      query: 'mutation { createManualTransactionAccount { financialAccount { id } } }',
    });
  await addFault({ changeOf: 'sam+faults@quillhaven.test', times: 2, status: 504 });
  // A mere read leaves the member as it was, so both hits remain for the two changes that follow.
  expect((await ask('Other')).body.errors).toBeUndefined();
  expect((await rename('Ann')).status).toBe(504);
  // GraphQL reports the failure inside the body, with the status in the extensions of the error,
  // where the REST call above has it as its own status.
  expect((await addAccount()).body).toMatchObject({
    data: { createManualTransactionAccount: null },
    errors: [{ extensions: { code: 'INTERNAL_SERVER_ERROR', response: { status: 504 } } }],
  });
  expect((await rename('Ann')).body.data).toMatchObject({ first_name: 'Ann' });

  await addFault({ changeOf: 'sam+faults@quillhaven.test', disconnect: true });
  // With no times given the fault hits once: this call loses its connection, and the same call
  // then gets through.
  await expect(rename('Bea')).rejects.toThrow();
  expect((await rename('Bea')).status).toBe(200);
});

test.each([
  [{ mach: '/login' }, 'A fault has no "mach"'],
  [{ match: '/logn' }, 'No path and no operation has "/logn" in it'],
  [{ match: 'GetMemberHomeDta' }, 'No path and no operation'],
  [{ match: '/login', times: '2' }, '"times" is a number'],
  [{ changeOf: 'sma@quillhaven.test' }, 'Nobody has the address'],
  [{ status: 500 }, 'needs "match" or "changeOf"'],
  [{ match: 'GetMarketplaceScreenData', field: 'bestOfMonthPersonalLoan' }, 'has a root field'],
  [{ match: '/profiles/global_profile' }, undefined],
  [{ match: 'GetMarketplaceScreenData', field: 'bestOfMonthPersonalLoans' }, undefined],
  [{ match: 'GetMemberHomeData', field: 'cashFlowBreakdown' }, undefined],
])('a fault that could never hit is refused: %j', async (fault, problem) => {
  // Status and message are compared as a pair, so a failing row shows both. A row with undefined
  // as its problem is a fault that must be accepted; for the others a part of the message is
  // enough.
  const { status, body } = await addFault(fault);
  expect([status, body.error?.data.internal_message]).toEqual(
    problem ? [422, expect.stringContaining(problem)] : [200, undefined],
  );
});
