import { useState } from 'react';
import { Form, type FormProps, type FormReport } from './Form';
import { FormScrollView } from './FormScrollView';

const ignore = () => {};

/** Until the form has been drawn. */
const NO_REPORT: FormReport = {
  formData: {},
  formActions: { resetForm: ignore, clearFocus: ignore, updateForm: ignore, disableForm: ignore, enableForm: ignore },
  formMeta: { isFormValid: true, isSubmitting: false, focusedField: null, fieldValidation: {} },
};

interface Report<Values> extends FormReport {
  formData: { readonly [Field in keyof Values]?: Values[Field] | null };
}

/**
 * The form of a screen: `Form` goes around everything, and in it `FormScrollView` around the fields (those of
 * `formFields`) and the `ButtonFormSubmit`. `Values` says what the fields hold.
 *
 *     const [{ Form, FormScrollView }, { formData, formMeta }] = useForm<{ birthdate: string }>();
 */
export const useForm = <Values extends object = Record<string, unknown>>() => {
  const [report, setReport] = useState(NO_REPORT);
  // Made once: another component in its place would lose what the member has typed.
  const [HostedForm] = useState(() => (props: FormProps) => <Form {...props} onReport={setReport} />);
  return [{ Form: HostedForm, FormScrollView }, report as Report<Values>] as const;
};
