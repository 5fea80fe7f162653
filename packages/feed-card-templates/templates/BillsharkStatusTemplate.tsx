/*
 * Draws how far a bill negotiation has come as a row of three progress bubbles with a footer. The
 * bill's status is turned into one state per step, and the states are then paired with the labels
 * by position. Pressing does something only once the negotiation has succeeded.
 */
import { billsharkLogo } from '@/Images/illustrations';
import { BILLSHARK_STATUS } from '../billshark';
import { CardContainer } from '../components/CardContainer';
import { CardFooter } from '../components/CardFooter';
import { CardProgressBubbles } from '../components/CardProgressBubbles';
import { CardTitle } from '../components/CardTitle';
import { VerticalSpacerView } from '../components/VerticalSpacerView';
import { PROGRESS_STATUS, type ProgressStatus } from '../progressStatus';
import { reportOnPress } from '../reportOnPress';
import type { BillsharkStatusTemplatePropTypes } from '../templateProps';

const { COMPLETE, ERROR, INCOMPLETE } = PROGRESS_STATUS;

/** Of the steps "Submitted", "Negotiating" and "Done". */
const getProgressStatus = (status?: string | null): ProgressStatus[] => {
  // The three endings share a result, since the bubbles show only that the process is over, not
  // how it went. A missing or unknown status counts as just submitted.
  switch (status) {
    case BILLSHARK_STATUS.IN_PROGRESS:
      return [COMPLETE, COMPLETE, INCOMPLETE];
    case BILLSHARK_STATUS.REQUIRES_INFORMATION:
      return [COMPLETE, ERROR, INCOMPLETE];
    case BILLSHARK_STATUS.FAILED:
    case BILLSHARK_STATUS.SUCCESS:
    case BILLSHARK_STATUS.CANCELLED:
      return [COMPLETE, COMPLETE, COMPLETE];
    default:
      return [COMPLETE, INCOMPLETE, INCOMPLETE];
  }
};

/** Where a negotiation stands. Only one that succeeded has details. */
export function BillsharkStatusTemplate({ templateFields, handleCardAction }: BillsharkStatusTemplatePropTypes) {
  const { title, bill, primary_action } = templateFields;
  const statuses = getProgressStatus(bill?.status);
  // Labels and states meet by index, so the label object's order matters and it must have three
  // entries, like the arrays above. For a bill in progress, the labels at 0 and 1 are complete and
  // the one at 2 is incomplete.
  const steps = Object.values(BILLSHARK_STATUS.PROGRESS_LABELS).map((label, id) => ({
    id,
    label,
    status: statuses[id],
  }));
  // Null in the other cases, and for a missing bill, so neither the card nor the footer gets a
  // handler. The bill goes along as the payload.
  const showDetails =
    bill?.status === BILLSHARK_STATUS.SUCCESS ? reportOnPress(handleCardAction, primary_action, { bill }) : null;

  return (
    <CardContainer onPress={showDetails}>
      <CardTitle title={title} imageSource={billsharkLogo} />
      <CardProgressBubbles steps={steps} />
      <VerticalSpacerView spacingSize="SPACING_XL" />
      <CardFooter primaryCta={BILLSHARK_STATUS.CTA} onPressPrimaryCta={showDetails} />
    </CardContainer>
  );
}
