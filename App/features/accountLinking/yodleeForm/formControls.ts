import type { LoginFormState } from 'auth-tools/types';
import type { ValidatedTextInputHandle } from '@/components/inputs/ValidatedTextInput';

export type FieldId = string | number;

/** What every field of a bank's form knows of the whole. */
export interface FormControls {
  formState: LoginFormState;
  providerName: string;
  onChange: (id: FieldId, value: string | number) => void;
  onFocusTextField?: (id: FieldId) => void;
  /** The member pressed the return key in this field. */
  goToNextField: (id: FieldId) => void;
  registerTextInput: (id: FieldId, input: ValidatedTextInputHandle | null) => void;
  isFinalInput: (id: FieldId) => boolean;
}
