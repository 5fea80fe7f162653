import type { ActionPropType, ActionReport, UniversalPropTypes } from './records';

/** The press handler that reports an action. Without an action there is none, and what takes it is inert. */
export const reportOnPress = (
  handleCardAction: UniversalPropTypes['handleCardAction'],
  action: ActionPropType | null | undefined,
  payload?: ActionReport['payload'] | null,
) => (action ? () => handleCardAction(payload ? { action, payload } : { action }) : undefined);
