/*
 * Gives journeys the same Visit on a phone by passing each call on to the phone, its page or a
 * Finger.
 */
import type { Visit } from '../journey';
import { Finger } from './Finger';
import { readAll } from './find';
import type { Phone } from './Phone';
import { PhonePage } from './PhonePage';

export const visitOnPhone = (phone: Phone, allow: Visit['allow']): Visit => ({
  page: new PhonePage(phone),
  allow,
  send: async (event, value) => phone.send(event, value),
  setOffline: async (isOffline) => {
    // Allowed for the rest of the journey, also when going online.
    allow(/Network request failed/);
    phone.setOffline(isOffline);
  },
  untilStill: () => phone.untilStill(),
  read: async () => readAll(phone.windows),
  findBarriers: async () => new Finger(phone).findBarriers(),
});
