/*
 * Checks that LoadableImage stays with the spare picture after a failure, and that it works out
 * missing dimensions from the picture's own size.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { Image } from 'react-native';
import { provideStore } from '@/boot/getStore';
import { createTestStore } from '@/testing/createTestStore';
import { LoadableImage } from './LoadableImage';

const REMOTE = 'https://pictures.test/remote.png';
const SPARE = { uri: 'https://pictures.test/spare.png' };

beforeAll(() => provideStore(createTestStore));

it('shows the spare picture for good when the other one does not arrive', () => {
  render(<LoadableImage width={100} height={100} imageUrl={REMOTE} defaultImageSource={SPARE} />);
  const picture = screen.UNSAFE_getByType(Image);
  expect(picture.props.source).toEqual({ uri: REMOTE });
  fireEvent(picture, 'loadStart');
  fireEvent(picture, 'error');
  // The end of the failed load, then a good load of the spare picture. That success must not bring
  // the remote address back.
  for (const event of ['loadEnd', 'loadStart', 'load', 'loadEnd']) fireEvent(picture, event);
  expect(picture.props.source).toEqual(SPARE);
});

it.each([
  [{ width: 200 }, { width: 200, height: 150 }],
  [{ height: 150 }, { width: 200, height: 150 }],
  [{}, { width: 400, height: 300 }],
  [
    { width: 50, height: 50 },
    { width: 50, height: 50 },
  ],
])('takes what is missing in %j from a picture of 400 by 300', (given, shown) => {
  // Answers at once and without a network. The ratio is 4/3, so a width of 200 gives a height of
  // 150.
  jest.spyOn(Image, 'getSize').mockImplementation((_uri, success) => success?.(400, 300));
  render(<LoadableImage {...given} defaultImageSource={SPARE} />);
  expect(screen.getByTestId('Image')).toHaveStyle(shown);
});
