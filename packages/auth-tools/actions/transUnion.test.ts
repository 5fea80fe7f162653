/*
 * Plays through the identity check that leads to a credit report, against a simulated backend. The
 * tests create a customer, answer the questions and look at the replies, the recorded actions and
 * requests, and the flags that a refusal leaves in the Apollo cache.
 */
import { IsTuDuplicateEmailDocument, IsTuRateLimitedDocument } from '@/graphql/generated/operations';
import { createTestRequests } from '@/testing/createTestRequests';
import { createTUCustomer, refreshTUCreditProfile, setTUAuthentication } from './transUnion';

/**
 * Holds no social security number; each test adds a full or a partial one to choose its case.
 */
const customer = {
  first_name: 'Ann',
  last_name: 'Lee',
  date_of_birth: '1990-02-03',
  mailing_address: { address_line_1: '1 Elm St', city: 'Salem', state: 'OR', zip_code: '97301' },
};

const answerOne = [{ question_id: 'street', answer_id: 'street-1' }];

it('leads through the questions to the credit report, and tells the store no number', async () => {
  const { dispatch, actions, operations } = createTestRequests();
  await expect(dispatch(createTUCustomer({ ...customer, full_ssn: '666123456' }, 'trust'))).resolves.toMatchObject({
    status: 'PENDING',
    has_thin_file: false,
    questions: [{ id: 'street' }, { id: 'lender' }],
  });
  // The number has to reach the server, under the name `fullSsn`, for the check after it to mean
  // anything.
  expect(operations[0]?.variables).toMatchObject({ customer: { fullSsn: '666123456' }, trustSessionId: 'trust' });
  expect(actions[1]?.meta).toMatchObject({ isFullSSN: true });
  // Searches the whole record of actions as text, so the number would be found at whatever depth
  // it sat.
  expect(JSON.stringify(actions)).not.toContain('666123456');

  // The first answer brings one more question; the same answer sent again below brings the report.
  await expect(dispatch(setTUAuthentication(answerOne, [], true))).resolves.toMatchObject({
    status: 'PENDING',
    questions: [{ id: 'card' }],
  });
  const report = { vantage_score_3: 694, current_address: { address_line_1: '1 Elm St', zip_code: '97301' } };
  await expect(dispatch(setTUAuthentication(answerOne, [], true))).resolves.toMatchObject(report);
  await expect(dispatch(refreshTUCreditProfile())).resolves.toMatchObject(report);
});

// The partial number picks the refusal. Null stands for a flag that was never written, so the last
// case shows that a demand for SMS sets neither.
it.each([
  ['2222', { internal_message: 'User has attempted authentication too many times' }, { _isTuRateLimited: true }, null],
  [
    '3333',
    { blocking_emails: ['sam@quillhaven.test'] },
    null,
    { _isTuDuplicateEmail: true, _tuDuplicateEmail: 'sam@quillhaven.test' },
  ],
  ['1111', { require_sms: true }, null, null],
])('leaves the reason of a refusal for the screens: %s', async (partial_ssn, reason, isLimited, duplicate) => {
  const { dispatch, apolloClient } = createTestRequests();
  await expect(dispatch(createTUCustomer({ ...customer, partial_ssn }))).rejects.toMatchObject(reason);
  expect(apolloClient.readQuery({ query: IsTuRateLimitedDocument })).toEqual(isLimited);
  expect(apolloClient.readQuery({ query: IsTuDuplicateEmailDocument })).toEqual(duplicate);
});

it("keeps a test member's changed report", async () => {
  const { dispatch, requests } = createTestRequests();
  // Changes one field and keeps the rest, in the way a test member's report is altered before it
  // is stored.
  const better = (report: object) => ({ ...report, vantage_score_3: 800 });
  await dispatch(setTUAuthentication(answerOne, [better], true));
  // An array given to `toMatchObject` must match in length too, so this PUT is the only request
  // recorded.
  expect(requests).toMatchObject([
    { method: 'PUT', url: expect.stringMatching('tu_credit_report_profile$'), json: { vantage_score_3: 800 } },
  ]);
});
