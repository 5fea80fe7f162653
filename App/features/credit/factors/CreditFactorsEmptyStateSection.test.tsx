/*
 * Checks the row texts of the empty state with two percentages and one plain count, which must
 * stay without a sign.
 */
import { screen } from '@testing-library/react-native';
import { renderInScreen } from '@/testing/renderInScreen';
import { CreditFactorsEmptyStateSection } from './CreditFactorsEmptyStateSection';

it('keeps the percent signs of the sample factors', () => {
  renderInScreen(<CreditFactorsEmptyStateSection />);
  for (const text of ['8% used', '90% made on time', '1 derogatory mark']) expect(screen.getByText(text)).toBeTruthy();
});
