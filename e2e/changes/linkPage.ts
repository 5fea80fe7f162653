import type { PhonePage } from '../phone/PhonePage';

/** As the page reports on which a member links a bank. */
export const report = (page: PhonePage, kind: 'event' | 'connected' | 'exit', facts: Record<string, string> = {}) =>
  page.openInWebView(`plaidlink://${kind}?${new URLSearchParams(facts)}`);

export const connectBank = (page: PhonePage) =>
  report(page, 'connected', {
    institution_id: 'ins_copperfield',
    institution_name: 'Copperfield Bank',
    public_token: 'public',
    accounts: '[]',
  });
