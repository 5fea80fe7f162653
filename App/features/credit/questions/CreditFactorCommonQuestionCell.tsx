/*
 * Draws one question as a row that opens its answer and reports the press. It is shared by the
 * full list and by the short one on the factor's screen.
 */
import { trackLegacyAmplitudeEvent } from '@/analytics/legacy';
import { Cell } from '@/components/cells/Cell';
import { ScreenConfigs } from '@/navigation/screenConfigs';
import { useNavigate } from '@/navigation/useNavigate';
import { withProps } from '@/navigation/withProps';
import type { CreditFactorKey } from '@/store/facts/creditFacts';
import { CREDIT_EVENTS, getFactorTrackingData } from '../shared/creditEvents';
import type { CommonQuestion } from '../shared/factorRecords';

interface Props {
  commonQuestion: CommonQuestion;
  creditFactor: CreditFactorKey;
  index: number;
}

export function CreditFactorCommonQuestionCell({ commonQuestion, creditFactor, index }: Props) {
  const { push } = useNavigate();
  // The answer screen gets the whole question, so it has nothing to look up; analytics gets only
  // the key.
  const open = () => {
    push(withProps(ScreenConfigs.CreditScore.FactorCommonQuestion, { commonQuestion }));
    trackLegacyAmplitudeEvent(CREDIT_EVENTS.FACTORS.FAQ.VIEW_ANSWER, {
      ...getFactorTrackingData(creditFactor),
      commonQuestion: commonQuestion.key,
    });
  };
  // Each row draws its bottom border, so only the first needs one on top. The index must therefore
  // start at 0 in each list.
  return (
    <Cell
      index={index}
      title={commonQuestion.question ?? undefined}
      titleNumberOfLines={2}
      hasBorderTop={index === 0}
      hasBorderBottom
      useRightArrow
      onPress={open}
    />
  );
}
