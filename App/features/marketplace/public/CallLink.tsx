/*
 * Draws its children as a link and hands the number to `phoneCall` on a press. The link is shown
 * for a missing or unusable number too, but then a press dials nothing, so callers decide whether
 * to draw it.
 */
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, type TextStyle } from 'react-native';
import { Link } from '@/components/buttons/Link';
import { Metrics } from '@/theme';
import { phoneCall } from './contact';

interface Props {
  phone?: string | null;
  style?: StyleProp<TextStyle>;
  children?: ReactNode;
}

/** A link that dials. */
export const CallLink = ({ phone, style, children }: Props) => (
  <Link automationNodeName="CallLink" style={[styles.link, style]} onPress={() => phoneCall(phone)}>
    {children}
  </Link>
);

const styles = StyleSheet.create({ link: { textAlign: 'left', marginTop: Metrics.SPACING_XXS } });
