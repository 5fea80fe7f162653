/*
 * Pins how negative totals read: -0.3 dollars rounds to "$0" without a minus sign, while -12 keeps
 * its minus in front of the dollar sign.
 */
import { screen } from '@testing-library/react-native';
import { renderInScreen } from '@/testing/renderInScreen';
import { SpendingSummary } from './SpendingSummary';

it.each([
  [-0.3, '$0 on everything'],
  [-12, '-$12 on everything'],
])('says of %s dollars "%s"', (monthAmount, text) => {
  const total = { monthName: 'March', monthAmount, viewFilter: {}, isFetchingRollups: false, isCurrentMonth: true };
  renderInScreen(<SpendingSummary {...total} />);
  expect(screen.getByText(text)).toBeTruthy();
});
