/*
 * Draws the four rows of a bill's facts and carries out the changes to two of them. The due date's
 * pill switches between paid and unpaid at once. The category's pill opens the pickers, which call
 * back into this code when the member saves. Either change is dispatched to the store together
 * with the previous value, and then tracked.
 */
import { changeBillCategory, setBillPaidDate } from 'auth-tools/actions/bills';
import { getIsBillMarkedAsPaid } from 'auth-tools/bills';
import type { Bill } from 'auth-tools/types';
import dayjs from 'dayjs';
import { useScreen } from 'shell/navigation';
import { analytics } from '@/analytics';
import { LEGACY_AMPLITUDE_EVENT_CONFIGS } from '@/analytics/events';
import { trackLegacyAmplitudeEvent } from '@/analytics/legacy';
import type { PressEvent } from '@/components/buttons/Touchable';
import { Cell } from '@/components/cells/Cell';
import { ImpressionWrapper } from '@/components/impressions';
import { ABBREV_FULL_DATE_FORMAT } from '@/constants/dates';
import { GLOBAL_ICONS } from '@/constants/icons';
import { formatCurrency } from '@/formatters';
import { categoryTag, recurring } from '@/Images/bills';
import { income } from '@/Images/categories';
import { t } from '@/i18n';
import { ScreenConfigs } from '@/navigation/screenConfigs';
import { useNavigate } from '@/navigation/useNavigate';
import { withProps } from '@/navigation/withProps';
import { useAppDispatch } from '@/store/useAppDispatch';
import { DesignTokens } from '@/theme';
import { BILL_CATEGORY_VISUALS } from '../category/billCategories';
import { findBillCategoryVisual } from '../category/findBillCategoryVisual';
import { getFrequencyName } from '../getFrequencyName';
import { PillCell } from './PillCell';

const { colors } = DesignTokens;
const { BILLS } = LEGACY_AMPLITUDE_EVENT_CONFIGS.CASH_DASH;
const ICON_COLOR = colors['neutral-dark'];

interface Props {
  billId: string;
  bill: Bill;
}

/** Amount, frequency, due date and category. The last two are changed right here. */
export function BillDetailsRows({ billId, bill }: Props) {
  return (
    <>
      <Cell
        index={0}
        title={t('amount')}
        detail={formatCurrency(bill.amount, true)}
        imageSource={income}
        imageTintColor={ICON_COLOR}
      />
      <Cell
        index={1}
        title={t('frequency')}
        detail={getFrequencyName(bill)}
        imageSource={recurring}
        imageTintColor={ICON_COLOR}
      />
      <DueDateRow billId={billId} bill={bill} />
      <CategoryRow billId={billId} bill={bill} />
    </>
  );
}

/**
 * A bill with a next due date gets a pill to mark it as paid; one without shows its base due date
 * in a plain row.
 */
function DueDateRow({ billId, bill }: Props) {
  const dispatch = useAppDispatch();
  const { next_due_date: nextDueDate, paid_date: previousPaidDate, name } = bill;
  const date = dayjs(nextDueDate ?? bill.base_due_date).format(ABBREV_FULL_DATE_FORMAT);
  // Shared by both forms of the row, so that position and icon stay the same in either.
  const row = { index: 2, imageSource: GLOBAL_ICONS.event, imageTintColor: ICON_COLOR };
  // Without a next due date there is no date to store as the paid date, so nothing can be pressed.
  // The return comes after the hook, which has to run on every render.
  if (!nextDueDate) return <Cell {...row} title={t('dueDate')} detail={date} />;

  const isPaid = getIsBillMarkedAsPaid(bill);
  const toggleBillPaidStatus = ({ navigationSourceImpressionId }: PressEvent) => {
    // The paid date is the due date that the payment covers, not the day of the press: a bill due
    // on the 10th and marked on the 7th gets the 10th. Unmarking sends null.
    dispatch(setBillPaidDate({ billId, newPaidDate: isPaid ? null : nextDueDate, previousPaidDate }));
    // The position is the state after the press, as is willMarkAsPaid below: an unpaid bill
    // reports true.
    analytics.track('toggle_interacted', {
      entity_name: 'bill_payment_status',
      impression_id: navigationSourceImpressionId,
      action: 'toggle',
      interaction_type: 'press',
      additional_attributes: { toggle_position: !isPaid },
    });
    trackLegacyAmplitudeEvent(BILLS.TOGGLE_PAID_STATUS, { billId, name, willMarkAsPaid: !isPaid });
  };

  return (
    <PillCell
      {...row}
      title={t('nextDueOn', { date })}
      pillText={t(isPaid ? 'paid' : 'unpaid')}
      pillIconSource={isPaid ? GLOBAL_ICONS.check : undefined}
      pillIconTintColor={colors['green-light']}
      onPress={toggleBillPaidStatus}
    />
  );
}

/**
 * Shows the category and opens the first picker, which is told this screen's id so that the second
 * can return here.
 */
function CategoryRow({ billId, bill }: Props) {
  const dispatch = useAppDispatch();
  const { screenId } = useScreen();
  const { push } = useNavigate();
  const { name, category, subcategory } = bill;
  // The fallback is for display. A bill with a null or unknown category looks like OTHER, while
  // the code below still sends its own value as the previous category.
  const visual = findBillCategoryVisual(category) ?? BILL_CATEGORY_VISUALS.OTHER;

  // Runs when the second picker saves, not when this row is pressed. The previous values are those
  // of the render in which the pickers were opened. The names differ between the two calls,
  // previousCategory in the action and prevCategory in the event, so the shared object holds just
  // the new values.
  const onChangeCategory = (newCategory: string, newSubcategory: string | null) => {
    const change = { billId, newCategory, newSubcategory };
    dispatch(changeBillCategory({ ...change, previousCategory: category, previousSubcategory: subcategory }));
    trackLegacyAmplitudeEvent(BILLS.RECATEGORIZE_BILL, {
      ...change,
      name,
      prevCategory: category,
      prevSubcategory: subcategory,
    });
  };
  const onPressCategory = () =>
    push(
      withProps(ScreenConfigs.Spending.SelectBillCategory, { bill, billDetailsScreenId: screenId, onChangeCategory }),
    );

  // The impression carries the bill's own category in lower case, or undefined if it has none,
  // even where the pill shows OTHER.
  return (
    <ImpressionWrapper
      eventType="bill_category_impression"
      entityName="bill_category_icon"
      payload={{ element_position: 3, additional_attributes: { bill_category: category?.toLowerCase() } }}
      shouldFlexContainer={false}
    >
      <PillCell
        index={3}
        title={t('category')}
        imageSource={categoryTag}
        imageTintColor={ICON_COLOR}
        pillText={visual.name}
        pillIconSource={visual.icon}
        pillIconTintColor={ICON_COLOR}
        onPress={onPressCategory}
      />
    </ImpressionWrapper>
  );
}
