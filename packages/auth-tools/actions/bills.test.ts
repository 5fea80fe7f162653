/*
 * Checks the bill requests against fake services, looking at what is sent as much as at what comes
 * back. `createTestRequests` supplies a dispatch and a list that collects the requests; a test can
 * give it replies or a prepared identity state.
 */
import { createTestRequests } from '@/testing/createTestRequests';
import { changeBillCategory, createBills, deleteBill, setBillPaidDate } from './bills';

/**
 * The amount lies half a cent between two whole cents, so it shows the rounding: 49.995 dollars
 * has to be sent as 5000.
 */
const rent = { id: 'b1', name: 'Rent', amount: 49.995, category: 'HOUSING', paid_date: null };
const identity = { myBills: { myBills: [rent] } };

it('sends amounts in whole cents', async () => {
  const { dispatch, requests } = createTestRequests({ rest: () => ({ body: { data: [] } }) });
  await dispatch(createBills({ bills: [rent, { name: 'Free', amount: 0 }] }));
  expect(requests[0]?.json).toMatchObject({
    bills: [
      { name: 'Rent', amount: 5000 },
      { name: 'Free', amount: 0 },
    ],
  });
});

// The first save fails with a 503, yet the list of bills then contains b1. The second try has
// another id and form but otherwise the same bill.
it('takes a bill that another form describes anew for the one that was saved without an answer', async () => {
  let isDown = true;
  const { dispatch, requests } = createTestRequests({
    rest: ({ url }) => {
      if (isDown) return { statusCode: 503 };
      return { body: url.includes('/facts') ? { facts: { my_bills: [rent] } } : { data: { item: rent } } };
    },
  });
  await expect(dispatch(createBills({ bills: [rent], form: 'one' }))).rejects.toBeTruthy();
  isDown = false;
  // Forgets the failed try, so the count below covers the second dispatch alone.
  requests.length = 0;
  await dispatch(createBills({ bills: [{ ...rent, id: 'b2' }], form: 'two' }));
  // The one request is the question for the member's bills; a second would mean that the bill was
  // created or updated again.
  expect(requests).toHaveLength(1);
});

// The stored bill stays as it was between the two calls, so the second request carries the null
// `paid_date` again.
it('changes one field of a stored bill and sends it whole', async () => {
  const { dispatch, requests } = createTestRequests({ identity });
  await dispatch(setBillPaidDate({ billId: 'b1', newPaidDate: '2024-02-01' }));
  await dispatch(changeBillCategory({ billId: 'b1', newCategory: 'OTHER', newSubcategory: 'LOAN' }));
  expect(requests).toMatchObject([
    {
      method: 'PUT',
      url: 'https://bills.test/v1/bills/b1',
      json: { bill: { ...rent, amount: 5000, paid_date: '2024-02-01' } },
    },
    { json: { bill: { ...rent, amount: 5000, category: 'OTHER', subcategory: 'LOAN' } } },
  ]);
});

it('has deleted a bill that the service no longer knows', async () => {
  const { dispatch } = createTestRequests({
    rest: () => ({ statusCode: 404, body: { error: { type: 'NotFoundError' } } }),
  });
  await expect(dispatch(deleteBill({ billId: 'b1' }))).resolves.toBeUndefined();
});

it("sends nothing for a bill that the store doesn't have", async () => {
  const { dispatch, requests } = createTestRequests({ identity });
  await expect(dispatch(setBillPaidDate({ billId: 'b2', newPaidDate: null }))).rejects.toThrow('no such bill');
  // The lookup fails before the client is called.
  expect(requests).toEqual([]);
});
