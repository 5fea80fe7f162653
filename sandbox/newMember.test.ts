/*
 * Takes a brand-new member through activating the credit score and linking banks, by way of the
 * sandbox's own routes and GraphQL. One visitor serves all the tests, and the special inputs, such
 * as the last digits of a number or a login name, choose the outcome. Waiting is simulated by
 * faking Date.now, since the state of a connection depends on the time at which it is asked for.
 */
import type { Json } from './router';
import { takeVisitor } from './testVisitor';

const visitor = takeVisitor('new@quillhaven.test');

const portals = async () => {
  const { financialPortals } = await visitor.ask<{ financialPortals: { portals: Json[] } }>(
    '{ financialPortals { portals { authState isActiveSync marketplaceInstitution { name } accounts { name } } } }',
  );
  return financialPortals.portals;
};

describe('activating the credit score', () => {
  const introduce = (partialSsn: string) =>
    visitor.call('POST', '/graphql', {
      query: `mutation ($customer: CreditProfileAuthCustomerInput!) {
        initializeCreditProfile(customer: $customer) { status hasThinFile questions { id } }
      }`,
      variables: {
        customer: {
          firstName: 'Nia',
          lastName: 'Berg',
          dateOfBirth: '1992-05-01',
          partialSsn,
          mailingAddress: { addressLine1: '9 Alder Court', city: 'Salem', state: 'OR', zipCode: '97301' },
        },
      },
    });

  // The question id is the same in every call, so the steps differ only by answerId. The inline
  // fragments are needed because the result is either another round of questions or the finished
  // report.
  const answer = async (answerId: string) => {
    const { result } = await visitor.ask<{ result: Json }>(
      `mutation ($answers: [CreditProfileAuthAnswerInput!]!) {
        result: authenticateCreditProfileQuestions(answers: $answers) {
          __typename
          ... on CreditProfileAuthStatusProfile { thinFileReason questions { id } }
          ... on TuCreditReportIdentityProfile { vantageScore3 currentAddress { addressLine1 } }
        }
      }`,
      { answers: [{ questionId: 'any', answerId }] },
    );
    return result;
  };

  test.each([
    ['1111', { require_sms: true }],
    ['2222', { internal_message: 'User has attempted authentication too many times' }],
    ['3333', { blocking_emails: ['sam@quillhaven.test'] }],
  ])('the bureau refuses a number that ends in %s', async (digits, data) => {
    const { body } = await introduce(digits);
    expect(body.errors?.[0]?.extensions).toMatchObject({ response: { body: { error: { data } } } });
  });

  test('the bureau may know too little, or want the whole number', async () => {
    expect((await introduce('4444')).body.data).toMatchObject({ initializeCreditProfile: { hasThinFile: true } });
    // Here null questions with a pending status tell this case apart from a round of questions.
    expect((await introduce('0000')).body.data).toMatchObject({
      initializeCreditProfile: { status: 'PENDING', questions: null },
    });
  });

  test('"None of these" to everything proves nothing', async () => {
    // Starts a fresh round, for the answer below to fail.
    await introduce('5678');
    expect(await answer('street-none')).toMatchObject({ thinFileReason: 'FAIL_VERIFICATION' });
  });

  test('after two rounds of questions the report is there', async () => {
    await introduce('5678');
    // The pattern [{}] asks for exactly one question, whatever it contains.
    expect(await answer('street-1')).toMatchObject({ __typename: 'CreditProfileAuthStatusProfile', questions: [{}] });
    // The address in the report must be the one given in introduce.
    expect(await answer('card-1')).toMatchObject({
      __typename: 'TuCreditReportIdentityProfile',
      vantageScore3: 694,
      currentAddress: { addressLine1: '9 Alder Court' },
    });
    const { body } = await visitor.call('GET', '/identity/api/v1/get_logged_in_identity');
    // Arrays have to match in length, so this also checks that the member has no other role.
    expect(body.data).toMatchObject({ identity: { roles: ['quillhaven/has_activated_transunion'] } });
  });
});

describe('linking a bank', () => {
  const logIn = (login: string) =>
    visitor.call('POST', '/identity/api/v1/providers/login', {
      provider_id: '18202',
      fields: [{ id: 'login', value: login }],
    });

  test('through the first aggregator, whose banks take their time, with a wrong user name and two questions on the way', async () => {
    // The spy alone still passes on the real time; only mockReturnValue freezes it.
    const clock = jest.spyOn(Date, 'now');
    const { data } = (await logIn('wrong')).body;
    const connection = `/identity/api/v1/provider_accounts/${data?.provider_account_id}`;
    const outcome = async () => {
      // Each call moves on from the time set by the one before, so the four outcomes are read
      // about 4, 8, 12 and 16 seconds after the start, without real waiting.
      clock.mockReturnValue(Date.now() + 4000);
      return (await visitor.call('GET', `${connection}/status`)).body.data;
    };
    // The id was posted as a string and comes back as a number.
    expect(data).toMatchObject({ state: 'LOGIN_IN_PROGRESS', provider_id: 18202 });
    const form = await visitor.call('GET', '/identity/api/v1/providers/details?provider_id=18202');
    expect(form.body.data).toMatchObject({ id: 18202 });
    // Has to be asked before the first outcome, while the clock has not jumped and the sync is
    // still running. The list must hold this one connection and no more.
    expect(await portals()).toMatchObject([{ authState: 'INIT', isActiveSync: true }]);
    expect(await outcome()).toMatchObject({ state: 'ERROR', status_code: '402' });

    // The response is ignored and the old connection path stays in use, so signing in again has to
    // revive the failed connection, not add another.
    await logIn('twice');
    // The order matters: the token is asked for first, and the second form appears only after the
    // first has been answered. Empty fields are enough as an answer.
    for (const formType of ['token', 'questionAndAnswer']) {
      expect(await outcome()).toMatchObject({ state: 'MFA_REQUIRED', mfa_form: { formType } });
      await visitor.call('POST', `${connection}/mfa`, { fields: [] });
    }
    expect(await outcome()).toMatchObject({ state: 'ACTIVE' });
    // Gives the real clock back to the next test.
    clock.mockRestore();
  });

  test('through the second aggregator, once each bank; the accounts come when it has been read', async () => {
    const link = () =>
      visitor.call('POST', '/graphql', {
        query: `mutation {
          publishFinancialDataLinkEvent(event: AUTHENTICATION_SUCCESS, sourceInstitutionId: "ins_tidewater") { success }
        }`,
      });
    await link();
    expect((await link()).body.errors?.[0]?.message).toBe('duplicate institutions linked');
    // Looks at the last portal, because earlier connections may come before it. The empty array
    // demands that no account is there yet.
    expect((await portals()).at(-1)).toMatchObject({ isActiveSync: true, accounts: [] });

    // Worked out before the spy is set, from the real time; 16 seconds is enough for the sync to
    // be over.
    const later = Date.now() + 16_000;
    const clock = jest.spyOn(Date, 'now').mockReturnValue(later);
    // The names are made from the bank's name, with the checking account ahead of the card.
    expect((await portals()).at(-1)).toMatchObject({
      isActiveSync: false,
      accounts: [{ name: 'Tidewater Bank Checking' }, { name: 'Tidewater Bank Card' }],
    });
    clock.mockRestore();
  });
});
