import type { TextInputChangeEvent } from 'react-native';

/**
 * When a field puts its text in order while the member types, browsers send the caret to the end. It belongs behind
 * the digit that it stood behind.
 */
export const keepCaret = ({ target }: TextInputChangeEvent) => {
  const input: unknown = target;
  if (!(input instanceof HTMLInputElement)) return;
  const { value: typed, selectionEnd } = input;
  // Fields for e-mail addresses don't say where the caret is.
  if (selectionEnd === null || selectionEnd === typed.length) return;
  const digitsBefore = typed.slice(0, selectionEnd).replace(/\D/g, '').length;

  queueMicrotask(() => {
    if (input.value === typed) return;
    const upToCaret = new RegExp(`^\\D*(\\d\\D*?){${digitsBefore}}`).exec(input.value);
    const position = upToCaret?.[0].length ?? input.value.length;
    input.setSelectionRange(position, position);
  });
};
