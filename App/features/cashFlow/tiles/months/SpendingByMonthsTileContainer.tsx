/*
 * Connects the month comparison tile to the store and to navigation. The tile and both of its
 * labels lead to the same screen.
 */
import { useSelector } from 'react-redux';
import { ScreenConfigs } from '@/navigation/screenConfigs';
import { useNavigate } from '@/navigation/useNavigate';
import { getCurrentMonthSpendingByDay, getPreviousMonthSpendingByDay } from '../../tab/monthSelectors';
import { SpendingByMonthsTile } from './SpendingByMonthsTile';

/** The tile with the member's own months; nothing until both are known. */
export function SpendingByMonthsTileContainer() {
  const current = useSelector(getCurrentMonthSpendingByDay);
  const previous = useSelector(getPreviousMonthSpendingByDay);
  const { push } = useNavigate();
  // An empty series stands for unknown data here. This return has to stay below the hooks, since
  // React needs them called in the same order on each render.
  if (current.length === 0 || previous.length === 0) return null;

  const open = () => push(ScreenConfigs.Spending.SpendingByMonths);
  return (
    <SpendingByMonthsTile
      currentMonthSpendingData={current}
      previousMonthSpendingData={previous}
      onPress={open}
      onPressCurrentMonthLabel={open}
      onPressPreviousMonthLabel={open}
    />
  );
}
