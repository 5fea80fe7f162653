/*
 * Lets the member say which card product a credit card account is, starting from the offer that
 * the form data hold. The pick lives in local state and reaches the shared data only on submit, so
 * leaving the page drops it. The content waits for both the account and the wallet.
 */
import { useState } from 'react';
import { LoadableScreen } from '@/components/LoadableScreen';
import { APOLLO_FETCH_POLICY } from '@/constants/graphql';
import { IdentifyCreditCardScreen } from '@/features/wallet/public/IdentifyCreditCardScreen';
import { useWalletCards } from '@/features/wallet/public/useWalletCards';
import { useGetFinancialAccountByIdQuery } from '@/graphql/generated/hooks';
import { t } from '@/i18n';
import { PageImpression } from '@/navigation/PageImpression';
import { userFinancialAccountFormDataVar } from '../flows/userFinancialAccountFormDataVar';

interface Props {
  financialAccountId?: string;
  isSelfReported: boolean;
  onSubmit: () => void;
}

/** Which card a credit card account is. The choice goes to the account's form, which saves it. */
export function FinancialAccountWalletCardSelectionScreen({
  financialAccountId = '',
  isSelfReported,
  onSubmit,
}: Props) {
  // The function form reads the shared data on the first render only; afterwards this state goes
  // its own way.
  const [walletCardOffer, setWalletCardOffer] = useState(() => userFinancialAccountFormDataVar().walletCardOffer);
  const wallet = useWalletCards();
  // Cache first, so an account that was loaded before shows without another request.
  const { data, loading, refetch } = useGetFinancialAccountByIdQuery({
    variables: { financialAccountId },
    fetchPolicy: APOLLO_FETCH_POLICY.CACHE_FIRST,
  });
  const account = data?.financialAccountById;

  const submit = () => {
    // Reads the data afresh so that only the offer is replaced. This has to come before onSubmit,
    // which may lead straight to the form.
    userFinancialAccountFormDataVar({ ...userFinancialAccountFormDataVar(), walletCardOffer });
    onSubmit();
  };

  // A refresh fetches both sources again, since either one can be what keeps the content back.
  return (
    <LoadableScreen
      isLoading={loading || wallet.loading}
      shouldRenderContent={!!account && wallet.areKnown}
      refreshOnMount={false}
      handleRefresh={() => Promise.all([refetch(), wallet.refetch()])}
    >
      <PageImpression entityName={isSelfReported ? 'edit_manual_account_subcategory' : 'edit_account_subcategory'}>
        {account && (
          <IdentifyCreditCardScreen
            financialAccount={account}
            selectedOffer={walletCardOffer}
            setSelectedOffer={setWalletCardOffer}
            buttonText={t('reviewChanges')}
            onIdentificationSuccess={submit}
          />
        )}
      </PageImpression>
    </LoadableScreen>
  );
}
