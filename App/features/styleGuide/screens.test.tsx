/*
 * Runs the style guide's screens inside the test app. One test is made for each entry of
 * `EXAMPLES`, and the others follow single examples through presses, typing and gestures. Most go
 * through `openExample`, which skips the list and opens the viewer directly.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { DevMenu } from '@/navigation/screenConfigs/DevMenu';
import { Settings } from '@/navigation/screenConfigs/Settings';
import { withProps } from '@/navigation/withProps';
import { takeApp } from '@/testing/takeApp';
import { EXAMPLES } from './frame/exampleList';
import { getExampleName } from './frame/getExampleName';

jest.mock('shell/navigation/host/motion');

const app = takeApp();

const openExample = async (name: string) => {
  const example = EXAMPLES.find((candidate) => getExampleName(candidate) === name);
  // A renamed example fails here with its old name, not later with an empty screen.
  if (!example) throw new Error(`There is no example "${name}"`);
  await app.open(withProps(DevMenu.StyleGuideViewer, { example }));
};

it.each(EXAMPLES.map(getExampleName))('draws "%s"', async (name) => {
  // `spyOn` hands back a spy that is still in place, along with its old calls, so they are cleared
  // to keep one example's errors out of the next test.
  const complain = jest.spyOn(console, 'error').mockClear();
  await openExample(name);
  expect(await screen.findByTestId('StyleGuideViewerScreen')).not.toBeEmptyElement();
  // React reports its warnings through `console.error`, so even a warning fails the example.
  expect(complain.mock.calls).toEqual([]);
});

it('finds examples by a part of their names and opens them', async () => {
  await app.open(DevMenu.StyleGuide);
  await app.type('Search', 'CELL');
  // The names come in the list's sorted order, and the capitals typed above still match.
  expect(screen.getAllByText(/cell/i).map(({ props }) => props.children)).toEqual([
    'Cell',
    'CreditFactorCell',
    'CreditFactorDetailCell',
    'LandingCreditCardCellExample',
    'Link Cell',
    'TopSpendingCategoryCell',
  ]);
  await app.press('CreditFactorCell');
  await app.see('High five');
});

it('leads from a category of the design system to the sample page of a component', async () => {
  await app.open(Settings.QuillhavenDesignSystem);
  expect(screen.queryByRole('button', { name: 'Action' })).toBeNull();
  await app.press('Foundation');
  await app.press('Typography');
  await app.see('Base examples');
});

it('shows a sample on a screen of its own', async () => {
  await openExample('Credit Score History');
  await app.press("One year's history");
  await app.see('Current score');
  await app.see(/Next update in 2 days/);
});

it('says how far a score lies from the recommended ones', async () => {
  await openExample('Credit Score Range');
  fireEvent.press(await app.see('Your score 396'));
  // The distance is 690 - 396 = 294.
  await app.see(/You’re 294 points below the lowest suggested score of 690\./);
});

it('closes a banner and leaves what it points at', async () => {
  await openExample('Tooltip Banner Example');
  fireEvent.press((await screen.findAllByLabelText('Close'))[0]);
  expect(screen.queryByText('Pointing at some random text')).toBeNull();
  // A plain string must match the whole text, so the banner's longer sentence was never among
  // these four.
  expect(screen.getAllByText('Some random text')).toHaveLength(4);
});

it('moves a slider by its steps', async () => {
  await openExample('QHSlider');
  const slider = await app.find(/^Currency/);
  fireEvent(slider, 'accessibilityAction', { nativeEvent: { actionName: 'increment' } });
  await app.see('$200');
  // No real layout runs in Jest, so the width is sent by hand before the move. The touch at 300
  // lies beyond the 228 wide slider.
  fireEvent(slider, 'layout', { nativeEvent: { layout: { width: 228 } } });
  fireEvent(slider, 'responderMove', { nativeEvent: { locationX: 300 } });
  await app.see('$2,000');
});

it('keeps what is typed into the forms of several banks apart', async () => {
  await openExample('Yodlee Provider Forms');
  const [first, second] = await screen.findAllByPlaceholderText('For Chase');
  fireEvent.changeText(first, 'sam');
  // A single match means the other forms did not take over the text.
  expect(screen.getAllByDisplayValue('sam')).toHaveLength(1);
  fireEvent.changeText(second, 'secret');
  expect(screen.getAllByDisplayValue('sam')).toHaveLength(1);
});
