/*
 * Checks which sections of an `Accordion` are open after a series of presses, what it reports to
 * its owner, and that closed sections have no effects. Bodies are found by their text and headers
 * by their role as buttons, as a member would tell them apart.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { renderInScreen } from '@/testing/renderInScreen';
import { ImpressionWrapper } from '../impressions';
import { AppText } from '../text/AppText';
import { Accordion, type AccordionProps } from './Accordion';

const SECTIONS = ['Open', 'Closed', 'Collections'].map((title) => ({
  title,
  content: <AppText>{`${title} accounts`}</AppText>,
}));

const press = (name: string) => fireEvent.press(screen.getByRole('button', { name }));
/**
 * The titles don't end in "accounts", so only bodies match; they come in the order of the
 * sections.
 */
const openBodies = () => screen.queryAllByText(/accounts$/).map(({ props }) => props.children);

it.each<[string, AccordionProps, string[][]]>([
  ['one section at a time', {}, [[], ['Open accounts'], ['Collections accounts'], []]],
  [
    'several sections',
    { allowMultipleSectionsOpen: true, initialActiveSections: { 1: true } },
    [
      ['Closed accounts'],
      ['Open accounts', 'Closed accounts'],
      ['Open accounts', 'Closed accounts', 'Collections accounts'],
      ['Open accounts', 'Closed accounts'],
    ],
  ],
])('opens %s', (_what, props, bodies) => {
  const onSectionChange = jest.fn();
  renderInScreen(<Accordion {...props} sections={SECTIONS} onSectionChange={onSectionChange} />);
  // Taken before any press, so three presses give four lists.
  const seen = [openBodies()];
  // The second press on "Collections" closes it again.
  for (const title of ['Open', 'Collections', 'Collections']) {
    press(title);
    seen.push(openBodies());
  }
  expect(seen).toEqual(bodies);
  // Both modes expect the same calls. Opening reports the section and its index, closing only
  // null, even while other sections stay open. A section that closes because another opens brings
  // no call of its own.
  expect(onSectionChange.mock.calls).toEqual([
    [SECTIONS[0], 0, expect.anything()],
    [SECTIONS[2], 2, expect.anything()],
    [null],
  ]);
});

it('keeps what it hides out of analytics', () => {
  // Would report an impression as soon as it was rendered, so an empty list of events shows that
  // the closed body isn't there.
  const content = <ImpressionWrapper eventType="element_impression" entityName="late_payment" />;
  const { events } = renderInScreen(<Accordion sections={[{ title: 'Payments', content }]} />);
  expect(events).toEqual([]);
  press('Payments');
  expect(events).toHaveLength(1);
});

it('makes the body of a section that has a function only while it is open', () => {
  // A mock instead of an element, so the test can tell whether the body was ever asked for.
  const content = jest.fn(() => null);
  renderInScreen(<Accordion sections={[{ title: 'Payments', content }]} />);
  expect(content).not.toHaveBeenCalled();
  press('Payments');
  expect(content).toHaveBeenCalled();
});
