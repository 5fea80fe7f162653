/*
 * Goes through `TextWithInlineTooltip` as a member would: opens it by its text or its icon, closes
 * it in three ways, and draws it without an explanation. `renderInScreen` also gives the list of
 * events that the first test reads. The mock is shared by the tests, so it is cleared before each
 * one to keep the counts apart.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { renderInScreen } from '@/testing/renderInScreen';
import { TextWithInlineTooltip } from './TextWithInlineTooltip';

const trackTooltipOpened = jest.fn();
const press = (name: string) => fireEvent.press(screen.getByRole('button', { name }));

beforeEach(() => trackTooltipOpened.mockClear());

it('explains its text in a dialog, and reports each time that it opens', () => {
  const { events } = renderInScreen(
    <TextWithInlineTooltip
      type="CreditFactorUtilization"
      text="Utilization"
      tooltipTitle="Credit Utilization"
      tooltipText="Keep it below 30%."
      trackTooltipOpened={trackTooltipOpened}
    />,
  );
  expect(screen.queryByText('Keep it below 30%.')).toBeNull();
  // The icon's label includes the title because the title differs from the text.
  expect(screen.getByLabelText('More info: Credit Utilization')).toBeOnTheScreen();

  press('Utilization');
  // Sentence case is on by default, so `Credit Utilization` is shown as `Credit utilization`.
  expect(screen.getByRole('header', { name: 'Credit utilization' })).toBeOnTheScreen();
  expect(screen.getByText('Keep it below 30%.')).toBeOnTheScreen();
  expect(events).toEqual([
    {
      eventType: 'tooltip_impression',
      payload: {
        entity_name: 'qh_modal',
        impression_id: expect.any(String),
        additional_attributes: { tooltip_type: 'credit_factor_utilization' },
      },
    },
  ]);

  press('Close');
  expect(screen.queryByText('Keep it below 30%.')).toBeNull();
  expect(trackTooltipOpened).toHaveBeenCalledTimes(1);

  // The second opening must report again, while closing adds nothing: two openings, two calls, two
  // events.
  press('Utilization');
  fireEvent.press(screen.getByTestId(/Overlay$/, { includeHiddenElements: true }));
  expect(screen.queryByText('Keep it below 30%.')).toBeNull();
  expect(trackTooltipOpened).toHaveBeenCalledTimes(2);
  expect(events).toHaveLength(2);
});

it('leaves a heading a heading, beside the button that explains it', () => {
  renderInScreen(<TextWithInlineTooltip isHeading type="faq" text="Build your score" tooltipText="Where to begin." />);
  expect(screen.getByRole('header', { name: 'Build your score' })).toBeOnTheScreen();
  // For a heading the icon is the button, and without a `tooltipTitle` its label has nothing to
  // add.
  press('More info');
  expect(screen.getByText('Where to begin.')).toBeOnTheScreen();
});

it('closes with the back button of the phone', () => {
  renderInScreen(<TextWithInlineTooltip type="faq" text="Balance" tooltipText="What you owe." />);
  press('Balance');
  // The event climbs from the text to the nearest `onRequestClose`, which React Native calls for
  // Android's back button.
  fireEvent(screen.getByText('What you owe.'), 'requestClose');
  expect(screen.queryByText('What you owe.')).toBeNull();
});

it('is a plain text without an explanation', () => {
  renderInScreen(<TextWithInlineTooltip type="faq" text="Balance" />);
  expect(screen.getByText('Balance')).toBeOnTheScreen();
  expect(screen.queryByRole('button')).toBeNull();
});
