/*
 * Tests a form as a member uses it: validation, trimming, submitting, moving between fields, and
 * the events sent to analytics. `MemberForm` is the one form that all tests share, and `draw` puts
 * it on a screen with a fresh store and collects its events. Changes arrive at `onFormChange` and
 * submissions at `save`, two mocks that outlive a test and are therefore cleared before each. The
 * form's name decides whether there are events at all, so tests about analytics pass one.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { Keyboard } from 'react-native';
import { Provider } from 'react-redux';
import type { Store } from 'redux';
import { t } from '@/i18n';
import { keyboardStateChanged } from '@/store/actions';
import { createTestStore } from '@/testing/createTestStore';
import { renderInScreen } from '@/testing/renderInScreen';
import { AppText } from '../text/AppText';
import {
  ButtonFormSubmit,
  CheckboxFormField,
  type FieldAnalyticsOf,
  FullSSNInputFormField,
  QHCurrencyInputFormField,
  QHTextInputV2FormField,
  useForm,
} from '.';
import { validateName, validateTruthy } from './validators';

const save = jest.fn<Promise<void>, []>();
const onFormChange = jest.fn();

interface Member {
  firstName: string;
  nickname: string;
  locked: string;
  income: number;
  password: string;
  tokens: string[];
  agreed: boolean;
}

/**
 * An event type of its own replaces the generic one, and with it `form_field_type` and `value_s`.
 * The function gets text, so '52000' has to be turned into the number 52000.
 */
const ANALYTICS: FieldAnalyticsOf<Member> = {
  income: { eventType: 'income_updated', payload: ({ value }) => ({ value_i: Number(value) }) },
};

function MemberForm({ formName }: { formName?: string }) {
  // The hook is called outside of the `Form` it returns, so this component can read the form's
  // state and also draw the form.
  const [{ Form, FormScrollView }, { formData, formActions, formMeta }] = useForm<Member>();
  return (
    <Form
      formName={formName}
      initialFormData={{ income: null, password: 'from the start' }}
      fieldOrder={['firstName', 'nickname', 'locked', 'income']}
      fieldAnalytics={ANALYTICS}
      onFormChange={onFormChange}
    >
      <FormScrollView>
        <QHTextInputV2FormField<Member> field="firstName" label="First name" validator={validateName} />
        <QHTextInputV2FormField<Member> field="locked" label="Locked" disabled />
        <QHCurrencyInputFormField<Member> field="income" label="Income" />
        <QHTextInputV2FormField<Member> field="password" label="Password" />
        <FullSSNInputFormField<Member> field="tokens" />
        <CheckboxFormField<Member> field="agreed" label="I agree" validator={validateTruthy} />
        <AppText>{`${formData.firstName} has the focus: ${formMeta.focusedField?.name}`}</AppText>
        <ButtonFormSubmit isLoading={formMeta.isSubmitting} onPress={save}>
          {t('save')}
        </ButtonFormSubmit>
        <AppText onPress={formActions.resetForm}>Start again</AppText>
      </FormScrollView>
    </Form>
  );
}

const draw = (formName?: string) => {
  const store = createTestStore();
  const result = renderInScreen(
    <Provider store={store as Store}>
      <MemberForm formName={formName} />
    </Provider>,
  );
  // A function, because events keep coming after `draw`, even on unmounting.
  const eventTypes = () => result.events.map(({ eventType }) => eventType);
  return { ...result, store, eventTypes };
};

const saveButton = () => screen.getByRole('button', { name: 'Save' });
/**
 * Fires the events in the order of a real visit. Analytics hears of a field only at the blur.
 */
const fillIn = (label: string, text: string) => {
  const input = screen.getByLabelText(label);
  fireEvent(input, 'focus');
  fireEvent.changeText(input, text);
  fireEvent(input, 'blur');
};
/**
 * Satisfies both validators of the form, the one for the name and the one for the checkbox, which
 * is what enables the save button.
 */
const complete = () => {
  fillIn('First name', 'Ann');
  fireEvent.press(screen.getByRole('checkbox', { name: 'I agree' }));
};

// Clears the recorded calls only. Unless a test says otherwise, `save` returns undefined, which
// `FormSubmit` takes for a success.
beforeEach(() => jest.clearAllMocks());

it('explains what is wrong, and can be submitted once nothing is', () => {
  draw();
  expect(saveButton()).toBeDisabled();
  expect(screen.queryByText('Invalid name')).toBeNull();

  // Nothing was entered there, so nothing has changed.
  fireEvent(screen.getByLabelText('Income'), 'blur');
  fillIn('First name', 'Ann3');
  expect(screen.getByText('Invalid name')).toBeOnTheScreen();

  complete();
  expect(screen.queryByText('Invalid name')).toBeNull();
  expect(saveButton()).toBeEnabled();
  // Each call holds just the field that changed. The visit to the empty income field adds none.
  expect(onFormChange.mock.calls).toEqual([[{ firstName: 'Ann3' }], [{ firstName: 'Ann' }], [{ agreed: true }]]);

  // Going back to the initial data removes the name and the consent, so the form is invalid again.
  fireEvent.press(screen.getByText('Start again'));
  expect(screen.getByLabelText('First name')).toHaveDisplayValue('');
  expect(saveButton()).toBeDisabled();
});

it('has a text without the blank at its end before the member leaves the field', () => {
  draw();
  const field = screen.getByLabelText('First name');
  fireEvent.changeText(field, 'Anna ');
  // The form already holds 'Anna', but the field still shows 'Anna ' with its blank. If the shown
  // text were trimmed too, this would give 'AnnaLea'.
  fireEvent.changeText(field, `${field.props.value}Lea`);
  expect(onFormChange.mock.calls).toEqual([[{ firstName: 'Anna' }], [{ firstName: 'Anna Lea' }]]);
});

it('takes no changes while it is submitted, and another try after a failure', async () => {
  const { eventTypes, unmount } = draw('member');
  let fail = (_error: Error) => {};
  // The promise runs its callback at once, so `fail` is the real rejection before the button is
  // pressed, and the submission stays pending until the test calls it.
  save.mockReturnValueOnce(new Promise((_resolve, reject) => (fail = reject)));
  complete();

  fireEvent.press(saveButton());
  expect(screen.getByLabelText('First name')).toBeDisabled();
  expect(saveButton()).toBeBusy();

  // The asynchronous `act` lets the rejection reach `FormSubmit` and the form redraw before the
  // next check.
  await act(async () => fail(new Error('no network')));
  expect(screen.getByLabelText('First name')).toBeEnabled();
  expect(saveButton()).toBeEnabled();

  unmount();
  // The failed attempt still has its `form_submitted`, and leaving afterwards counts as a
  // cancellation.
  expect(eventTypes()).toEqual([
    'form_impression',
    'generic_form_field_updated',
    'generic_form_field_updated',
    'form_submitted',
    'form_cancelled',
  ]);
});

it('is not cancelled when the member leaves after it was submitted', async () => {
  const { eventTypes, unmount } = draw('member');
  complete();
  // Awaited so that the success is recorded before the form unmounts; otherwise it would leave
  // while still submitting.
  await act(async () => fireEvent.press(saveButton()));
  unmount();
  expect(eventTypes()).not.toContain('form_cancelled');
});

it('leads from field to field above the keyboard, past those that cannot be used', () => {
  const { store } = draw();
  expect(screen.queryByLabelText('Next')).toBeNull();
  // The arrows appear only once the store says that the keyboard is visible. `void` keeps the
  // action from being returned to `act`.
  act(() => void store.dispatch(keyboardStateChanged({ keyboardIsVisible: true, keyboardHeight: 300 })));

  fireEvent(screen.getByLabelText('First name'), 'focus');
  const focusAfter = (label: string) => {
    fireEvent.press(screen.getByLabelText(label));
    return /focus: (\w+)/.exec(String(screen.getByText(/has the focus/).props.children))?.[1];
  };
  // The order is firstName, nickname, locked, income. No field is drawn for nickname and locked is
  // disabled, so Next goes straight to income, and Previous skips both on the way back.
  expect(focusAfter('Next')).toBe('income');
  expect(focusAfter('Previous')).toBe('firstName');
  // Before the first field there is none, so the focus is cleared and the text reads 'undefined',
  // as a word.
  expect(focusAfter('Previous')).toBe('undefined');

  const dismiss = jest.spyOn(Keyboard, 'dismiss');
  fireEvent.press(screen.getByText('Done'));
  expect(dismiss).toHaveBeenCalled();
});

it('tells analytics of each field that the member leaves, but no secrets', () => {
  const { events } = draw('member');
  // The digit makes the name invalid, so that its event also carries the validation message.
  fillIn('First name', 'Ann3');
  fillIn('Income', '52000');
  fillIn('Password', 'hunter2!');
  fillIn('SSN, part 1 of 3', '123');

  const base = { form_name: 'member', is_valid: true, was_prefilled: false };
  // The first event is the form's impression. `toEqual` ignores undefined properties, so the valid
  // fields need no `validation_failure_message`, and the tokens show that no value was reported.
  // The password is masked by its name, as its field isn't marked as secret.
  expect(events.slice(1)).toEqual([
    {
      eventType: 'generic_form_field_updated',
      payload: {
        ...base,
        is_valid: false,
        validation_failure_message: 'Invalid name',
        form_field_type: 'first_name',
        value_s: 'Ann3',
      },
    },
    { eventType: 'income_updated', payload: { ...base, value_i: 52000 } },
    {
      eventType: 'generic_form_field_updated',
      payload: { ...base, was_prefilled: true, form_field_type: 'password', value_s: 'REDACTED' },
    },
    { eventType: 'generic_form_field_updated', payload: { ...base, form_field_type: 'tokens' } },
  ]);
});

// The name is missing, so the impression, the reports on fields and the cancellation on unmounting
// all stay away.
it('sends nothing without a name', () => {
  const { events, unmount } = draw();
  complete();
  unmount();
  expect(events).toEqual([]);
});
