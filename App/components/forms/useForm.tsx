import { useState } from 'react';
import { Form, type FormProps, type FormReport } from './Form';
import { FormScrollView } from './FormScrollView';
import type { FormDraft } from './formReducer';
import type { FormAPIActions } from './useFormAPI';

const ignore = () => {};

/** Until the form has been drawn. */
const NO_REPORT: FormReport = {
  formData: {},
  formActions: { resetForm: ignore, clearFocus: ignore, updateForm: ignore, disableForm: ignore, enableForm: ignore },
  formMeta: { isFormValid: true, isSubmitting: false, focusedField: null, fieldValidation: {} },
};

interface Report<Values extends object> extends Pick<FormReport, 'formMeta'> {
  formData: FormDraft<Values>;
  formActions: FormAPIActions<Values>;
}

/**
 * The form of a screen: `Form` goes around everything, and in it `FormScrollView` around the fields (those of
 * `formFields`) and the `ButtonFormSubmit`. `Values` says which fields there are, and what they hold.
 *
 *     const [{ Form, FormScrollView }, { formData, formMeta }] = useForm<Member>();
 *     <QHDatePickerFormField<Member> field="birthdate" />
 */
export const useForm = <Values extends object>() => {
  const [report, setReport] = useState(NO_REPORT);
  // Made once: another component in its place would lose what the member has typed.
  const [HostedForm] = useState(() => (props: FormProps<Values>) => (
    <Form {...(props as FormProps)} onReport={setReport} />
  ));
  return [{ Form: HostedForm, FormScrollView }, report as Report<Values>] as const;
};
