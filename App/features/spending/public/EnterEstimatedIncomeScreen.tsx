import { getCashFlowProjection } from 'auth-tools/actions/spending';
import { getHasSyncedTransactions, getMonthlyProjectedEarning } from 'auth-tools/selectors';
import { useSelector } from 'react-redux';
import { useFormOutcome } from '@/components/forms/useFormOutcome';
import { useOnce } from '@/components/hooks';
import { LoadableScreen } from '@/components/LoadableScreen';
import { PageImpression } from '@/navigation/PageImpression';
import { getEffectiveDate } from '@/store/selectors';
import { useAppDispatch } from '@/store/useAppDispatch';
import { useIsRequestPending } from '@/store/useIsRequestPending';
import { useMember } from '@/store/useMember';
import { EstimatedIncomeForm, type EstimatedIncomeOptions, INCOME_FORM_NAME } from '../income/EstimatedIncomeForm';

export interface EnterEstimatedIncomeScreenProps extends EstimatedIncomeOptions {
  entityName?: string;
}

/** The monthly income that cash flow counts on: what the member states, or what their deposits suggest. */
export function EnterEstimatedIncomeScreen({
  entityName = 'enter_estimated_income_screen',
  ...options
}: EnterEstimatedIncomeScreenProps) {
  const dispatch = useAppDispatch();
  const date = useSelector(getEffectiveDate);
  // Transactions may finish syncing while the member types: the form stays the one it was.
  const isProjectionOffered = useOnce(useMember(getHasSyncedTransactions));
  const projectedIncome = useMember(getMonthlyProjectedEarning, { date });
  const isLoading = useIsRequestPending(getCashFlowProjection.NAME);
  const reportSubmission = useFormOutcome(INCOME_FORM_NAME);

  const fetchProjection = () => dispatch(getCashFlowProjection({ dayInTargetMonth: date }));

  return (
    <LoadableScreen
      isLoading={isLoading}
      shouldRenderContent={!isProjectionOffered || projectedIncome != null}
      // Made of no transactions, it would be 0, and cash flow would take that for the member's income.
      handleRefresh={isProjectionOffered ? fetchProjection : undefined}
    >
      <PageImpression entityName={entityName}>
        <EstimatedIncomeForm
          {...options}
          projectedMonthlyIncome={isProjectionOffered ? projectedIncome : undefined}
          onStartSave={reportSubmission}
        />
      </PageImpression>
    </LoadableScreen>
  );
}
