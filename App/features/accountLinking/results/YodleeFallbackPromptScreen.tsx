/*
 * Offers to go on with linking through the fallback, with a single button that hands control back
 * to the caller.
 */
import { Button } from '@/components/buttons/Button';
import { t } from '@/i18n';
import type { LinkingInstitution } from '../linkingRecords';
import { InstitutionPrompt } from './InstitutionPrompt';

interface Props {
  marketplaceInstitution?: LinkingInstitution | null;
  onConfirm: () => void;
}

export function YodleeFallbackPromptScreen({ marketplaceInstitution: institution, onConfirm }: Props) {
  // An institution without a name still takes the first text, with an empty name filled in; only a
  // missing institution selects the other.
  const title = institution
    ? t('yodleeFallbackPromptWithInstitutionTitle', { institutionName: institution.name ?? '' })
    : t('yodleeFallbackPromptWithoutInstitutionTitle');
  return (
    <InstitutionPrompt institution={institution} title={title} subtitle={t('yodleFallbackPromptSubtitle')}>
      <Button onPress={onConfirm}>{t('yodleeFallbackPromptOnConfirmButton')}</Button>
    </InstitutionPrompt>
  );
}
