/*
 * Tries `sendOnce` against a small server in memory, whose list of cars shows what was really
 * done. `save` sends a car and says how many of the next answers get lost, `show` puts the cars
 * into the client's cache, and `leave` clears the store as a sign-out would. The cases then
 * compare the list with what the member meant.
 */
import { ApolloClient, ApolloLink, InMemoryCache } from '@apollo/client';
import { provideStore } from '@/boot/getStore';
import { provideSession } from '@/sdk/session';
import { LateReplyError } from './outcomeOf';
import { sendOnce } from './sendOnce';

interface Car {
  __typename: 'Car';
  id: string;
  name: string;
}

/** A member who adds cars. The server does all that it is asked for, but its next answers may get lost. */
const newMember = () => {
  const client = new ApolloClient({ cache: new InMemoryCache(), link: ApolloLink.empty() });
  const cars: Car[] = [];
  let lostAnswers = 0;
  // The work is done before the answer is lost, which is the very case that `sendOnce` is for.
  // With `lost` at 2 the first two calls throw, here the sending and the look after it, and the
  // third answers.
  const ask = async <Answer>(work: () => Answer) => {
    const answer = work();
    lostAnswers -= 1;
    if (lostAnswers >= 0) throw new Error('No answer');
    return answer;
  };
  const add = (name: string) => {
    cars.push({ __typename: 'Car', id: String(cars.length), name });
    return cars.at(-1);
  };
  return {
    cars,
    save(form: string, name: string, lost = 0) {
      lostAnswers = lost;
      return sendOnce<string, Car>(client, {
        kind: 'car',
        form,
        values: name,
        send: () => ask(() => add(name)),
        // A car counts only if the app didn't know its id when the try began, and if its name is
        // among those tried.
        look: (tried, isNew) => ask(() => cars.find((car) => isNew(car) && tried.includes(car.name))),
        correct: (car) => ask(() => Object.assign(car, { name })),
      });
    },
    // Copies, so that a later correction of a car doesn't reach into the cache.
    show: () => client.cache.restore(Object.fromEntries(cars.map((car) => [`Car:${car.id}`, { ...car }]))),
    leave: () => client.clearStore(),
  };
};

it('takes what is there for done when the answer got lost', async () => {
  const { cars, save } = newMember();
  await expect(save('form', 'van', 1)).resolves.toBe(cars[0]);
  expect(cars).toHaveLength(1);
});

const SHOW = 'the app shows them';
/** Neither the answer comes nor that of the look for it. */
const UNKNOWN = 2;

// In "on purpose" the cache knows Car:0 when the second form sends, so the look passes over it and
// another van is added. Without `SHOW` the same look finds it, and one van remains. A correction
// keeps the ids known at its form's first try, so there `SHOW` changes nothing.
it.each<[what: string, then: string[], ...tries: (typeof SHOW | Parameters<ReturnType<typeof newMember>['save']>)[]]>([
  ['the same again', ['van'], ['one', 'van', UNKNOWN], ['one', 'van']],
  ['a correction', ['bus'], ['one', 'van', UNKNOWN], SHOW, ['one', 'bus']],
  ['a correction without an answer', ['bus'], ['one', 'van', UNKNOWN], ['one', 'bus', 1], ['one', 'bus']],
  ['the same from another form', ['van'], ['one', 'van', UNKNOWN], ['two', 'van']],
  ['the same from another form, on purpose', ['van', 'van'], ['one', 'van', UNKNOWN], SHOW, ['two', 'van']],
  ['another one from another form', ['van', 'bus'], ['one', 'van', UNKNOWN], ['two', 'bus']],
  ['the first of two', ['van', 'bus'], ['one', 'van', UNKNOWN], ['two', 'bus', UNKNOWN], ['three', 'van']],
])('after a try whose end nobody knows, takes %s for what it is', async (_, then, ...tries) => {
  const { cars, save, show } = newMember();
  for (const one of tries) {
    if (one === SHOW) show();
    else await save(...one).catch((failure) => expect(failure.message).toBe('No answer'));
  }
  expect(cars.map(({ name }) => name)).toEqual(then);
});

it('adds it anew when it was deleted meanwhile', async () => {
  const { cars, save } = newMember();
  await expect(save('one', 'van', UNKNOWN)).rejects.toThrow();
  // Empties the very array that the server works on. The look then finds nothing to correct, and
  // the car is sent as a new one.
  cars.length = 0;
  await save('one', 'bus');
  expect(cars).toMatchObject([{ name: 'bus' }]);
});

describe('when the member leaves', () => {
  let memberId = 'ann';
  beforeAll(() => {
    provideSession({ check: async () => false, ensureCsrfToken: async () => {} });
    provideStore(() => ({ getState: () => ({ auth: {}, identity: { current: { id: memberId } } }) }) as never);
  });

  it('asks nothing in the name of the next one', async () => {
    const client = new ApolloClient({ cache: new InMemoryCache(), link: ApolloLink.empty() });
    const look = jest.fn(async () => true);
    const send = async () => {
      // The member changes while the answer is awaited. The lost answer would lead to a look, but
      // the member is checked before it.
      memberId = 'bob';
      throw new Error('No answer');
    };
    await expect(sendOnce(client, { kind: 'car', values: 'van', send, look })).rejects.toThrow(LateReplyError);
    expect(look).not.toHaveBeenCalled();
  });

  it('takes none of their tries for one of the next', async () => {
    const { cars, save, leave } = newMember();
    await expect(save('one', 'van', UNKNOWN)).rejects.toThrow();
    // Clearing the store drops the open tries of this client. Otherwise the second form's van
    // would match the first by its values, and only one car would be there.
    await leave();
    await save('two', 'van');
    expect(cars).toHaveLength(2);
  });
});
