import { FDPTransactionDetailsScreen } from './FDPTransactionDetailsScreen';
import type { TransactionDetailsProps } from './TransactionDetailsProps';
import { YodleeTransactionDetailsScreen } from './YodleeTransactionDetailsScreen';

interface Props extends TransactionDetailsProps {
  /** False: the transaction is read through GraphQL, not from the store. */
  isLegacy?: boolean;
}

/** One transaction. */
export const TransactionDetailsScreen = ({ isLegacy = true, ...props }: Props) =>
  isLegacy ? <YodleeTransactionDetailsScreen {...props} /> : <FDPTransactionDetailsScreen {...props} />;
