/*
 * Checks that flipping the switch records one analytics event and only then calls the owner.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { renderInScreen } from '@/testing/renderInScreen';
import { SwitchCell } from './SwitchCell';

it('reports the new position, then hands it to its owner', () => {
  const { events } = renderInScreen(
    <SwitchCell label="Hide account" entityName="hide_account" value={false} onChange={() => events.push(OWNER)} />,
  );
  // The `onChange` closure reads this when the switch fires, by which time it is set.
  const OWNER = { eventType: 'owner', payload: {} };
  fireEvent(screen.getByRole('switch', { name: 'Hide account' }), 'valueChange', true);
  // Both callers push to one array, so this comparison covers the order too.
  expect(events).toEqual([
    {
      eventType: 'toggle_interacted',
      payload: {
        entity_name: 'hide_account',
        impression_id: 'impression-of-the-screen',
        action: 'toggle',
        interaction_type: 'press',
        additional_attributes: { toggle_position: true },
      },
    },
    OWNER,
  ]);
});
