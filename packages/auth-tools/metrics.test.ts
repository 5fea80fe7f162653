/*
 * Sends three actions through one metrics middleware and checks what the two trackers receive: a
 * failed sign-in, an account that finishes linking, and the removal of that account. The steps
 * build on each other, because each one starts from the identity that the step before left behind.
 */
import type { RootState } from '@/store/state';
import { signin } from './actions';
import { createMetricsMiddleware } from './metrics';
import { identityLinkedTo, linked } from './selectors/testIdentity';

it('reports how requests end and how linked institutions change', () => {
  const forms: unknown[] = [];
  const events: unknown[] = [];
  const dispatch = jest.fn();
  // `getState` reads this variable anew on each call. Reassigning it inside `next` plays the part
  // of a reducer, between the middleware's two snapshots.
  let identity = identityLinkedTo(linked('a', { state: 'LOGIN_IN_PROGRESS', state_set_at: '2024-05-01T10:00:00Z' }));
  const send = createMetricsMiddleware({
    appName: 'site',
    formInputChanged: (properties) => forms.push(properties),
    track: (_, payload) => events.push(payload),
  })({ dispatch, getState: () => ({ identity }) as RootState });

  const meta = { actionName: 'signin', asyncType: 'fail', resp: { resp: { statusCode: 401 } } };
  send((action) => action)(signin.fail({ meta }));
  expect(forms).toMatchObject([{ formName: 'request:signin:fail', status_code: 401, roles: 'No roles' }]);
  // The response carries no error to report, so the value is undefined and the property is left
  // out.
  expect(forms[0]).not.toHaveProperty('error');

  send(() => {
    identity = identityLinkedTo(linked('a', { state: 'ACTIVE', state_set_at: '2024-05-01T10:00:07Z' }));
  })({ type: 'Linked', payload: undefined });
  // From 10:00:00 to 10:00:07.
  expect(forms[1]).toMatchObject({ formName: 'provider-account:state-change', previousStateDuration: 7 });

  send(() => {
    identity = identityLinkedTo();
  })({ type: 'Unlinked', payload: undefined });
  expect(events).toMatchObject([{ enrollment_change_type: 'enroll' }, { enrollment_change_type: 'unenroll' }]);
  // The tracking parameters are stored once, with the first of the three actions.
  expect(dispatch).toHaveBeenCalledTimes(1);
});
