import { useSelector } from 'react-redux';
import { useScreen } from 'shell/navigation';
import { createNamedLogger } from '@/boot/logging';
import { Cell } from '@/components/cells/Cell';
import { Section } from '@/components/layout/Section';
import { modal } from '@/fsm/base';
import { creditBureauMark } from '@/Images/illustrations';
import { t } from '@/i18n';
import { ScreenConfigs } from '@/navigation/screenConfigs';
import { useNavigate } from '@/navigation/useNavigate';
import { getIsTUActiveFromIdentity, getIsTUBlocked } from '@/store/selectors/creditScore';
import { DesignTokens } from '@/theme';
import { getIsDeletingTU } from './getIsDeletingTU';

const { colors } = DesignTokens;
const logger = createNamedLogger('ManageAccountsScreen');

const activateCreditScore = async (containerId: string) => {
  try {
    const { TuActivationFSM } = await import('@/features/tuActivation/flows/TuActivationFSM');
    modal(TuActivationFSM).create({ containerId }).$performNextTransition();
  } catch (error) {
    logger.error('The activation did not start', error);
  }
};

export function FDPManageAccountsTUSection() {
  const { containerId } = useScreen();
  const { push } = useNavigate();
  const isTUActive = useSelector(getIsTUActiveFromIdentity);
  const isTUBlocked = useSelector(getIsTUBlocked);
  const isDeletingTU = useSelector(getIsDeletingTU);
  if (isTUBlocked) return null;

  return (
    <Section label={t('creditAccountsSectionLabel')}>
      {isTUActive ? (
        <Cell
          title={t('transunion')}
          imageSource={creditBureauMark}
          detail={isDeletingTU ? t('removing') : null}
          detailColor={colors['neutral-darker']}
          useRightArrow
          onPress={() => push(ScreenConfigs.FinancialData.TUDetails)}
        />
      ) : (
        <Cell
          title={t('manageAccountsLinkTUPrompt')}
          titleColor={colors.blue}
          onPress={() => activateCreditScore(containerId)}
        />
      )}
    </Section>
  );
}
