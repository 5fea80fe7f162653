/*
 * Walks through the providers screen in one run, so each step starts from the state that the step
 * before left behind: a hit, a failure with retry, no hits, and a cancelled search.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { addFault } from 'sandbox/faults';
import { ScreenConfigs } from '@/navigation/screenConfigs';
import { withProps } from '@/navigation/withProps';
import { takeApp } from '@/testing/takeApp';

jest.mock('shell/navigation/host/motion');

const app = takeApp();

it('finds banks, also after a failure, lets a new member go on without theirs, and asks for no null after a cancel', async () => {
  const onSelectProvider = jest.fn(async () => {});
  const onSkipAccountLinking = jest.fn();
  await app.open(
    withProps(ScreenConfigs.FinancialData.Providers, {
      onSelectProvider,
      onSkipAccountLinking,
      isUsedInOnboarding: true,
    }),
  );

  await app.type('Search', 'maple');
  await app.press(/maple-leaf-trust/);
  expect(onSelectProvider.mock.lastCall).toContainEqual(expect.objectContaining({ externalId: '13377' }));

  // The fault is bounded to four requests, and the Refresh below relies on it being used up by
  // then.
  addFault({ match: 'institutionAutocomplete', status: 400, times: 4 });
  await app.type('Search', 'maple leaf');
  await app.see(/Oops, something went wrong/);
  await app.press('Refresh');
  await app.see('Maple Leaf Trust');

  await app.type('Search', 'no such bank');
  await app.press(/^continue$/i);
  expect(onSkipAccountLinking).toHaveBeenCalled();

  await act(async () => fireEvent(screen.getByLabelText('Search'), 'focus'));
  await app.press('Cancel');
  await app.see('Meridian West Bank');
  // Cancel sets the keyword to null, but the search query still runs, so it has to send '' in its
  // place.
  expect(JSON.stringify(app.sent('institutionAutocomplete'))).not.toContain('"keyword":null');
});
