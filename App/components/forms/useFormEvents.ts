/*
 * Turns what fields and buttons report into actions for `dispatch`, and tells analytics and the
 * `onFormChange` handler along the way. The callbacks read the field order, form name, analytics
 * and handler from `latest` at the moment they run, so they can keep their identity while those
 * change. Moving between fields goes through `findNextField`, which needs both the order of names
 * and the registered fields.
 */
import { type Dispatch, useContext, useMemo } from 'react';
import { AnalyticsContext } from '../contexts';
import { useLatest } from '../hooks';
import { type FieldRegistration, type FormAction, FormActionType, FormSubmissionStatus } from './formReducer';

export enum FocusDirection {
  Next,
  Previous,
}

type Fields = Readonly<Record<string, FieldRegistration>>;

/** The nearest field in that direction that is there and can be used. */
const findNextField = (current: FieldRegistration, fields: Fields, order: readonly string[], to: FocusDirection) => {
  // A name missing from the order gives -1: Next then searches the whole order from its start, and
  // Previous, held at 0, finds nothing. With the order a, b, c, Previous from c tries b and then
  // a.
  const position = order.indexOf(current.name);
  const names =
    to === FocusDirection.Next ? order.slice(position + 1) : order.slice(0, Math.max(position, 0)).reverse();
  // The order may name a field that isn't registered; it is passed over like a disabled one.
  return names.map((name) => fields[name]).find((field) => field && !field.disabledRef.current);
};

/** What fields and buttons report to their form. The functions stay the same for the form's whole life. */
export const useFormEvents = (
  dispatch: Dispatch<FormAction>,
  fieldOrder: readonly string[],
  formName?: string,
  onFormChange?: (change: Record<string, unknown>) => void,
) => {
  const analytics = useContext(AnalyticsContext);
  const latest = useLatest({ analytics, fieldOrder, formName, onFormChange });

  return useMemo(() => {
    const setFocus = (field: string | null) => dispatch({ type: FormActionType.UpdateFormFieldFocus, field });
    const setStatus = (status: FormSubmissionStatus) =>
      dispatch({ type: FormActionType.UpdateFormSubmissionStatus, status });

    const moveFocus = (direction: FocusDirection) => (current: FieldRegistration | null, fields: Fields) => {
      if (!current) return;
      const target = findNextField(current, fields, latest.current.fieldOrder, direction);
      // With no target left in that direction the current field still loses focus, and the form is
      // told `null`.
      current.blur();
      target?.focus();
      setFocus(target?.name ?? null);
    };

    return {
      onChange: (field: string, value: unknown) => {
        latest.current.onFormChange?.({ [field]: value });
        dispatch({ type: FormActionType.UpdateFormData, data: { [field]: value } });
      },
      onFocus: (field: string) => setFocus(field),
      onBlur: (field: string) => dispatch({ type: FormActionType.ClearFormFocus, onlyOf: field }),
      onNext: moveFocus(FocusDirection.Next),
      onPrevious: moveFocus(FocusDirection.Previous),
      onDone: () => setFocus(null),
      onAddField: (field: FieldRegistration) => dispatch({ type: FormActionType.AddFormField, field }),
      onSubmitStart: () => {
        const { formName: form_name, analytics } = latest.current;
        // A form without a name isn't tracked, yet its status changes all the same.
        if (form_name) analytics?.track('form_submitted', { form_name });
        setStatus(FormSubmissionStatus.Submitting);
      },
      onSubmitFail: () => setStatus(FormSubmissionStatus.UnSubmitted),
      onSubmitSuccess: () => setStatus(FormSubmissionStatus.Submitted),
    };
  }, [dispatch, latest]);
};

export type FormEvents = ReturnType<typeof useFormEvents>;
