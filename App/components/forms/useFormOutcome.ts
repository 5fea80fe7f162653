import { useRef } from 'react';
import { analytics } from '@/analytics';
import { useUnmount } from '../hooks';

/**
 * For a form that is not made with `useForm`: answers the function that reports its submission, and reports the form as
 * cancelled when it goes without one.
 */
export const useFormOutcome = (formName: string) => {
  const isSubmitted = useRef(false);
  useUnmount(() => {
    if (!isSubmitted.current) analytics.track('form_cancelled', { form_name: formName });
  });
  return () => {
    isSubmitted.current = true;
    analytics.track('form_submitted', { form_name: formName });
  };
};
