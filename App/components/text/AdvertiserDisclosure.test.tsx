/*
 * Checks which analytics events the disclosure sends and in what order, and for which kind of
 * offers the extra warning appears.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { renderInScreen } from '@/testing/renderInScreen';
import { AdvertiserDisclosureWithImpression } from './AdvertiserDisclosure';

/**
 * Finds by role and name, so it serves the opener as well as the close button.
 */
const press = (name: string) => fireEvent.press(screen.getByRole('button', { name }));

it('reports the disclosure itself, the press on it, and the dialog', () => {
  const { events } = renderInScreen(
    <AdvertiserDisclosureWithImpression analyticsImpressionPayload={{ section_position: 2 }} />,
  );
  // Read before the press, when the first event is already there, to check later that the click
  // carries the id of the same impression.
  const { impression_id } = events[0].payload;
  press('Advertiser disclosure');
  expect(screen.getByText(/You're our first priority/)).toBeOnTheScreen();
  press('Close');
  // Compares the whole list, so an extra event, such as one for closing, would fail the test.
  expect(events).toEqual([
    {
      eventType: 'element_impression',
      payload: { entity_name: 'advertiser_disclosure', impression_id: expect.any(String), section_position: 2 },
    },
    {
      eventType: 'element_interacted',
      payload: {
        entity_name: 'advertiser_disclosure_click',
        action: 'select',
        interaction_type: 'press',
        impression_id,
      },
    },
    {
      eventType: 'tooltip_impression',
      payload: {
        entity_name: 'advertiser_disclosure',
        impression_id: expect.any(String),
        additional_attributes: { tooltip_type: 'advertiser_disclosure' },
      },
    },
  ]);
});

// The query returns an empty list when nothing matches, so a count of 0 can be checked without an
// error.
it.each([
  [undefined, 0],
  ['credit_cards', 0],
  ['investing', 1],
])('for offers of the kind %s it has %i warnings about advice', (type, count) => {
  renderInScreen(<AdvertiserDisclosureWithImpression type={type} />);
  press('Advertiser disclosure');
  expect(screen.queryAllByText(/don’t give investment advice/)).toHaveLength(count);
});
