/*
 * Shows the start of a factor's questions under a section heading, with a link to the full list
 * when some are left out. The rows handle their own presses; only the link is handled here.
 */
import { trackLegacyAmplitudeEvent } from '@/analytics/legacy';
import { Link } from '@/components/buttons/Link';
import { t } from '@/i18n';
import { ScreenConfigs } from '@/navigation/screenConfigs';
import { useNavigate } from '@/navigation/useNavigate';
import { withProps } from '@/navigation/withProps';
import type { CreditFactorKey } from '@/store/facts/creditFacts';
import { CreditFactorSectionHeader } from '../shared/CreditFactorSectionHeader';
import { CREDIT_EVENTS, getFactorTrackingData } from '../shared/creditEvents';
import { creditStyles } from '../shared/creditStyles';
import type { CreditFactorRecord } from '../shared/factorRecords';
import { CREDIT_FACTOR_MAX_ROWS_PER_SECTION } from '../shared/factorSections';
import { CreditFactorCommonQuestionCell } from './CreditFactorCommonQuestionCell';

interface Props extends Pick<CreditFactorRecord, 'commonQuestions'> {
  creditFactor: CreditFactorKey;
}

/** The first questions about a factor, on its screen. */
export function CreditFactorCommonQuestions({ commonQuestions, creditFactor }: Props) {
  const { push } = useNavigate();
  // Hides the heading too, but only when the list is missing; an empty list still gets one.
  if (!commonQuestions) return null;

  // Passes on the full list and not just the rest, so the next screen repeats the questions
  // already shown here.
  const seeMore = () => {
    push(withProps(ScreenConfigs.CreditScore.FactorCommonQuestions, { commonQuestions, creditFactor }));
    trackLegacyAmplitudeEvent(CREDIT_EVENTS.FACTORS.FAQ.SEE_MORE, getFactorTrackingData(creditFactor));
  };
  // The cut and the link use the same limit and must change together. Were it 3, three questions
  // would fill the section without a link, and a fourth would bring the link in place of a row.
  return (
    <>
      <CreditFactorSectionHeader automationNodeName="CommonQuestionsHeader">
        {t('commonQuestions')}
      </CreditFactorSectionHeader>
      {commonQuestions.slice(0, CREDIT_FACTOR_MAX_ROWS_PER_SECTION).map((question, index) => (
        <CreditFactorCommonQuestionCell
          key={question.key}
          commonQuestion={question}
          creditFactor={creditFactor}
          index={index}
        />
      ))}
      {commonQuestions.length > CREDIT_FACTOR_MAX_ROWS_PER_SECTION && (
        <Link automationNodeName="ExpandCommonQuestionsLink" style={creditStyles.rowLink} onPress={seeMore}>
          {t('seeMore')}
        </Link>
      )}
    </>
  );
}
