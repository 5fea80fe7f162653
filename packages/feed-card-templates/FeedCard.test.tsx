/*
 * Renders cards through FeedCard and checks what they draw and what they pass to handleCardAction.
 * One helper draws a card of a given type and hands back the mock handler; another presses a
 * button by its accessible name. The cases run from the set of known types and cards without
 * fields to taps, forms, statuses and the fields for analytics.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { ActivityIndicator } from 'react-native';
import { FeedCard, SupportedTemplateTypes, trackingUtils } from '.';
import { SUPPORTED_TEMPLATE_TYPES } from './constants';

const action = { type: 'NAVIGATION', target: 'ACCOUNTS' } as const;
const button = { primary_cta: 'Go', primary_action: action };

/**
 * Returns the mock so that a test can look at its calls after the presses. Without `fields` the
 * template carries undefined, which FeedCard turns into an empty record.
 */
const draw = (type: string, fields?: Record<string, unknown>) => {
  const handleCardAction = jest.fn();
  render(<FeedCard template={{ template_type: type, template_fields: fields }} handleCardAction={handleCardAction} />);
  return handleCardAction;
};
/**
 * getByRole throws unless exactly one element matches, so the touchable around a whole card, which
 * has no role, doesn't get in the way.
 */
const press = (name: string | RegExp) => fireEvent.press(screen.getByRole('button', { name }));

it('has a template for every type that the app asks for, and asks for every type that has one', () => {
  // The card that sets up a goal is the only one that the feed doesn't bring.
  const asked = [...SUPPORTED_TEMPLATE_TYPES, 'GOAL_SETUP_TEMPLATE'];
  // Both sides are sorted, so the order is free, but a type missing from either side fails.
  expect([...SupportedTemplateTypes].sort()).toEqual(asked.sort());
});

it.each([...SupportedTemplateTypes])('draws %s without any fields, and without holes', (type) => {
  draw(type);
  expect(screen.queryByText(/undefined|NaN|null/)).toBeNull();
});

// 'basic_template' differs from a known type only in case, and 'constructor' is a name that plain
// objects inherit, so a lookup by bare property could find something for it.
it.each(['BANK_BALANCE_TEMPLATE', 'basic_template', 'constructor'])('draws nothing for %s', (type) => {
  draw(type, { title: 'Hello' });
  expect(screen.toJSON()).toBeNull();
});

it.each([
  'ANNOUNCEMENT',
  'BASIC',
  'CAROUSEL',
  'CREDIT_SCORE_GAUGE',
  'FORM_INPUT',
  'LIST',
  'PRODUCT_UNLOCK',
  'SUCCESS_STATE',
])('reports a tap on a %s card only when it has an action', (type) => {
  const withoutAction = draw(`${type}_TEMPLATE`, { primary_cta: 'Go', primary_action: null });
  press('Go');
  expect(withoutAction).not.toHaveBeenCalled();

  // The newest render is what `screen` looks at, so the next press lands on this card and not on
  // the one before.
  const withAction = draw(`${type}_TEMPLATE`, button);
  press('Go');
  // Comparing the whole list of calls also proves that one tap is reported once, not by the button
  // and again by the card around it.
  expect(withAction.mock.calls).toEqual([[expect.objectContaining({ action })]]);
});

it('waits no longer for a picture that failed', () => {
  draw('BASIC_TEMPLATE', { image: { url: 'https://pictures.test/budget', alt: 'A budget' } });
  // The spinner is hidden from accessibility and has no text, so it is looked up by component
  // type.
  expect(screen.UNSAFE_queryByType(ActivityIndicator)).not.toBeNull();
  // React Native fires loadEnd after a failure as well as after a success.
  fireEvent(screen.getByLabelText('A budget'), 'loadEnd');
  expect(screen.UNSAFE_queryByType(ActivityIndicator)).toBeNull();
});

it('gives an alert without an action the default one, and no payload', () => {
  const reported = draw('ALERT_TEMPLATE', { body: 'Heads up', primary_action_payload: { id: 1 } });
  press('Heads up');
  expect(reported).toHaveBeenCalledWith({ action: { type: 'NAVIGATION', target: 'UNKNOWN' } });
});

it('sends what a form holds, and keeps the last good entry after a refused one', () => {
  const reported = draw('FORM_INPUT_TEMPLATE', {
    ...button,
    form_input_fields: [
      { type: 'CURRENCY', key: 'amount', placeholder: 'Amount' },
      { type: 'PERCENTAGE', key: 'rate', placeholder: 'Rate' },
      { type: 'PICKER', key: 'period', placeholder: 'Period', picker_options: [{ key: 'Yearly', value: 'y' }] },
      { type: 'ADDRESS', key: 'address' },
    ],
  });
  // '1234' is kept as 1234 and shown as $1,234; '$' holds no number and is refused, so the amount
  // stays.
  for (const text of ['1234', '$']) fireEvent.changeText(screen.getByLabelText('Amount'), text);
  for (const text of ['0', '0..']) fireEvent.changeText(screen.getByLabelText('Rate'), text);
  press('Period');
  fireEvent.press(screen.getByRole('radio', { name: 'Yearly' }));
  // Typing and choosing report nothing; the values go out together when the button is pressed.
  expect(reported).not.toHaveBeenCalled();
  expect(screen.getByDisplayValue('$1,234')).toBeTruthy();
  expect(screen.getByDisplayValue('0%')).toBeTruthy();

  press('Go');
  // The amount goes out as a number but the rate as text, and the untouched address is sent as
  // null instead of being left out.
  expect(reported).toHaveBeenCalledWith({
    action,
    payload: { feedCardFormData: { amount: 1234, rate: '0', period: 'y', address: null } },
  });
});

// The last column is how many reports a tap on the button brings: only the successful negotiation
// passes its action on.
it.each([
  ['requires_information', 'Negotiating, needs attention', 0],
  ['failed', 'Done, complete', 0],
  ['success', 'Done, complete', 1],
])('shows a negotiation that is "%s"', (status, step, reports) => {
  const reported = draw('BILLSHARK_STATUS_TEMPLATE', { ...button, bill: { status } });
  expect(screen.getByLabelText(step)).toBeTruthy();
  press('See details');
  expect(reported).toHaveBeenCalledTimes(reports);
});

it("sends a goal's answer as a number", () => {
  const reported = draw('GOAL_SETUP_TEMPLATE', {
    goal_type: 'savings_goal',
    goal_subtype: 'EMERGENCY_FUND',
    goal_id: '7',
  });
  fireEvent.changeText(screen.getByLabelText('How much do you want to save?'), '$1,500');
  press('Continue');
  // toMatchObject ignores the other payload fields that the card sends, such as goalType.
  expect(reported.mock.calls[0][0]).toMatchObject({
    action: { target: 'GOAL_SETUP' },
    payload: { goalId: '7', formData: { target_value: 1500 } },
  });
});

it('describes an action for analytics', () => {
  const fields = trackingUtils.getFeedElementActionTrackingFields({
    feedItem: { slug: 'complete', card_template: { render_id: 'PROFILE_COMPLETION_LIST_TEMPLATE' } },
    action: { ...action, mobile_target: '' },
    payload: { profileType: 'DEBT' },
  });
  expect(fields).toMatchObject({
    elementInteractionHeader: { elementName: 'complete', interactionType: 'CLICK' },
    additionalData: '{"profileType":"DEBT"}',
    actionTarget: 'ACCOUNTS',
  });
});
