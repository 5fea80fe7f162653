/*
 * Renders `QHImage` with pictures from the web and from the app, and checks the address it asks
 * for, the events it reports and what it draws. Load events are fired by hand, as no picture is
 * fetched here. The tests share one store that starts offline; the test of the reconnection turns
 * it online, and it stays so for what follows.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { PixelRatio } from 'react-native';
import { LEGACY_AMPLITUDE_EVENT_CONFIGS } from '@/analytics/events';
import { trackLegacyAmplitudeEvent } from '@/analytics/legacy';
import { provideStore } from '@/boot/getStore';
import { GLOBAL_ICONS } from '@/constants/icons';
import { NETWORK_STATUS } from '@/constants/network';
import { apiConfig } from '@/sdk/apiConfig';
import { networkStatusChanged } from '@/store/actions/plain';
import { createTestStore } from '@/testing/createTestStore';
import { QHImage, type QHImageProps } from './QHImage';

// Replaces the tracking functions with mocks, so that the calls can be counted and nothing is
// sent.
jest.mock('@/analytics/legacy');

const { IMAGE_LOAD } = LEGACY_AMPLITUDE_EVENT_CONFIGS;
const PNG = 'https://logos.example/bank.png';
/**
 * The ending is in capitals, so an SVG has to be recognised whatever the case of its letters.
 */
const SVG = 'https://logos.example/bank.SVG';

/**
 * Starts offline, which is why the reported details below say `isOffline: true`.
 */
const store = createTestStore({ appStatus: { networkStatus: NETWORK_STATUS.OFFLINE } });
provideStore(() => store);

// Sizes are asked for in pixels, at three to the point here: 40 by 20 becomes 120 by 60, and 30 by
// 20 becomes 90 by 60. With a width alone the settings stay empty, but their place between the
// slashes remains.
it.each<[string, QHImageProps, string]>([
  [
    'an SVG as large as its source says',
    { source: { uri: SVG, width: 40, height: 20, fit: 'inside' } },
    'width=120,height=60,fit=inside',
  ],
  [
    'an SVG as large as its style says',
    { source: { uri: SVG }, style: { width: 30, height: 20 } },
    'width=90,height=60',
  ],
  ['an SVG of unknown size', { source: { uri: SVG }, style: [{ width: 30 }] }, ''],
])('asks the image service for %s', (_name, props, settings) => {
  jest.spyOn(PixelRatio, 'getPixelSizeForLayoutSize').mockImplementation((points) => points * 3);
  render(<QHImage {...props} accessibilityLabel="Bank" />);
  const { uri } = screen.getByLabelText('Bank').props.source;
  expect(uri).toBe(`${apiConfig.API.BASE_URLS.SVG_TO_PNG}/${settings}/${SVG}`);
});

it('reports a picture from the web that fails, and on request one that arrives', () => {
  jest.useFakeTimers();
  const picture = (props: Partial<QHImageProps>) => (
    <QHImage source={{ uri: PNG }} {...props} accessibilityLabel="Bank" />
  );
  const { rerender } = render(picture({}));
  // The clock is moved between start and outcome, which gives the duration of 250 that the events
  // carry.
  const load = (outcome: 'load' | 'error') => {
    fireEvent(screen.getByLabelText('Bank'), 'loadStart');
    jest.advanceTimersByTime(250);
    fireEvent(screen.getByLabelText('Bank'), outcome);
  };
  // A picture that arrives is not reported unless the caller asks for it.
  load('load');
  expect(trackLegacyAmplitudeEvent).not.toHaveBeenCalled();

  const details = { uri: PNG, durationMs: 250, isOffline: true };
  load('error');
  expect(trackLegacyAmplitudeEvent).toHaveBeenLastCalledWith(IMAGE_LOAD.FAILURE, details);
  rerender(picture({ reportEventOnSuccessfulLoad: true }));
  load('load');
  expect(trackLegacyAmplitudeEvent).toHaveBeenLastCalledWith(IMAGE_LOAD.SUCCESS, details);

  // A number stands for a picture bundled with the app. Its failure is not reported, so the count
  // stays at two.
  rerender(picture({ source: 1 }));
  load('error');
  expect(trackLegacyAmplitudeEvent).toHaveBeenCalledTimes(2);
});

it('draws a picture anew that failed without a network, once there is one', () => {
  render(<QHImage source={{ uri: PNG }} accessibilityLabel="Bank" />);
  const failed = screen.getByLabelText('Bank');
  fireEvent(failed, 'loadStart');
  fireEvent(failed, 'error');
  // The same element is still there: the failure alone does not mount the picture again.
  expect(screen.getByLabelText('Bank')).toBe(failed);

  act(() => void store.dispatch(networkStatusChanged({ networkStatus: NETWORK_STATUS.ONLINE })));
  // A different element under the same label shows that the picture was mounted anew, which starts
  // a new load.
  expect(screen.getByLabelText('Bank')).not.toBe(failed);
});

it('draws the pictures of the app in size and colour, and says that they are there', () => {
  const onLoad = jest.fn();
  render(
    <QHImage
      source={GLOBAL_ICONS.bell}
      style={{ width: 16, height: 16 }}
      tintColor="#DE2828"
      resizeMode="stretch"
      accessibilityLabel="Bell"
      testID="bell"
      onLoad={onLoad}
    />,
  );
  expect(screen.getByTestId('bell')).toBe(screen.getByLabelText('Bell'));
  expect(screen.getByLabelText('Bell')).toHaveStyle({ width: 16, height: 16 });
  // No load event was fired in this test, so the component itself has to make this call.
  expect(onLoad).toHaveBeenCalledTimes(1);
  // Colour and alignment may sit on inner elements, so the whole drawing is searched as text. An
  // alignment of "none" is how an SVG is stretched without keeping its proportions.
  const drawn = JSON.stringify(screen.toJSON());
  expect(drawn).toContain('#DE2828');
  expect(drawn).toContain('"align":"none"');
});
