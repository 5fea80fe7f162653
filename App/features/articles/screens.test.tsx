/*
 * Drives the search screen through the whole app: types into the field, answers requests with
 * faults where a case needs them, and checks what the member sees. The cases cover late replies,
 * suggestions and recent searches, odd words, failures and incomplete articles.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { addFault } from 'sandbox/faults';
import { getStore } from '@/boot/getStore';
import { ScreenConfigs } from '@/navigation/screenConfigs';
import { takeApp } from '@/testing/takeApp';

jest.mock('shell/navigation/host/motion');

const app = takeApp();
const { ContentSearchScreen } = ScreenConfigs.Content;
const FIELD = 'Show me articles about...';
const NOTHING_FOUND = /couldn't find any articles/;
const ON_CARDS = 'What happens when you close a card';
const ON_TAXES = 'Deductions that people forget every year';

/**
 * Focus comes first because it copies the last submitted query into the field, which the new text
 * then replaces. The async act lets promises that the submission starts settle before the test
 * goes on.
 */
const search = async (text: string) => {
  const field = await app.find(FIELD);
  fireEvent(field, 'focus');
  fireEvent.changeText(field, text);
  await act(async () => void fireEvent(field, 'submitEditing'));
};
const requestsTo = (path: string) => app.requests.filter(({ name }) => name?.startsWith(path)).map(({ name }) => name);

it('shows what was searched last, whichever reply comes last', async () => {
  await app.open(ContentSearchScreen);
  addFault({ match: '/search/v2/content', delayMs: 300 });
  await search('card');
  await search('deductions');
  await app.see(ON_TAXES);
  // The late reply must be in the store before the next check, which would otherwise pass simply
  // because the reply hadn't arrived.
  await waitFor(() => expect(getStore().getState().articles.articleSearchResultsByQuery.card).toBeDefined());
  expect(screen.queryByText(ON_CARDS)).toBeNull();
});

it('suggests words once the member pauses, and later the searches that found something', async () => {
  await app.open(ContentSearchScreen);
  const field = await app.find(FIELD);
  fireEvent(field, 'focus');
  // Three changes without a pause count as one, so only the last text is requested.
  for (const text of ['m', 'mi', 'mil']) fireEvent.changeText(field, text);
  await app.press('miles');
  await app.see('How to choose between cash back and miles');
  expect(requestsTo('suggest')).toEqual([expect.stringContaining('query=mil')]);

  await search('zzz');
  await app.see(NOTHING_FOUND);
  fireEvent(field, 'focus');
  // Focus brings "zzz" back into the field. Recent searches are offered only for an empty text.
  fireEvent.changeText(field, '');
  await app.see('Recent Searches');
  expect(screen.getByText('miles')).toBeVisible();
  expect(screen.queryByText('zzz')).toBeNull();
});

it('survives words that every record knows, and searches that fail', async () => {
  await app.open(ContentSearchScreen);
  // Plain objects inherit a "constructor", so a lookup by query that ignores ownership would find
  // a function instead of nothing.
  await search('constructor');
  await app.see(NOTHING_FOUND);

  addFault({ match: '/search/v2/content', status: 500 });
  await search('roof');
  await app.see(/^Ruh roh/);
  await app.press('Refresh');
  await app.see('What a new roof does to the value of your home');
  await app.press('Reset');
  await app.see('Five habits of people with excellent credit');
  expect(screen.queryByText('Results')).toBeNull();
});

it('says nothing of an author or a date that it does not know', async () => {
  await app.open(ContentSearchScreen);
  // Neither page has an author. One has no date, the other a date that can't be parsed.
  const page = { link: 'https://quillhaven.test/fees' };
  const pages = [
    { ...page, id: 'post_7', title_sanitized: 'Fees &amp; rates' },
    { ...page, id: 'post_8', title_sanitized: 'Rates, in time', published_at: 'soon' },
  ];
  addFault({ match: '/search/v2/content', status: 200, body: { data: { qh_pages: pages }, meta: { query: 'fees' } } });
  await search('fees');
  await app.see('Fees & rates');
  await app.see('Rates, in time');
  // Matches a text that begins with "By", contains "Invalid" or ends in a year, such as ", 2024".
  expect(screen.queryByText(/^By|Invalid|, 20\d\d$/)).toBeNull();
});
