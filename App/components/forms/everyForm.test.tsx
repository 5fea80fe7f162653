/*
 * Opens each screen of `FORMS` in the app, fills its empty fields, and checks that going through
 * its fields and pickers without a change leaves the screen as it was. An entry gives the test's
 * name, a screen with its props, and the texts to type. `readAll` is taken once before the visits
 * and once after, so a new error message, a rewritten value or a button that became disabled shows
 * up as a difference. The finders query the screen anew at each call, because typing and pressing
 * change what is drawn.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { getBillers } from 'auth-tools/actions/bills';
import { toDay } from 'auth-tools/days';
import { institutionNamed } from 'sandbox/catalog/institutions';
import { loginFormOf } from 'sandbox/members/bankForms';
import { findMember } from 'sandbox/members/directory';
import type { ScreenConfigRecord } from 'shell/navigation';
import { getStore } from '@/boot/getStore';
import { userFinancialAccountFormDataVar } from '@/features/accounts/flows/userFinancialAccountFormDataVar';
import { ScreenConfigs } from '@/navigation/screenConfigs';
import { withProps } from '@/navigation/withProps';
import { SAMPLE_ADDRESS } from '@/testing/sampleCustomer';
import { takeApp } from '@/testing/takeApp';
import { untilCalm } from '@/testing/untilCalm';
import { Form } from './Form';
import { FormField } from './FormField';

// Jest lifts this call above the imports, so the screens load with the mock already in place.
jest.mock('shell/navigation/host/motion');

const app = takeApp();
const {
  Billshark,
  CashFlow,
  CreditScore,
  FinancialData,
  NetWorth,
  Onboarding,
  Settings,
  Spending,
  TUActivation,
  Yodlee,
} = ScreenConfigs;

/**
 * No submit button is pressed here, so this and `submit` serve to fill the handlers that the
 * screens expect; `submit` is the one that returns a promise.
 */
const ignore = () => {};
const submit = async () => {};

const BIRTHDATE = '1990-02-01';
const PHONE = '5035550142';
const NAME = { firstName: 'Nora', lastName: 'Whitfield' };
const ADDRESS = { ...SAMPLE_ADDRESS, unit: '2' };
const BILL = {
  name: 'Piano lessons',
  amount: 60,
  frequency: 'MONTHLY',
  next_due_date: toDay(),
  category: 'ENTERTAINMENT',
} as const;
const ACCOUNT = { name: 'Rainy day', balance: 1000.1, category: 'CASH', subcategory: 'SAVINGS_ACCOUNT' } as const;
const PERSON = { ...NAME, ...ADDRESS, birthdate: BIRTHDATE, phoneNumber: PHONE, email: 'nora@example.com' };
const BANK = 'Union & Main';
/**
 * Worked out while the file loads. An unknown member gives undefined, but a member without
 * transactions would throw at `.id` before any test has run.
 */
const transactionId = findMember('sam@quillhaven.test')?.money.transactions[0].id;

/** With what the member types into the fields that are empty. */
const FORMS: [name: string, form: ScreenConfigRecord, ...typed: string[]][] = [
  [
    'the negotiation of a bill',
    withProps(Billshark.BillInfo, {
      formData: { ...PERSON, biller: { id: 1, pin_required: true }, billAmount: 100 },
      createBillsharkAccount: submit,
      onSubmit: ignore,
    }),
    '1234',
    '7731',
  ],
  [
    'a bill',
    withProps(Spending.BillEdit, {
      formData: BILL,
      isNewBill: true,
      onCancel: ignore,
      onSubmit: ignore,
      onRemove: ignore,
    }),
  ],
  ['a transaction', withProps(FinancialData.EditTransactionDetails, { transactionId })],
  [
    'an account',
    withProps(FinancialData.UpdateFinancialAccount, {
      isEditMode: true,
      ...{ onPressCategory: ignore, onPressSubcategory: ignore, onPressWalletCard: ignore },
      ...{ onFormChange: ignore, onAddSubmit: ignore, onEditSubmit: ignore },
    }),
  ],
  [
    'an asset',
    withProps(NetWorth.AddSelfReportedAsset, {
      assetType: 'AUTO',
      initialAmount: 9000,
      initialNickname: 'Car',
      onSubmit: ignore,
    }),
  ],
  ['the basic info', Settings.BasicInfo],
  ['the address for e-mails', Settings.UpdateEmail, 'nora@example.com', 'Quillhaven1'],
  ['the password', Settings.Password, 'Quillhaven1', 'Quillhaven2'],
  ['the phone number', withProps(Settings.EnterMobileNumber, { submit }), PHONE],
  ['the phone number for the bureau', withProps(FinancialData.EnterMobileNumber, { submit }), PHONE],
  [
    'the code',
    withProps(FinancialData.VerifySMSCode, { submit, resendSmsVerification: ignore, trackResendInteraction: ignore }),
    '123456',
  ],
  ['the name', withProps(TUActivation.LegalName, { ...NAME, submit })],
  ['the birth date', withProps(TUActivation.Birthdate, { submit })],
  ['the address', withProps(TUActivation.EnterAddress, { initialFormData: ADDRESS, submit })],
  [
    'the last four digits',
    withProps(TUActivation.ShortSSN, { ...NAME, birthdate: BIRTHDATE, address: ADDRESS, submit }),
    '6789',
  ],
  ['all nine digits', withProps(TUActivation.EnterFullSSN, { submit }), '987', '65', '6789'],
  ['the income', withProps(Yodlee.PreTaxAmount, { submit: ignore }), '52000'],
  [
    'the login at a bank',
    withProps(Yodlee.Login, {
      providerDetails: { id: 1, name: BANK, login_form: loginFormOf(institutionNamed(BANK)) },
      onLogin: submit,
    }),
    'nora',
    'secret',
    '4711',
  ],
  ['the monthly income', Spending.EnterEstimatedIncome],
  ['the monthly income of a new member', CashFlow.OnboardingEstimatedIncome],
  ['a simulation of the score', CreditScore.CreditSimulations],
  [
    'the savings on a bill',
    withProps(Billshark.ExpectedSavings, {
      provider: 'Cascade Internet',
      billAmount: 100,
      // The store is fetched when the screen calls this, not when the table is built, which
      // happens as the file loads and before any test has opened a screen.
      fetchBillers: () => getStore().dispatch(getBillers()),
      ...{ getSavingsEstimate: async () => ({}), resetSavingsEstimate: ignore, submit: ignore },
    }),
  ],
  ['a new home', NetWorth.AddAHomeAddress],
  ['the sign-in', withProps(Onboarding.SignIn, { submit, forgotPassword: ignore }), 'nora@example.com', 'Quillhaven1'],
  ['a forgotten password', withProps(Onboarding.ForgotPassword, { initialEmail: PERSON.email, onSubmit: ignore })],
  ['the registration', withProps(Onboarding.Register, { submit }), 'nora@example.com', 'Quillhaven1'],
  ['the security question', withProps(Onboarding.SecurityQuestion, { submit }), 'fluffy'],
];

/**
 * A picker is a button known by the start of its name, or by a whole name that is a date:
 * `February 1st, 1990` fits the second half as word, day, two letters and year. The `\b` ends the
 * word, so `State` fits and `Statement` doesn't. A picker with another label is passed over
 * silently until its label is added here.
 */
const PICKERS = /^(Date|Frequency|MM|Next due date|Please pick|State|Type|Your bill provider)\b|^\w+ \d+\w\w, \d{4}$/;

/**
 * The pattern `/^/` matches any text, the empty one too, so fields without a value are found as
 * well. Inputs that can't be edited are left out.
 */
const findFields = () => screen.queryAllByDisplayValue(/^/).filter(({ props }) => props.editable !== false);
/** Of the fields that take the focus: the others open a screen of their own. */
const findNames = () =>
  screen.UNSAFE_queryAllByType(FormField.type).flatMap(({ props }) => (props.onPress ? [] : props.field));
const findPickers = () => screen.queryAllByRole('button', { name: PICKERS });
/**
 * Takes the first field that is empty at the time of the call. Once '987' stands in the first of
 * the nine-digit fields, the next call finds the second one for '65', so the texts in `FORMS` must
 * follow the order on the screen.
 */
const findEmptyField = () => findFields().find(({ props }) => !props.value);

/** The texts, with those about errors, what the fields hold, and how many buttons can't be pressed. */
const readAll = () => ({
  texts: screen.getAllByText(/./).map(({ props }) => String(props.children)),
  values: findFields().map(({ props }) => props.value),
  disabled: screen.queryAllByRole('button', { disabled: true }).length,
});

it.each(FORMS)('leaves %s as it is when the member presses into and out of each field', async (_, form, ...typed) => {
  // Set before the screen opens, since the entry for an account passes no values among its props.
  userFinancialAccountFormDataVar(ACCOUNT);
  await app.open(form);
  await act(untilCalm);
  for (const text of typed) fireEvent.changeText(findEmptyField(), text);
  // Read after the typing, since the typed texts belong to what must survive the visits.
  const before = readAll();
  // Without this, a screen on which nothing is found would pass with nothing tested.
  expect(findFields().length + findPickers().length).toBeGreaterThan(0);
  // The arrows above the keyboard reach each field.
  for (const { props } of screen.UNSAFE_queryAllByType(Form))
    if (props.fieldOrder) expect(props.fieldOrder).toEqual(expect.arrayContaining(findNames()));

  // No text changes between the two events, so leaving a field must neither bring up an error nor
  // rewrite its value.
  for (const field of findFields()) {
    fireEvent(field, 'focus');
    fireEvent(field, 'blur');
  }
  // Each picker is closed before the next one opens, because `getByText` fails unless exactly one
  // `Done` is on the screen.
  for (const picker of findPickers()) {
    fireEvent.press(picker);
    // `fireEvent` climbs from the text to the nearest ancestor that handles `onRequestClose`, so
    // this asks the picker to close and is not a press on the button.
    fireEvent(screen.getByText('Done'), 'requestClose');
    await act(untilCalm);
  }
  expect(readAll()).toEqual(before);
});
