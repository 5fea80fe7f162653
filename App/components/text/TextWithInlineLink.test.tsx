/*
 * Pins down how a sentence with a link is split into views, and what a screen reader finds of it.
 */
import { render, screen } from '@testing-library/react-native';
import { Link } from '../buttons/Link';
import { TextWithInlineLink } from './TextWithInlineLink';

it('wraps word by word, and is read as a sentence', () => {
  render(
    <TextWithInlineLink stringAndLinkArray={['Don’t recognize this?', <Link key="dispute">Dispute it</Link>, '.']} />,
  );
  // Words after the first of a text are `aria-hidden`, so the query must ask for hidden elements
  // too.
  const words = screen.getAllByText(/./, { includeHiddenElements: true }).map(({ props }) => props.children);
  expect(words).toEqual(['Don’t ', 'recognize ', 'this? ', 'Dispute it', '. ']);
  expect(screen.getByLabelText('Don’t recognize this?')).toBeOnTheScreen();
  expect(screen.queryByText('recognize')).toBeNull();
});
