/*
 * Turns the switch for one field into a write to that field's Apollo cache entry. The row keeps no
 * state of its own: the switch shows the value from its item, so it moves once the parent has read
 * the cache again.
 */
import { SwitchCell } from '@/components/cells/SwitchCell';
import { cache } from '@/graphql/cache';
import type { SIMULATION_ROWS } from './simulatedFields';

interface Props {
  item: (typeof SIMULATION_ROWS)[number] & { isSimulatedError: boolean };
}

/** One field that can be made to fail, from the next request on. */
export function ErrorSimulationRow({ item: { key, operationFieldName, isSimulatedError, ...texts } }: Props) {
  const simulateError = (isOn: boolean) => {
    // Only an entry that is already cached gets changed, so the list of simulated errors has to be
    // written before a switch can work.
    cache.modify({
      id: cache.identify({ __typename: 'SimulatedOperationFieldError', name: operationFieldName }),
      fields: { isSimulatedError: () => isOn },
    });
  };
  return <SwitchCell automationNodeName={key} {...texts} value={isSimulatedError} onChange={simulateError} />;
}
