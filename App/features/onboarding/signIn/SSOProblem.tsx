import { ScrollView } from 'react-native';
import { Button } from '@/components/buttons/Button';
import { ButtonTypes } from '@/components/buttons/ButtonTypes';
import { ContactSupport } from '@/components/text/ContactSupport';
import { TitleSubtitleView } from '@/components/text/TitleSubtitleView';
import { t } from '@/i18n';
import { useNavigate } from '@/navigation/useNavigate';
import { ApplicationStyles } from '@/theme';

/** Why the member can't get in with Apple or Google, and a way back to where they came from. */
export function SSOProblem({ title, subtitle }: { title: string; subtitle?: string }) {
  const { close } = useNavigate();
  return (
    <ScrollView style={ApplicationStyles.screen.mainContainer}>
      <TitleSubtitleView title={title} subtitle={subtitle} />
      <Button type={ButtonTypes.LightGreen} onPress={close}>
        {t('tryAgain')}
      </Button>
      <ContactSupport />
    </ScrollView>
  );
}
