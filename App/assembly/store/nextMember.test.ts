/*
 * Checks that one member's data doesn't outlive their stay on the phone. Another member signs in
 * first, and the texts then held are noted as known. Sam signs in next and fills the store, the
 * caches and the disk; what is new since then counts as Sam's. After Sam has left in one of two
 * ways and the first member is back, none of those texts may be found.
 */
import * as authTools from 'auth-tools/actions';
import { addMonths, toDay } from 'auth-tools/days';
import * as actions from '@/store/actions';
import { takePhone } from '@/testing/takePhone';

const phone = takePhone();

const SAM = 'sam@quillhaven.test';
const NEXT = 'thinfile@quillhaven.test';

/** The texts that the phone holds, in memory and on its disk. Where the app stands is no member's secret. */
const listTexts = () => {
  const { navigation: _, ...state } = phone.state;
  // Stored values may be JSON within JSON, whose quotes come out escaped. Without the backslashes
  // the pattern below finds the texts inside them too.
  const everything = JSON.stringify([state, phone.app.getApolloClient().cache.extract(), phone.disk])
    .replaceAll('\\', '')
    // Belongs to the phone.
    .replace(/"csrf_token"[^}]*/g, '');
  // Takes quoted texts of six or more characters that no colon follows, which leaves out field
  // names. "Samantha" counts, "Sam" is too short to tell anything.
  return new Set(everything.match(/"[^"]{6,}"(?!:)/g));
};

const lookAround = async () => {
  const { dispatch } = phone;
  dispatch(authTools.getNextTransactionsPage());
  dispatch(authTools.addTempData({ basicInfo: { first_name: 'Samantha' } }));
  dispatch(actions.updatePinCode('482913'));
  await Promise.all([
    dispatch(authTools.readYodleeProfile()),
    dispatch(authTools.searchProviders({ query: 'First Harbor' })),
    dispatch(authTools.fetchMyBills()),
    dispatch(authTools.fetchSuggestedBills()),
    dispatch(authTools.getYodleeTopTakeaways()),
    dispatch(authTools.getTopMerchants({ startDate: addMonths(toDay(), -1), endDate: toDay() })),
    dispatch(authTools.sendSmsVerification('5035550147')),
    dispatch(actions.fetchLegacyCreditScoreData(dispatch)),
    dispatch(actions.fetchArticleSearchResults({ query: 'mortgage for two', pageSize: 5 })),
    dispatch(actions.fetchNetWorthScreenData(dispatch)),
  ]);
  await phone.rest();
};

it.each([
  ['signs out', () => phone.dispatch(authTools.signout())],
  [
    "lets the session run out and doesn't come back",
    () => {
      phone.expire();
      phone.dispatch(authTools.requestIdentity());
    },
  ],
])('keeps nothing for the next member when one %s', async (_, leave) => {
  phone.launch();
  await phone.signIn(NEXT);
  await phone.rest();
  const known = listTexts();
  phone.dispatch(authTools.signout());

  await phone.signIn(SAM);
  await lookAround();
  const ofSam = [...listTexts()].filter((one) => !known.has(one));
  // Guards the last check, which would pass with nothing to look for if Sam's data had never been
  // loaded.
  expect(ofSam.length).toBeGreaterThan(500);

  leave();
  await phone.signIn(NEXT);
  // Events wait a while for others to go with.
  await require('@/analytics').analytics.flush();
  await phone.rest();
  const left = listTexts();
  expect(ofSam.filter((one) => left.has(one))).toEqual([]);
});
