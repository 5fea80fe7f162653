import type { RefObject } from 'react';
import type { View } from 'react-native';

/** What the fields hold, by their names. */
export type FormValues = Readonly<Record<string, unknown>>;

/** What a form holds of its values while the member fills it in. */
export type FormDraft<Values> = { readonly [Field in keyof Values]?: Values[Field] | null };

/** What a form knows of a field. The references hold what the field drew last. */
export interface FieldRegistration {
  name: string;
  disabledRef: RefObject<boolean>;
  isValidRef: RefObject<boolean>;
  inputRef: RefObject<unknown>;
  viewRef: RefObject<View | null>;
  focus: () => void;
  blur: () => void;
}

export enum FormSubmissionStatus {
  Submitted,
  Submitting,
  UnSubmitted,
}

export interface FormState {
  formData: FormValues;
  /** A field that leaves the screen stays here. */
  formFields: Readonly<Record<string, FieldRegistration>>;
  focusedField: FieldRegistration | null;
  isFormDisabled: boolean;
  submissionStatus: FormSubmissionStatus;
}

export enum FormActionType {
  UpdateFormData,
  DisableForm,
  EnableForm,
  UpdateFormFieldFocus,
  AddFormField,
  ClearFormFocus,
  ResetForm,
  UpdateFormSubmissionStatus,
}

export type FormAction =
  | { type: FormActionType.UpdateFormData; data: FormValues }
  | { type: FormActionType.DisableForm }
  | { type: FormActionType.EnableForm }
  | { type: FormActionType.UpdateFormFieldFocus; field: string | null }
  | { type: FormActionType.AddFormField; field: FieldRegistration }
  | { type: FormActionType.ClearFormFocus; onlyOf?: string }
  | { type: FormActionType.ResetForm; initialFormData: FormValues }
  | { type: FormActionType.UpdateFormSubmissionStatus; status: FormSubmissionStatus };

export const createFormState = (initialFormData: FormValues): FormState => ({
  formData: Object.fromEntries(Object.entries(initialFormData).filter(([, value]) => value != null)),
  formFields: {},
  focusedField: null,
  isFormDisabled: false,
  submissionStatus: FormSubmissionStatus.UnSubmitted,
});

export const formReducer = (state: FormState, action: FormAction): FormState => {
  switch (action.type) {
    case FormActionType.UpdateFormData:
      return { ...state, formData: { ...state.formData, ...action.data } };
    case FormActionType.DisableForm:
      return { ...state, isFormDisabled: true };
    case FormActionType.EnableForm:
      return { ...state, isFormDisabled: false };
    case FormActionType.UpdateFormFieldFocus:
      return { ...state, focusedField: (action.field && state.formFields[action.field]) || null };
    case FormActionType.AddFormField:
      return { ...state, formFields: { ...state.formFields, [action.field.name]: action.field } };
    case FormActionType.ClearFormFocus: {
      // A phone may report that a field was left after the next one has got the focus.
      const hasMovedOn = action.onlyOf !== undefined && action.onlyOf !== state.focusedField?.name;
      return hasMovedOn ? state : { ...state, focusedField: null };
    }
    case FormActionType.ResetForm:
      return { ...state, formData: action.initialFormData };
    case FormActionType.UpdateFormSubmissionStatus:
      return {
        ...state,
        submissionStatus: action.status,
        isFormDisabled: action.status === FormSubmissionStatus.Submitting,
      };
  }
};
