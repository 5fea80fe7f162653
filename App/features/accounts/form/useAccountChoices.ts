import { useReactiveVar } from '@apollo/client';
import { useState } from 'react';
import { NO_ACCOUNT_FORM_DATA, userFinancialAccountFormDataVar } from '../flows/userFinancialAccountFormDataVar';

/** The account as the form began with it, and with what the member has chosen on other screens since. */
export const useAccountChoices = () => {
  const shared = useReactiveVar(userFinancialAccountFormDataVar);
  const [snapshot] = useState(shared);
  const [choices, setChoices] = useState(shared);
  // The flow's end empties the shared value while the form is still on its way out.
  if (shared !== choices && shared !== NO_ACCOUNT_FORM_DATA) setChoices(shared);
  return { snapshot, choices };
};
