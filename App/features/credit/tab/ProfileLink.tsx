/*
 * Draws the row that leads from the credit tab to the simulator or to the report. One table holds
 * everything in which the two differ, and the component looks up its entry by name.
 */
import { trackLegacyAmplitudeEvent } from '@/analytics/legacy';
import { Cell } from '@/components/cells/Cell';
import { ImpressionWrapper } from '@/components/impressions';
import { CREDIT_SCORE_CARD_TYPES } from '@/constants/credit';
import { calculator, report } from '@/Images/credit';
import { t } from '@/i18n';
import { ScreenConfigs } from '@/navigation/screenConfigs';
import { useNavigate } from '@/navigation/useNavigate';
import { DesignTokens } from '@/theme';
import { CREDIT_EVENTS } from '../shared/creditEvents';

const { colors } = DesignTokens;

/**
 * The keys are also the type of the "to" prop, so a new entry can be used at once. The positions
 * in the payloads are fixed and don't follow the index that a section has in the list.
 */
const LINKS = {
  simulator: {
    name: 'CreditSimulatorCell',
    title: t('creditSimulationsScreenTitle'),
    icon: calculator,
    screen: ScreenConfigs.CreditScore.CreditSimulations,
    cardType: CREDIT_SCORE_CARD_TYPES.SIMULATIONS,
    entityName: 'credit_simulator_cta',
    payload: { section_position: 3, section_name: 'credit_simulator' },
  },
  report: {
    name: 'CreditReportCell',
    title: t('creditReportScreenTitle'),
    icon: report,
    screen: ScreenConfigs.CreditScore.Report,
    cardType: CREDIT_SCORE_CARD_TYPES.REPORT,
    entityName: 'full_credit_report_cta',
    payload: { section_position: 4, section_name: 'full_credit_report' },
  },
};

interface Props {
  to: keyof typeof LINKS;
  /** Without a score there is nothing to open, and a press starts the activation. */
  isEmptyState: boolean;
  /**
   * Absent during the onboarding. A press in the sample is then tracked but leads nowhere.
   */
  startTu?: () => void;
}

export function ProfileLink({ to, isEmptyState, startTu }: Props) {
  const { push } = useNavigate();
  const { name, title, icon, screen, cardType, entityName, payload } = LINKS[to];
  const open = () => {
    // Comes before the choice below, so a press counts whether it opens the screen or starts the
    // activation.
    trackLegacyAmplitudeEvent(CREDIT_EVENTS.TAP_CARD, { cardType });
    if (isEmptyState) startTu?.();
    else push(screen);
  };
  return (
    <ImpressionWrapper
      eventType="element_impression"
      entityName={entityName}
      payload={payload}
      shouldFlexContainer={false}
    >
      <Cell
        automationNodeName={name}
        title={title}
        imageSource={icon}
        imageTintColor={colors.blue}
        hasBorderTop
        useRightArrow
        onPress={open}
      />
    </ImpressionWrapper>
  );
}
