import { type ReactNode, useContext, useEffect, useLayoutEffect, useMemo, useReducer } from 'react';
import { Keyboard, StyleSheet } from 'react-native';
import { AnalyticsContext } from '../contexts';
import { useLatest } from '../hooks';
import { KeyboardAwareView } from '../scrolling/KeyboardAwareView';
import { type FieldAnalyticsOf, FormFieldChannel, FormScrollChannel, FormSubmitChannel } from './channels';
import { FormAccessoryBar } from './FormAccessoryBar';
import { createFormState, type FormDraft, FormSubmissionStatus, type FormValues, formReducer } from './formReducer';
import { type FormAPIActions, type FormMeta, useFormAPIActions, useFormAPIMeta } from './useFormAPI';
import { useFormEvents } from './useFormEvents';

export interface FormReport {
  formData: FormValues;
  formActions: FormAPIActions;
  formMeta: FormMeta;
}

export interface FormProps<Values extends object = FormValues> {
  children?: ReactNode;
  /** Names the form in analytics. Without it neither the form nor its fields send anything. */
  formName?: string;
  /** Values that are null or undefined are left out. */
  initialFormData?: FormDraft<Values>;
  /** The way that the arrows above the keyboard go from field to field. */
  fieldOrder?: readonly (keyof Values)[];
  fieldAnalytics?: FieldAnalyticsOf<Values>;
  /** Only fields with an event of their own send one. */
  disableDefaultFieldAnalytics?: boolean;
  /** Hears what the member changes, one field at a time. */
  onFormChange?: (change: FormDraft<Values>) => void;
  /** The scroll view stays where it is when a field gets the focus. */
  focusChildDisabled?: boolean;
  /** The scroll view around this form belongs to another one. */
  isNestedForm?: boolean;
  /** The form stands above the tab bar. */
  tabBarVisible?: boolean;
}

interface Props extends FormProps {
  onReport: (report: FormReport) => void;
}

const NO_VALUES: FormValues = {};
const NO_FIELDS: readonly string[] = [];

/** The form behind `useForm`. */
export function Form({
  children,
  formName,
  initialFormData = NO_VALUES,
  fieldOrder = NO_FIELDS,
  fieldAnalytics,
  disableDefaultFieldAnalytics = false,
  onFormChange,
  focusChildDisabled = false,
  isNestedForm = false,
  tabBarVisible = false,
  onReport,
}: Props) {
  const [state, dispatch] = useReducer(formReducer, initialFormData, createFormState);
  const { formData, formFields, focusedField, isFormDisabled, submissionStatus } = state;
  const formEvents = useFormEvents(dispatch, fieldOrder, formName, onFormChange);
  const formActions = useFormAPIActions(dispatch, initialFormData);
  const formMeta = useFormAPIMeta(formFields, focusedField, submissionStatus, formName);
  const { isFormValid } = formMeta;

  useLayoutEffect(() => onReport({ formData, formActions, formMeta }), [onReport, formData, formActions, formMeta]);

  const analytics = useContext(AnalyticsContext);
  const reportLeaving = useLatest(() => {
    if (formName && submissionStatus === FormSubmissionStatus.UnSubmitted) {
      analytics?.track('form_cancelled', { form_name: formName });
    }
  });
  useEffect(() => () => reportLeaving.current(), [reportLeaving]);

  const fieldChannel = useMemo(
    () => ({
      ...formEvents,
      formName,
      disabled: isFormDisabled,
      formData,
      fieldAnalytics,
      disableDefaultFieldAnalytics,
    }),
    [formEvents, formName, isFormDisabled, formData, fieldAnalytics, disableDefaultFieldAnalytics],
  );
  const submitChannel = useMemo(() => ({ ...formEvents, isFormValid }), [formEvents, isFormValid]);
  const focusedChild = focusChildDisabled ? null : (focusedField?.viewRef.current ?? null);
  const scrollChannel = useMemo(() => ({ formName, focusedChild }), [formName, focusedChild]);

  const content = (
    <KeyboardAwareView style={styles.form} tabBarIsVisible={tabBarVisible}>
      {children}
      <FormAccessoryBar
        onPrevious={() => formEvents.onPrevious(focusedField, formFields)}
        onNext={() => formEvents.onNext(focusedField, formFields)}
        onDone={() => {
          Keyboard.dismiss();
          formEvents.onDone();
        }}
      />
    </KeyboardAwareView>
  );

  return (
    <FormFieldChannel value={fieldChannel}>
      <FormSubmitChannel value={submitChannel}>
        {isNestedForm ? content : <FormScrollChannel value={scrollChannel}>{content}</FormScrollChannel>}
      </FormSubmitChannel>
    </FormFieldChannel>
  );
}

const styles = StyleSheet.create({ form: { flex: 1 } });
