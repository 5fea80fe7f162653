import { toSnakeCase } from '../casing';
import type { Json } from '../router';
import { createReport } from './credit/report';
import { takeOverReport } from './credit/takeOverReport';
import type { Member } from './member';
import { toProviderAccount } from './providerAccounts';

/** Every push and e-mail setting is on until the member says otherwise. */
const SUBSCRIPTIONS = Object.fromEntries(
  ['push', 'email'].flatMap((channel) =>
    [
      'Enabled',
      'CreditMonitoringEnabled',
      channel === 'push' ? 'MarketingUpdatesEnabled' : 'MarketingEnabled',
      'SpendingAlertsEnabled',
      'TransactionalMarketingEnabled',
      'PersonalizedContentEnabled',
    ].map((setting) => [channel + setting, true]),
  ),
);

/** Profiles that other records tell; what was written to them lies over that. */
const DERIVED: Record<string, (member: Member) => unknown> = {
  tu_authentication_status_profile: ({ credit }) => toSnakeCase(credit.status),
  tu_credit_report_profile: ({ credit, money }) => toSnakeCase(credit.file && createReport(credit.file, money)),
  yodlee_profile: ({ money }) =>
    money.portals.length > 0 ? { provider_accounts: money.portals.map(toProviderAccount) } : null,
  subscription_profile_v3: () => SUBSCRIPTIONS,
  my_quillhaven_profile: ({ appActivity }) => toSnakeCase(appActivity),
  terms_of_service_profile: ({ acceptedTerms }) => ({ tos_acknowledgements: acceptedTerms }),
};

export const readProfile = (member: Member, name: string): Json | null => {
  const derived = DERIVED[name]?.(member) as Json | null | undefined;
  const written = member.profiles[name];
  return derived || written ? { ...derived, ...written } : null;
};

/** Callers send only what changed and keep the reply as the whole profile. */
export const writeProfile = (member: Member, name: string, changes: Json): Json => {
  if (name === 'tu_credit_report_profile' && member.credit.file) takeOverReport(member.credit.file, changes);
  member.profiles[name] = { ...member.profiles[name], ...changes };
  return readProfile(member, name) ?? {};
};
