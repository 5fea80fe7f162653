/*
 * Checks that `mayLoad` matches the whole address against the list before it consults the screen.
 */
import { mayLoad } from './mayLoad';

it.each([
  ['https://bank.example/login', true],
  ['http://localhost:8081/sandbox', true],
  ['http://localhost:8081.elsewhere.example/', false],
  ['javascript://https://', false],
])('for %s answers %s, and asks the screen only if its list admits it', (url, isAdmitted) => {
  // Agrees to everything, so a false can come only from the list.
  const onShouldStartLoadWithRequest = jest.fn(() => true);
  // The slash after 8081 keeps out `8081.elsewhere.example`.
  const originWhitelist = ['https://*', 'http://localhost:8081/*'];
  expect(mayLoad(url, { originWhitelist, onShouldStartLoadWithRequest })).toBe(isAdmitted);
  expect(onShouldStartLoadWithRequest).toHaveBeenCalledTimes(Number(isAdmitted));
});
