/*
 * Checks how a login form becomes the rows on screen, when it counts as complete and how the
 * address of a login page is shortened.
 */
import type { LoginForm, LoginFormRow } from '../types';
import { formatLoginUrl, isFormComplete, mapLoginForm } from '.';

/**
 * Fields are explicitly not optional, as a form only insists on those where `isOptional` is false.
 */
const row = (id: number, label: string, fieldRowChoice: string, field = {}): LoginFormRow => ({
  id,
  label,
  fieldRowChoice,
  field: [{ id, isOptional: false, ...field }],
});

const form: LoginForm = {
  providerName: 'First Harbor',
  row: [
    row(1, 'User id', '0001'),
    row(2, 'Phone', '0002 Choice'),
    row(3, 'Password', '0002 Choice', { type: 'password' }),
    row(4, 'Whatever', '0003', { image: [-1, -60] }),
  ],
};

it('shows the rows of a form in their order, alternatives as a choice', () => {
  // Rows 2 and 3 share "0002 Choice", so they merge into one choice, which is inserted second,
  // between rows 1 and 4.
  const [userId, choice, captcha] = mapLoginForm(form);
  expect(userId).toMatchObject({ type: 'field-group', label: 'User id', fields: [{ required: true, disabled: true }] });
  expect(choice).toMatchObject({
    id: 3,
    type: 'choice',
    options: [
      { value: 0, label: 'Phone' },
      { value: 1, label: 'Password' },
    ],
    choices: [{ label: 'Phone' }, { label: 'First Harbor Password' }],
  });
  // As unsigned bytes, -1 and -60 are 255 and 196, which Base64 writes as "/8Q=".
  expect(captcha).toMatchObject({
    label: 'Security code',
    fields: [{ type: 'image', imageData: 'data:image/bmp;base64,/8Q=' }],
  });
  expect(mapLoginForm({})).toEqual([]);
});

it('is complete once everything that must be answered is', () => {
  // The 0 under 4 is falsy, so that field counts as unanswered.
  const answers = { 1: 'ada', 2: '555', 3: 'secret', 4: 0 };
  expect(isFormComplete(form, answers)).toBe(false);
  expect(isFormComplete(form, { ...answers, 4: 'xy' })).toBe(true);
});

it.each([
  ['https://bank.example:8443/login/?next=1#top', 'bank.example:8443/login'],
  ['https://bank.example', 'bank.example'],
  ['https://chase.example@evil.example/', 'evil.example'],
  ['bank.example/login', undefined],
  [undefined, undefined],
])('shortens the address %s', (url, short) => {
  expect(formatLoginUrl(url)).toBe(short);
});
