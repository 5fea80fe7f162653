/*
 * Follows the bell from badged to plain against the test server, using its accessibility label as
 * the sign.
 */
import { screen } from '@testing-library/react-native';
import { AppText } from '@/components/text/AppText';
import { getApolloClient } from '@/graphql/client';
import { GetUserInsightsDocument } from '@/graphql/generated/operations';
import { setSeen } from '@/graphql/policies/insightEvents';
import { renderInScreen } from '@/testing/renderInScreen';
import { startTestServer } from '@/testing/startTestServer';
import { useGetTopBarWithNotifications } from './useGetTopBarWithNotifications';

startTestServer();

/**
 * Kept outside the component so that the hook's memo gets the same object on each render.
 */
const BASE = {};

function Bell() {
  const [, { screenConfig }] = useGetTopBarWithNotifications(undefined, BASE);
  return <AppText>{screenConfig.topBar?.rightButton?.accessibilityLabel}</AppText>;
}

it('badges the bell until every insight has been seen', async () => {
  const { data } = await getApolloClient().query({ query: GetUserInsightsDocument });
  const { setVisible } = renderInScreen(<Bell />);
  // The hook skips the first time the screen is visible, so only leaving and returning makes it
  // read the insights.
  const comeBack = () => {
    setVisible(false);
    setVisible(true);
  };
  comeBack();
  expect(screen.getByText('Alerts, some unread')).toBeOnTheScreen();

  // Marking them notifies no watcher, hence the second return.
  data.userInsights?.userInsights?.forEach(setSeen);
  comeBack();
  expect(screen.getByText('Alerts')).toBeOnTheScreen();
});
