/*
 * Defines the ready-made members of the sandbox and builds one from an e-mail address. The part of
 * the address before any plus sign picks an entry, whose facts function assembles a partial member
 * from onboarding, money and credit pieces; createMember then completes it. Facts are functions so
 * that each member gets objects of its own, which can change without touching another member's.
 * The list for the sign-in screen comes from the same entries, so the two cannot drift apart.
 */
import { createSettledBills } from './bills';
import { activate, block, createCredit, findThinFile } from './credit/activation';
import { createSettledFile, createTroubledFile, pulledDaysAgo } from './credit/file';
import { createMember, type Member } from './member';
import type { Money } from './money';
import { createMoneyToRelink, createMoneyWithBrokenLink, createSettledMoney } from './sampleMoney';
import { createSettledWallet } from './wallet';
import { createSettledWealth, HOME_ADDRESS } from './wealth';

/** @public */
export const PASSWORD = 'Quillhaven1';

const named = (first_name: string, last_name: string) => ({ first_name, last_name });

/** As the credit bureau asks for them. */
const PERSONAL_DETAILS = {
  date_of_birth: '1988-06-14',
  mailing_address: {
    address_line_1: HOME_ADDRESS.addressLine1,
    city: HOME_ADDRESS.city,
    state: HOME_ADDRESS.state,
    zip_code: HOME_ADDRESS.zipCode,
  },
};

/** Somebody who went through the whole onboarding. */
const onboarded = (firstName: string, lastName: string, details = {}): Partial<Member> => ({
  roles: ['quillhaven/has_security_challenge', 'quillhaven/has_verified_phone'],
  createdAt: '2024-02-01T10:00:00.000Z',
  verifiedAt: '2024-02-01T10:10:00.000Z',
  profiles: {
    global_profile: { ...named(firstName, lastName), phone_number: '15035550142', ...details },
    financial_profile: { annual_income: 82000, monthly_net_income: 5360 },
    onboarding_profile: { onboarding_interest: null },
  },
});

/**
 * The step changes the fresh credit in place and its return value is ignored, so a function such
 * as block can be passed as it is.
 */
const withCredit = (step: (credit: Member['credit']) => unknown): Member['credit'] => {
  const credit = createCredit();
  step(credit);
  return credit;
};

/** Everything a member can have; each call makes it anew. */
const settled = (money: Money): Partial<Member> => ({
  money,
  bills: createSettledBills(),
  wallet: createSettledWallet(money),
  wealth: createSettledWealth(),
  credit: withCredit((credit) => activate(credit, createSettledFile())),
  acceptedTerms: [{ type: 'PLAID_LINK', source: 'MY_QUILLHAVEN', version: '1' }],
  // Otherwise the invitation to link more banks would stand before the home screen at every sign-in.
  appActivity: { valuePropTakeoverDismissedAt: '2024-02-02T09:00:00.000Z' },
});

/** The ways to meet the app, by what stands before "@quillhaven.test". The sign-in screen offers them too. */
const SIGN_INS: Record<string, { name: string; description: string; group?: string; facts: () => Partial<Member> }> = {
  sam: {
    name: 'Settled member',
    description: 'Two banks, a home, bills and a credit score',
    // One money object goes to both the member and the wallet made in settled, so the wallet
    // card's accountId points at an account this member really has.
    facts: () => ({ ...onboarded('Sam', 'Okafor', PERSONAL_DETAILS), ...settled(createSettledMoney()) }),
  },
  new: {
    name: 'Brand-new member',
    description: 'Has an e-mail address and a password, no more',
    facts: () => ({}),
  },
  halfway: {
    name: 'Left half-way',
    description: 'Answered the security question, then closed the app',
    // Lacks the verified-phone role and verifiedAt, which onboarded would have set.
    facts: () => ({
      roles: ['quillhaven/has_security_challenge'],
      profiles: { global_profile: named('Hana', 'Weiss') },
    }),
  },
  broken: {
    name: 'Broken bank link',
    description: 'One of three banks no longer takes the password',
    group: 'Awkward cases',
    // The later wealth replaces the one from settled, so the spread has to come first. Twenty days
    // is far below the full 366, which makes the history count as incomplete.
    facts: () => ({
      ...onboarded('Bela', 'Quist'),
      ...settled(createMoneyWithBrokenLink()),
      wealth: { ...createSettledWealth(), historyDays: 20 },
    }),
  },
  relink: {
    name: 'Banks to relink',
    description: 'One needs a new sign-in, two have to move to Plaid',
    group: 'Awkward cases',
    facts: () => ({ ...onboarded('Remy', 'Castell'), ...settled(createMoneyToRelink()) }),
  },
  blocked: {
    name: 'Blocked credit report',
    description: 'The credit bureau has locked the file',
    group: 'Awkward cases',
    // Has no settled pieces, so it also serves as the member without a bank.
    facts: () => ({ ...onboarded('Bo', 'Lindqvist'), credit: withCredit(block) }),
  },
  thinfile: {
    name: 'Thin credit file',
    description: 'The credit bureau knows too little',
    group: 'Awkward cases',
    facts: () => ({
      ...onboarded('Tess', 'Amari'),
      credit: withCredit((credit) => findThinFile(credit, 'NO_DATA')),
    }),
  },
  troubled: {
    name: 'Troubled credit file',
    description: 'Late payments, a repossession, collections and a public record',
    group: 'Awkward cases',
    // Repeats the takeover dismissal because settled, which normally brings it, is not used here.
    facts: () => ({
      ...onboarded('Theo', 'Marsh'),
      credit: withCredit((credit) => activate(credit, createTroubledFile())),
      appActivity: { valuePropTakeoverDismissedAt: '2024-02-02T09:00:00.000Z' },
    }),
  },
  stale: {
    name: 'Stale credit report',
    description: 'The report is a week old, and its change not explained yet',
    group: 'Awkward cases',
    // The credit after the spread wins over the freshly activated one from settled. Within the
    // file, too, pulledAt and isUnexplained must follow the spread to override its values.
    facts: () => ({
      ...onboarded('Stella', 'Marsh'),
      ...settled(createSettledMoney()),
      credit: withCredit((credit) =>
        activate(credit, { ...createSettledFile(), pulledAt: pulledDaysAgo(8), isUnexplained: true }),
      ),
    }),
  },
  feed: {
    name: 'Every feed card',
    description: 'The home tab ends with a card of each kind',
    group: 'Awkward cases',
    facts: () => ({
      ...onboarded('Fenna', 'Adeyemi'),
      ...settled(createSettledMoney()),
      hasEveryFeedCard: true,
    }),
  },
  locked: {
    name: 'Locked account',
    description: 'Too many wrong passwords',
    group: 'Awkward cases',
    facts: () => ({ attemptsRemaining: 0 }),
  },
  google: {
    name: 'Google only',
    description: 'Has no password: choose "Sign in with Google"',
    group: 'Awkward cases',
    // The null password overrides the shared one only because createTestMember spreads the facts
    // after it.
    facts: () => ({ ...onboarded('Gus', 'Ferreira'), authProviders: ['GOOGLE'], password: null }),
  },
};

/**
 * Has to produce what the pattern in createTestMember accepts, so keys may hold only letters,
 * digits and underscores.
 */
const addressOf = (key: string) => `${key}@quillhaven.test`;

/** "sam+anything@quillhaven.test" begins like Sam and shares nothing with them. */
export const createTestMember = (email: string): Member | undefined => {
  const [, key = ''] = /^(\w+)(?:\+.+)?@quillhaven\.test$/.exec(email) ?? [];
  // Looks at own keys only, so a name such as "constructor" is not mistaken for an entry through
  // the object's prototype.
  return Object.hasOwn(SIGN_INS, key)
    ? createMember(email, { password: PASSWORD, ...SIGN_INS[key].facts() })
    : undefined;
};

/** What the list on the sign-in screen offers. */
export const testSignIns = Object.entries(SIGN_INS).map(([key, { name, description, group }]) => ({
  name,
  description,
  group,
  email: addressOf(key),
  password: PASSWORD,
}));
