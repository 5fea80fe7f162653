/*
 * Shows the new account's name and balance on the shared confirmation view, whose press calls
 * onSubmit.
 */
import { AddAssetConfirmation } from '../public/AddAssetConfirmation';

interface Props {
  name: string;
  /** Dollars, negative for a debt. */
  balance: number;
  onSubmit: () => void;
}

export const AddFinancialAccountConfirmationScreen = ({ name, balance, onSubmit }: Props) => (
  <AddAssetConfirmation name={name} amount={balance} onPress={onSubmit} />
);
