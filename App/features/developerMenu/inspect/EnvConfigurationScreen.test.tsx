/*
 * Checks that the configuration screen sorts the settings by name and masks the values of those
 * with telling names, against a mocked environment.
 */
import { render, screen } from '@testing-library/react-native';
import { EnvConfigurationScreen } from './EnvConfigurationScreen';

jest.mock('@/constants/environment', () => ({
  environment: {
    QH_SITE_URL: 'https://site.test/',
    GOOGLE_PLACES_KEY: 'secret-1',
    IDENTITY_ANTIFRAUD_PASS: 'secret-2',
    DAG_16441_LOGIN: 'secret-3',
  },
}));

it('lists the settings by name, without the secret ones', () => {
  render(<EnvConfigurationScreen />);
  // The pattern picks out the names alone, since neither the mask nor the site's address consists
  // of capitals, digits and underscores.
  expect(screen.getAllByText(/^[A-Z_\d]+$/).map(({ children }) => children[0])).toEqual([
    'DAG_16441_LOGIN',
    'GOOGLE_PLACES_KEY',
    'IDENTITY_ANTIFRAUD_PASS',
    'QH_SITE_URL',
  ]);
  expect(screen.getByText('https://site.test/')).toBeTruthy();
  expect(screen.queryByText(/secret/)).toBeNull();
});
