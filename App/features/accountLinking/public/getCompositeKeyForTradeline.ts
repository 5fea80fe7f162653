type KeyPart = 'composite_key' | 'subscriber_code_hash' | 'account_number_hash' | 'credit_type';

/** What tells an account of the credit report from the others, also in the next report. */
export const getCompositeKeyForTradeline = (tradeline?: Partial<Record<KeyPart, string | null>> | null) => {
  if (!tradeline) return undefined;
  const { composite_key, subscriber_code_hash, account_number_hash, credit_type } = tradeline;
  return composite_key || [subscriber_code_hash, account_number_hash, credit_type].join('');
};
