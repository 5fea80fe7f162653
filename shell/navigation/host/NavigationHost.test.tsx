import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Component, type ReactNode, useState } from 'react';
import { Text } from 'react-native';
import { connect } from 'react-redux';
import {
  Navigation,
  NavigationHost,
  ScreenConfig,
  type ScreenConfigRecord,
  TopBarButtonId,
  type TopBarButtonPress,
  useBackButtonPressed,
  useInstrumentationHandler,
  useScreen,
  useTopBarButtonPressed,
} from '..';

let heard: string[] = [];

function Plain({ label, children }: { label?: string; children?: ReactNode }) {
  const { payload } = useScreen();
  useTopBarButtonPressed(({ buttonId }) => heard.push(`pressed ${buttonId}`));
  useBackButtonPressed(() => heard.push(`left ${payload.route}`));
  useInstrumentationHandler((_, { buttonId }) => heard.push(`instrumented ${buttonId}`), true);
  return <Text>{label ?? children ?? `This is ${payload.route}`}</Text>;
}

class Old extends Component {
  topBarButtonPressed({ buttonId }: TopBarButtonPress) {
    heard.push(`class pressed ${buttonId}`);
  }
  override render = () => <Text>An old screen</Text>;
}

const Witness = () => {
  const { isTopmostScreen, payload } = useScreen();
  heard.push(
    `${isTopmostScreen ? 'topmost' : 'covered'} ${payload.passProps.navigationSourceTrackingCode ?? 'without code'}`,
  );
  return null;
};

function Editor() {
  const [name, setName] = useState('Bill');
  return (
    <ScreenConfig
      topBar={{ title: name, rightButton: { id: 'save', title: 'Save', onPress: () => heard.push(`saved ${name}`) } }}
    >
      <Text onPress={() => setName('Rent')}>Rename</Text>
    </ScreenConfig>
  );
}

const Member = connect((state: { name: string }) => ({ name: state.name }))(({ name }: { name: string }) => (
  <Text>{`Hello ${name}`}</Text>
));

const Broken = () => {
  throw new Error('broken on purpose');
};

const config = (route: string, extra?: Partial<ScreenConfigRecord>): ScreenConfigRecord => ({
  componentName: 'Plain',
  route,
  ...extra,
  topBar: { title: route, ...extra?.topBar },
});
const tab = (title: string, screen = config(title)) => ({ id: title, title, image: 1, selectedImage: 2, screen });

let home = '';
const show = (work: () => Promise<unknown>) => act(async () => void (await work()));
const press = (name: string) => fireEvent.press(screen.getByRole('button', { name }));

beforeEach(async () => {
  Navigation.register(
    { Plain, Old, Witness, Editor, Member, Broken },
    { getState: () => ({ name: 'Ada' }), subscribe: () => () => {}, dispatch: () => {} },
  );
  await Navigation.toast.dismissAll();
  ({ containerId: home } = await Navigation.setRoot({ type: 'tabs', tabs: [tab('Home'), tab('Credit')] }));
  heard = [];
  render(<NavigationHost />);
});

it('shows one screen at a time and leads back with the bar’s button', async () => {
  await show(() => Navigation.push(home, config('Bill', { passProps: { label: 'Due tomorrow' } })));
  expect(screen.getByText('Due tomorrow')).toBeOnTheScreen();
  expect(screen.queryByText('This is Home')).toBeNull();
  expect(screen.queryByRole('tab')).toBeNull();

  await show(async () => press('Back'));
  expect(heard).toEqual([`instrumented ${TopBarButtonId.Back}`, `instrumented ${TopBarButtonId.Back}`, 'left Bill']);
  expect(screen.getByText('This is Home')).toBeOnTheScreen();
  expect(screen.queryByText('Due tomorrow', { includeHiddenElements: true })).toBeNull();
});
