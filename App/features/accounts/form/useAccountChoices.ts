import { useReactiveVar } from '@apollo/client';
import { useState } from 'react';
import { userFinancialAccountFormDataVar } from '../flows/userFinancialAccountFormDataVar';

/** The account as the form began with it, and with what the member has chosen on other screens since. */
export const useAccountChoices = () => {
  const shared = useReactiveVar(userFinancialAccountFormDataVar);
  const [snapshot] = useState(shared);
  const [choices, setChoices] = useState(shared);
  // It is another's while a second form lies over this one, and once the flow has ended and its form is on its way out.
  if (shared !== choices && shared.owner === snapshot.owner) setChoices(shared);
  return { snapshot, choices };
};
