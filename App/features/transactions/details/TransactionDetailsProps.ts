/** For an opener that keeps its own account of what the member does with the switch. */
export interface HideTransactionListeners {
  trackHideTransactionTooltipOpened?: () => void;
  onHideTransactionToggle?: (change: { isHidden: boolean }) => void;
  onHideTransactionAlertView?: (change: { isHidden: true }) => void;
  onHideTransactionAlertConfirm?: (answer: { isHidden: true; confirmHide: boolean }) => void;
}

export interface TransactionDetailsOptions extends HideTransactionListeners {
  /** Of the page impression. */
  entityName?: string;
  /** The icon is grey. */
  isInactive?: boolean;
  /** The merchant's details lie under this screen: a press on the merchant goes back to them. */
  shouldPopTransactionDetailsOnMerchantPress?: boolean;
  shouldShowTransferDetail?: boolean;
}

export interface TransactionDetailsProps extends TransactionDetailsOptions {
  /** A link may come without it. */
  transactionId?: string;
  onScreenView?: (view: { isHidden?: boolean; hasTransaction: boolean }) => void;
  onRefresh?: () => void;
}
