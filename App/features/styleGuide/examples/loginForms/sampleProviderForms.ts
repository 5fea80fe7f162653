/*
 * Holds the sample data for the login form examples, all of it built once when the module loads.
 * Small helpers describe rows, createBanks turns these into numbered bank records, and the result
 * is offered both as a list and as an object by key. The captcha and the challenges imitate what
 * can follow a login: the captcha carries an image from drawCaptcha, while the challenges get
 * their rows from createChallenge. The order of the institutions matters, because it decides both
 * the ids and the places in the list.
 */
import { createBanks, type Field, type Row } from './createBanks';
import { createChallenge } from './createChallenge';
import { drawCaptcha } from './drawCaptcha';

/**
 * A row with a single text field, named LOGIN unless the caller says otherwise. Further settings
 * are spread last: { maxLength: 14, size: 20 } gives a field with the name LOGIN, the type text,
 * and those two limits.
 */
const text = (label: string, { name = 'LOGIN', ...field }: Partial<Field> = {}): Row => ({
  label,
  fields: [{ name, type: 'text', ...field }],
});
/**
 * Works like text with another default name and type. A form with a second secret has to name it,
 * as the PIN does with PASSWORD1, or both fields would be called PASSWORD.
 */
const password = (label: string, { name = 'PASSWORD', ...field }: Partial<Field> = {}): Row => ({
  label,
  fields: [{ name, type: 'password', ...field }],
});
/**
 * A row with one optional choice from a list. The keys of texts become the option values and their
 * values the displayed texts, so device: 'Security Device' gives the optionValue "device". Options
 * appear in the order in which the keys are written.
 */
const options = (label: string, name: string, texts: Record<string, string>): Row => ({
  label,
  fields: [
    {
      name,
      type: 'option',
      isOptional: true,
      option: Object.entries(texts).map(([optionValue, displayText]) => ({ optionValue, displayText })),
    },
  ],
});
/**
 * One optional piece of a row, for rows that are split into several fields or are one of several
 * alternatives. Without a maxLength the key is left out altogether instead of being set to
 * undefined.
 */
const part = (name: string, maxLength?: number): Field => ({
  name,
  type: 'text',
  isOptional: true,
  ...(maxLength && { maxLength }),
});

/**
 * Ids are handed out in this order: Bank of America's rows get 5371 and 5372 and its fields 2863
 * and 2864, and Chase goes on from there. The test finds the nameless bank at index 14 and counts
 * all rows and fields, so a new institution belongs at the end and its rows and fields have to be
 * added to that count. In Navient's form the Social Security number and the account number are
 * neighbouring choices and share position 0003.
 */
const institutions = createBanks({
  bofa: {
    name: 'Bank of America',
    providerId: 2852,
    formId: 2152,
    rows: [text('Online ID'), password('Passcode', { maxLength: 20 })],
  },
  chase: {
    name: 'Chase',
    providerId: 643,
    formId: 324,
    rows: [text('User ID', { maxLength: 32 }), password('Password')],
  },
  citibank: {
    name: 'CITIBANK',
    providerId: 19675,
    formId: 20990,
    rows: [text('Username', { maxLength: 50 }), password('Password', { maxLength: 50 })],
  },
  hsbc: {
    name: 'HSBC',
    providerId: 19686,
    formId: 21003,
    rows: [
      text('Username:', { maxLength: 76 }),
      password('Password'),
      options('Login with security device OR passwords?', 'OP_OPTION', {
        passwords: 'Passwords',
        device: 'Security Device',
      }),
      password('Secondary Password', { name: 'OP_PASSWORD1', isOptional: true }),
    ],
  },
  td: { name: 'TD Bank', providerId: 4132, formId: 3342, rows: [text('User Name'), password('Password')] },
  usBank: {
    name: 'U.S. Bank',
    providerId: 524,
    formId: 207,
    rows: [text('Personal ID', { maxLength: 22 }), password('Password', { maxLength: 24 })],
  },
  usaa: {
    name: 'USAA',
    providerId: 3278,
    formId: 2443,
    rows: [
      text('Online ID', { maxLength: 20 }),
      password('Password', { maxLength: 12 }),
      password('PIN', { name: 'PASSWORD1' }),
      options('Login with/without Security Device', 'OP_OPTION3', {
        password: 'Without security device',
        token: 'With security device',
      }),
    ],
  },
  wellsFargo: {
    name: 'Wells Fargo',
    providerId: 5,
    formId: 5,
    rows: [text('Username', { maxLength: 14, size: 20 }), password('Password', { maxLength: 14, size: 20 })],
  },
  navient: {
    name: 'Navient',
    providerId: 19632,
    formId: 20899,
    logoFormat: 'png',
    record: { id: 19632, is_deprecated: false },
    details: {
      baseUrl: 'https://navient.test/',
      loginUrl: 'https://navient.test/login',
      forgetPasswordUrl: 'https://navient.test/forgot-password',
      authType: 'CREDENTIALS',
      isAutoRefreshEnabled: true,
      lastModified: '2018-02-23T06:38:00Z',
      containerNames: ['loan'],
    },
    rows: [
      text('User ID:'),
      password('Password:'),
      {
        label: 'Social Security Number',
        isChoice: true,
        fields: [part('OP_LOGIN1', 3), part('OP_LOGIN2', 2), part('OP_LOGIN3', 4)],
      },
      { label: 'Account Number', isChoice: true, fields: [part('OP_LOGIN4', 10)] },
      { label: 'Date of Birth-mm', fields: [part('OP_LOGIN5', 2)] },
      { label: 'Date of Birth - dd', fields: [part('OP_LOGIN6', 2)] },
      { label: 'Date of Birth - YYYY', fields: [part('OP_LOGIN7', 4)] },
    ],
  },
  amex: {
    name: 'American Express Cards',
    providerId: 12,
    formId: 10,
    rows: [text('User ID(Enter User ID only)', { maxLength: 32 }), password('Password', { maxLength: 20 })],
  },
  capitalOne: {
    name: 'Capital One',
    providerId: 12940,
    formId: 12586,
    rows: [text('User name', { maxLength: 32 }), password('Password', { maxLength: 15 })],
  },
  fidelityNetbenefits: {
    name: 'Fidelity NetBenefits (401k)',
    providerId: 786,
    formId: 487,
    rows: [text('Username', { maxLength: 15 }), password('Password', { maxLength: 20 })],
  },
  vanguard: {
    name: 'Vanguard - Investments',
    providerId: 98,
    formId: 81,
    rows: [text('User name', { maxLength: 12 }), password('Password', { maxLength: 20 })],
  },
  morganStanley: {
    name: 'Morgan Stanley Online',
    providerId: 1649,
    formId: 10247,
    details: {
      baseUrl: 'https://morganstanley.test/',
      loginUrl: 'https://morganstanley.test/login',
      forgetPasswordUrl: 'https://morganstanley.test/forgot-password',
      authType: 'MFA_CREDENTIALS',
      mfaType: 'Multiple levels of strong authentication.',
      isAutoRefreshEnabled: false,
      lastModified: '2017-06-04T15:11:28Z',
      containerNames: ['bank', 'loan', 'investment'],
    },
    rows: [
      text('User Name', { maxLength: 50 }),
      password('Password'),
      password('10-character security code', { name: 'OP_PASSWORD1', isOptional: true }),
    ],
  },
  nameless: {
    formId: 3043,
    rows: [
      { label: 'TSP Account Number', isChoice: true, fields: [part('OP_LOGIN')] },
      { label: 'User ID', isChoice: true, fields: [part('OP_LOGIN1')] },
      password('Web Password', { maxLength: 32, size: 8 }),
    ],
  },
});

/**
 * In the order of declaration and with the nameless bank included, so users of the list have to
 * cope with a missing name.
 */
export const banks = Object.values(institutions);

/**
 * Leaves the nameless bank out of a shallow copy. The remaining records are the same objects as in
 * banks, so a change to one would show in both.
 */
const { nameless: _, ...namedInstitutions } = institutions;
export const banksObj = namedInstitutions;

/**
 * A form in the shape that FormBuilder takes, written out by hand because its ids are strings and
 * its field carries an image. The image is drawn once, at load, as 50,286 signed bytes, in which a
 * colour value of 245 appears as -11.
 */
export const sampleCaptchaResponse = {
  formType: 'image',
  mfaTimeout: 97830,
  providerName: 'Navient',
  row: [
    {
      id: 'captcha',
      label: '',
      field: [
        {
          id: 'image',
          name: 'imageValue',
          type: 'text',
          isOptional: false,
          valueEditable: 'true',
          value: '',
          maxLength: 10,
          image: drawCaptcha(),
        },
      ],
    },
  ],
};

/** @public */
export const sampleTwoStepResponse = createChallenge({
  mfaTimeout: 97510,
  mfaInfoTitle: 'We noticed something different about this sign in',
  mfaInfoText: 'Please choose how you would like to verify that it is you.',
  questions: [
    {
      label: 'Please select and submit',
      name: 'choice-i',
      type: 'radio',
      options: ['Text message to XXX-XXX-4821', 'Email to s***@quillhaven.test'],
    },
  ],
});

/** @public */
export const optionsMFAResponse = createChallenge({
  mfaTimeout: 180_000,
  mfaInfoTitle: 'Verify your access',
  mfaInfoText: 'We will send you a six-digit access PIN that works once. Choose where you want to receive it.',
  questions: [
    {
      label: 'Please Select:',
      name: 'otpChoice',
      type: 'options',
      options: ['Email s***@quillhaven.test', 'Text the mobile number ending in 4821'],
    },
  ],
});

/** @public */
export const multipleOptionsMFAResponse = createChallenge({
  mfaTimeout: 125_000,
  mfaInfoTitle: 'Verify Your Identity',
  mfaInfoText: 'To go on, you need an advanced access code.</span>',
  questions: [
    {
      label: 'Send code to',
      name: 'ANSWER_METADATA',
      type: 'options',
      options: ['Mobile XXX-XXX-4821', 'Home XXX-XXX-7730'],
    },
    {
      label: 'Delivery method',
      name: 'ANSWER_METADATA1',
      type: 'options',
      options: ['Text message', 'Phone call'],
    },
  ],
});
