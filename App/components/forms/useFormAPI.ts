import { type Dispatch, useLayoutEffect, useMemo, useState } from 'react';
import { shallowEqual } from '@/boot/shallowEqual';
import { useLatest } from '../hooks';
import {
  type FieldRegistration,
  type FormAction,
  FormActionType,
  type FormDraft,
  FormSubmissionStatus,
  type FormValues,
} from './formReducer';

export interface FormAPIActions<Values extends object = FormValues> {
  /** Gives back the values that the form began with. */
  resetForm: () => void;
  clearFocus: () => void;
  /** Sets several fields at once; nobody is told of a change. */
  updateForm: (data: FormDraft<Values>) => void;
  disableForm: () => void;
  enableForm: () => void;
}

export interface FormMeta {
  isFormValid: boolean;
  isSubmitting: boolean;
  focusedField: FieldRegistration | null;
  fieldValidation: Readonly<Record<string, boolean>>;
  formName?: string;
}

/** What a screen can do to its form. The functions stay the same for the form's whole life. */
export const useFormAPIActions = (dispatch: Dispatch<FormAction>, initialFormData: FormValues): FormAPIActions => {
  const latest = useLatest(initialFormData);
  return useMemo(
    () => ({
      resetForm: () => dispatch({ type: FormActionType.ResetForm, initialFormData: latest.current }),
      clearFocus: () => dispatch({ type: FormActionType.ClearFormFocus }),
      updateForm: (data) => dispatch({ type: FormActionType.UpdateFormData, data }),
      disableForm: () => dispatch({ type: FormActionType.DisableForm }),
      enableForm: () => dispatch({ type: FormActionType.EnableForm }),
    }),
    [dispatch, latest],
  );
};

/** What a screen can know of its form, apart from the values. */
export const useFormAPIMeta = (
  formFields: Readonly<Record<string, FieldRegistration>>,
  focusedField: FieldRegistration | null,
  submissionStatus: FormSubmissionStatus,
  formName?: string,
): FormMeta => {
  const [fieldValidation, setFieldValidation] = useState<FormMeta['fieldValidation']>({});

  // The effects of the fields run before this one: they have just written down whether they are valid.
  useLayoutEffect(() => {
    const fields = Object.values(formFields);
    const latest = Object.fromEntries(fields.map(({ name, isValidRef }) => [name, isValidRef.current]));
    if (!shallowEqual(latest, fieldValidation)) setFieldValidation(latest);
  });

  const isSubmitting = submissionStatus === FormSubmissionStatus.Submitting;
  return useMemo(
    () => ({
      isFormValid: Object.values(fieldValidation).every(Boolean),
      isSubmitting,
      focusedField,
      fieldValidation,
      formName,
    }),
    [fieldValidation, isSubmitting, focusedField, formName],
  );
};
