/*
 * Tells the member that their institution is missing and offers two ways on, linking another
 * account or closing. It names no institution, so the prompt gets none.
 */
import { StyleSheet } from 'react-native';
import { Button } from '@/components/buttons/Button';
import { ButtonTypes } from '@/components/buttons/ButtonTypes';
import { t } from '@/i18n';
import { useLeaveScreen } from '@/navigation/useLeaveScreen';
import { InstitutionPrompt } from './InstitutionPrompt';

interface Props {
  onLinkAnotherAccount?: () => void;
  onClose?: () => void;
}

export function PlaidMissingInstitutionScreen({ onLinkAnotherAccount, onClose }: Props) {
  // Called even when both handlers are given, since a hook must run on every render. Either button
  // falls back to it when its own handler is missing.
  const leave = useLeaveScreen();
  return (
    <InstitutionPrompt title={t('plaidMissingInstitutionTitle')} subtitle={t('plaidMissingInstitutionSubtitle')}>
      <Button onPress={onLinkAnotherAccount ?? leave}>{t('plaidMissingInstitutionLinkAnotherButton')}</Button>
      <Button type={ButtonTypes.LightGreen} onPress={onClose ?? leave} style={styles.second}>
        {t('plaidMissingInstitutionCloseButton')}
      </Button>
    </InstitutionPrompt>
  );
}

const styles = StyleSheet.create({ second: { marginTop: 0 } });
