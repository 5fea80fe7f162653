import { type Context, createContext, useContext } from 'react';
import type { View } from 'react-native';
import type { FormValues } from './formReducer';
import type { FormEvents } from './useFormEvents';

/** The event that a field sends, when its form has a name, each time the member leaves it. */
export interface FieldAnalytics {
  eventType: string;
  /** Further fields of the event. A function gets the value as text; one that must stay secret arrives masked. */
  payload?: object | ((field: { value: string | undefined }) => object);
}

/** By the names of a form's fields. */
export type FieldAnalyticsOf<Values> = { readonly [Field in keyof Values]?: FieldAnalytics };

interface FieldChannel extends FormEvents {
  formName?: string;
  disabled: boolean;
  formData: FormValues;
  fieldAnalytics?: FieldAnalyticsOf<FormValues>;
  disableDefaultFieldAnalytics: boolean;
}

interface SubmitChannel extends Pick<FormEvents, 'onSubmitStart' | 'onSubmitFail' | 'onSubmitSuccess'> {
  isFormValid: boolean;
}

interface ScrollChannel {
  formName?: string;
  /** The field to keep in sight. */
  focusedChild: View | null;
}

/** What a form tells its fields, its submit buttons and its scroll view. Each is drawn anew only for its own news. */
export const FormFieldChannel = createContext<FieldChannel | null>(null);
export const FormSubmitChannel = createContext<SubmitChannel | null>(null);
export const FormScrollChannel = createContext<ScrollChannel | null>(null);

export const useChannel = <Channel>(channel: Context<Channel | null>): Channel => {
  const value = useContext(channel);
  if (!value) throw new Error('Form fields and submit buttons need a form around them');
  return value;
};
