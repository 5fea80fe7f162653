/*
 * Shows a bank's login form and hands the answers to onLogin. They are held in this component's
 * state: a change merges in one field, and submitting sends them with the provider id through
 * useSave. The impression around the form gets the institution, the linking state and the status
 * code. Without a login form nothing is drawn.
 */
import { getAllProviderAccounts } from 'auth-tools/selectors';
import type { LoginFormState, ProviderId } from 'auth-tools/types';
import { useState } from 'react';
import { useSave } from '@/components/forms';
import { getIsFeatureFlagEnabled } from '@/graphql/featureFlags';
import { t } from '@/i18n';
import { useMember } from '@/store/useMember';
import type { ProviderDetails } from '../flows/providerDetailsByProviderIdVar';
import { getAnalyticsAccountLinkingStateFromProviderAccountsForProvider } from '../public/linkingAnalytics';
import { InstitutionImpression } from '../shared/InstitutionImpression';
import { DAG_PREFILLED_LOGIN_FORM_STATE } from './testBankLogins';
import { YodleeFormScreen } from './YodleeFormScreen';

interface Props {
  providerDetails?: ProviderDetails;
  onLogin: (login: { providerId: ProviderId; loginFormState: LoginFormState }) => Promise<unknown>;
}

/** What the member types stays on this screen until it is sent: it is in no store and no event. */
export function YodleeLoginScreen({ providerDetails: provider = {}, onLogin }: Props) {
  const providerId = provider.id ?? '';
  const providerName = provider.name ?? '';
  // Worked out from the member's existing accounts for this provider, and used for the impression
  // alone.
  const linkingState = useMember((identity) =>
    getAnalyticsAccountLinkingStateFromProviderAccountsForProvider(getAllProviderAccounts(identity), provider),
  );
  // The initializer runs on the first render only, so a prefill neither overwrites typing nor
  // follows a later change of provider. It needs the DevMenu flag and an entry for this provider;
  // otherwise the form starts empty.
  const [loginFormState, setFormState] = useState<LoginFormState>(
    () => (getIsFeatureFlagEnabled('DevMenu') && DAG_PREFILLED_LOGIN_FORM_STATE[providerId]) || {},
  );
  const [logIn] = useSave({ send: onLogin, canLeave: true });
  // Has to stay below the hooks: React needs the same hooks on each render, also when the login
  // form arrives later.
  if (!provider.login_form) return null;

  // onChange merges through an updater function, so two changes before the next render both
  // survive; spreading loginFormState itself would lose the first.
  return (
    <InstitutionImpression
      entityName="institution_link_login"
      institution={{
        id: provider.marketplaceInstitutionId ?? undefined,
        externalId: String(providerId),
        name: providerName,
        loginUrl: provider.login_url,
      }}
      source="yodlee"
      step="login"
      state={linkingState}
      errorCode={provider.status_code}
    >
      <YodleeFormScreen
        title={t('yodleeLoginScreenTitle', { providerName })}
        subtitle={t('yodleeLoginScreenSubtitle', { providerName })}
        buttonTitle={t('yodleeLinkAccount')}
        provider={provider}
        formStructure={provider.login_form}
        formState={loginFormState}
        onChange={(id, value) => setFormState((answers) => ({ ...answers, [id]: value }))}
        onSubmit={() => logIn({ providerId, loginFormState })}
      />
    </InstitutionImpression>
  );
}
