import { createCredit } from '../../sandbox/members/credit/activation';
import { findMember } from '../../sandbox/members/directory';
import type { Member } from '../../sandbox/members/member';
import type { PhonePage } from '../phone/PhonePage';
import { press } from '../steps/basics';

/** Something that takes several screens. */
export interface Flow {
  name: string;
  /** Whose copy goes through it, by the sandbox's list of accounts; somebody without an account when absent. */
  member?: string;
  /** What they have, or lack. */
  given?(member: Member): unknown;
  /** What follows "quillhaven-app://open/" in the link to its first screen. */
  link?: string;
  /** The screen on which they begin otherwise, and what they press there. */
  from?: { link: string; open(page: PhonePage): Promise<void> };
  /** What they press only here. */
  buttons?: (string | RegExp)[];
  /** What they turn a wheel to only here. */
  choices?: string[];
  /** How often the server has what they want. */
  count(member: Member): number;
  /** Where the app shows it, and what they read there; absent when it only confirms it. */
  shown?: { link: string; open?(page: PhonePage): Promise<void>; text: RegExp };
}

const BILL_BUTTONS = [
  /Streamwell (?!.*Picked)/,
  /Iron Oak Gym (?!.*Picked)/,
  'Add',
  'Save 2 bills',
  // The day may have passed since the bill was suggested.
  /^Next due date/,
];
const BILL_CHOICES = ['December'];

const countLinks = ({ money }: Member, bank: string) =>
  money.portals.filter(
    ({ marketplaceInstitution: { name }, authState }) => name === bank && authState === 'AUTHENTICATED',
  ).length;

const countScores = ({ credit }: Member) => (credit.file ? 1 : 0);

const SCORE = { link: 'credit', text: /^694$/m };

export const FLOWS: [Flow, ...Flow[]] = [
  { name: 'registers', count: countScores, shown: SCORE },
  {
    name: 'gets a credit score',
    member: 'thinfile',
    given: (member) => {
      member.credit = createCredit();
    },
    link: 'tu-activation',
    from: {
      link: 'credit',
      open: (page) => page.getByRole('button', { name: /^(Get your free credit score|Try again)$/i }).click(),
    },
    buttons: ['Get your free credit score'],
    count: countScores,
    shown: SCORE,
  },
  {
    name: 'links a bank',
    member: 'thinfile',
    link: 'link-account',
    count: (member) => countLinks(member, 'Copperfield Bank'),
    shown: { link: 'manage-accounts', text: /Copperfield Bank/ },
  },
  {
    name: 'repairs a bank',
    member: 'broken',
    from: {
      link: 'manage-accounts',
      open: (page) => page.getByRole('button', { name: /Meridian West Bank/ }).click(),
    },
    count: (member) => countLinks(member, 'Meridian West Bank'),
    shown: { link: 'manage-accounts', text: /Meridian West Bank(?!\nAction required)/ },
  },
  {
    name: 'sets up cash flow',
    member: 'thinfile',
    from: { link: 'cash-flow', open: (page) => press(page, 'Get set up') },
    buttons: BILL_BUTTONS,
    choices: BILL_CHOICES,
    count: (member) => countLinks(member, 'Copperfield Bank'),
    shown: { link: 'cash-flow', text: /^(left|overspent) in/m },
  },
  {
    name: 'changes the e-mail address',
    member: 'sam',
    from: {
      link: 'settings',
      open: async (page) => {
        await press(page, 'Basic info');
        await press(page, 'Edit');
      },
    },
    count: ({ email, verifiedAt }) => (email.endsWith('@example.com') && verifiedAt ? 1 : 0),
    shown: {
      link: 'settings',
      open: (page) => press(page, 'Basic info'),
      text: /@example\.com(?!\nUnverified)/,
    },
  },
  {
    name: 'has a bill negotiated',
    member: 'sam',
    link: 'billshark-setup',
    count: ({ negotiations }) => negotiations.length,
  },
  {
    name: 'adds two bills',
    member: 'sam',
    given: ({ bills }) => bills.splice(0),
    link: 'add-bills',
    buttons: BILL_BUTTONS,
    choices: BILL_CHOICES,
    count: ({ bills }) => bills.length / 2,
    shown: { link: 'bills', text: /Streamwell/ },
  },
  {
    name: 'adds a home',
    member: 'thinfile',
    link: 'link-home',
    count: ({ wealth }) => wealth.assets.length,
    shown: { link: 'net-worth', text: /418 Alder Ct/ },
  },
];

export const findApplicant = ({ member: name, given }: Flow): Member | undefined => {
  const member = name && findMember(`${name}+through@quillhaven.test`);
  if (!member) return undefined;
  given?.(member);
  return member;
};
