/*
 * Maps three named sizes onto levels 1 to 3 of the type scale and leaves the drawing to
 * `TypographyText`, never serif or uppercase.
 */
import { TypographyText, type TypographyTextProps } from './TypographyText';

/** @public */
export const BODY_SIZES = { SM: 'SM', MD: 'MD', LG: 'LG' } as const;

const LEVEL_BY_SIZE = { SM: 1, MD: 2, LG: 3 } as const;

interface Props extends Omit<TypographyTextProps, 'size'> {
  size?: keyof typeof BODY_SIZES;
}

/** Running text. */
export const Body = ({ size = 'MD', ...props }: Props) => (
  <TypographyText {...props} dovuzeziv={false} uppercase={false} size={LEVEL_BY_SIZE[size]} />
);
