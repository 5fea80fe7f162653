/*
 * Checks that pictures obey an image style, that they render with the native SVG library without
 * complaints, and that institution names give the right initials.
 */
import { render, screen } from '@testing-library/react-native';
import * as categories from './categories';
import * as globalIcons from './globalIcons';
import * as illustrations from './illustrations';
import { genericBank, initialsOf, nameLogo } from './institutions';
import * as spots from './spots';
import * as states from './states';
import { home } from './tabIcons';

it('takes the size and the colour of an image style', () => {
  const Search = globalIcons.search;
  render(<Search accessibilityLabel="Search" style={{ width: 16, height: 16, tintColor: '#DE2828' }} />);
  expect(screen.getByLabelText('Search')).toHaveStyle({ width: 16, height: 16 });
  // The tint ends up somewhere inside the drawing, not on the labelled view, so the whole rendered
  // tree is searched for it.
  expect(JSON.stringify(screen.toJSON())).toContain('#DE2828');
});

it('draws every picture on a phone, which reads SVG more strictly than a browser', () => {
  const complaint = jest.spyOn(console, 'error');
  // Whole modules are spread here, so a new export in one of them is tested without a change to
  // this list. It also means that those modules can't export anything but components.
  const pictures = [
    ...[globalIcons, categories, spots, illustrations, states].flatMap((group) => Object.values(group)),
    genericBank,
    nameLogo('AT&T'),
    home.active,
  ];
  for (const Picture of pictures) {
    const { toJSON } = render(<Picture />);
    expect(JSON.stringify(toJSON())).toContain('RNSVG');
  }
  expect(complaint).not.toHaveBeenCalled();
});

// The names cover a small word that is skipped, full stops and an ampersand that are dropped, and
// a single word that gives one capital.
it.each([
  ['Wells Fargo', 'WF'],
  ['Bank of America', 'BA'],
  ['U.S. Bank', 'US'],
  ['AT&T', 'AT'],
  ['loanDepot', 'L'],
])('%s has the initials %s', (name, initials) => {
  expect(initialsOf(name)).toBe(initials);
});
