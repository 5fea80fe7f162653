/*
 * Confirms that an institution has been linked through Yodlee and reports this as an impression.
 * Two sources feed it: the title takes its name from the provider details, the impression its
 * institution from the portal.
 */
import type { Provider } from 'auth-tools/types';
import { iceCreamTruck } from '@/Images/accountLinking';
import { t } from '@/i18n';
import { ApplicationStyles } from '@/theme';
import type { LinkingPortal } from '../linkingRecords';
import { ContainerWithSecurityFooter } from '../shared/ContainerWithSecurityFooter';
import { InstitutionImpression } from '../shared/InstitutionImpression';
import { YodleeResult } from './YodleeResult';

interface Props {
  /**
   * Without it, or without a name in it, the title is filled with an empty name.
   */
  providerDetails?: Provider;
  /**
   * Can be missing while the success is still shown; the impression then gets an empty institution
   * and no error code.
   */
  financialPortal?: LinkingPortal | null;
  onPrimaryCTA: () => void;
}

export function YodleeSuccessScreen({ providerDetails, financialPortal, onPrimaryCTA }: Props) {
  return (
    <InstitutionImpression
      entityName="institution_linked"
      institution={financialPortal?.marketplaceInstitution ?? {}}
      source="yodlee"
      state="active"
      errorCode={financialPortal?.errorMessage}
    >
      <ContainerWithSecurityFooter customStyles={ApplicationStyles.screen.onboardingContainer}>
        <YodleeResult
          image={iceCreamTruck}
          title={t('yodleeSuccessTitle', { providerName: providerDetails?.name ?? '' })}
          description={t('yodleeSuccessDescription')}
          buttonText={t('successButtonText')}
          onPress={onPrimaryCTA}
        />
      </ContainerWithSecurityFooter>
    </InstitutionImpression>
  );
}
