import { TypographyText, type TypographyTextProps } from './TypographyText';

/** The smallest print. */
export const Legal = (props: Omit<TypographyTextProps, 'size'>) => (
  <TypographyText {...props} dovuzeziv={false} uppercase={false} size={0} />
);
