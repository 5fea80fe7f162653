import { useEffect, useRef } from 'react';
import { useLatest } from 'shell/useLatest';

/** Hears each time the focus moves to another field of the form, or leaves the form. */
export const useFormChange = <Argument>(
  form: { focusedField?: unknown },
  argument: Argument,
  callback: (argument: Argument) => void,
) => {
  const focusedField = form.focusedField ?? null;
  const previousField = useRef<unknown>(null);
  const report = useLatest(() => callback(argument));
  useEffect(() => {
    if (focusedField === previousField.current) return;
    previousField.current = focusedField;
    report.current();
  }, [focusedField, report]);
};
