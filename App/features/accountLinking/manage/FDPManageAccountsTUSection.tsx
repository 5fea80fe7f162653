/*
 * Shows the member's credit bureau connection as a single row. When it is active the row opens its
 * details; otherwise it starts the activation flow. Nothing is rendered for a blocked member.
 */
import { getIsTUBlocked, isActive } from 'auth-tools/selectors';
import { useSelector } from 'react-redux';
import { Cell } from '@/components/cells/Cell';
import { Section } from '@/components/layout/Section';
import { modal } from '@/fsm/base';
import { useStartFlow } from '@/fsm/useStartFlow';
import { creditBureauMark } from '@/Images/illustrations';
import { t } from '@/i18n';
import { ScreenConfigs } from '@/navigation/screenConfigs';
import { useNavigate } from '@/navigation/useNavigate';
import { useMember } from '@/store/useMember';
import { DesignTokens } from '@/theme';
import { getIsDeletingTU } from './getIsDeletingTU';

const { colors } = DesignTokens;

/**
 * The flow's module is imported on the first press, so showing this section doesn't load it. The
 * modal is created only once the import has resolved.
 */
const activateCreditScore = async (containerId: string) => {
  const { TuActivationFSM } = await import('@/features/tuActivation/flows/TuActivationFSM');
  modal(TuActivationFSM).create({ containerId }).$performNextTransition();
};

export function FDPManageAccountsTUSection() {
  const startFlow = useStartFlow();
  const { push } = useNavigate();
  const isTUActive = useMember(isActive);
  const isTUBlocked = useMember(getIsTUBlocked);
  const isDeletingTU = useSelector(getIsDeletingTU);
  // Has to stay below the hooks: React needs the same hooks in the same order on every render,
  // also when the member becomes blocked in between.
  if (isTUBlocked) return null;

  // During a removal the row still opens the details and merely carries the removing label.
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
          onPress={() => startFlow(activateCreditScore)}
        />
      )}
    </Section>
  );
}
