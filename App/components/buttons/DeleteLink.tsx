import type { ComponentProps } from 'react';
import { StyleSheet } from 'react-native';
import { DesignTokens, Metrics } from '@/theme';
import { Link } from './Link';

/** The way to delete what the screen shows. Whoever draws it asks the member first. */
export const DeleteLink = (props: Omit<ComponentProps<typeof Link>, 'style'>) => (
  <Link {...props} style={styles.text} />
);

const styles = StyleSheet.create({ text: { margin: Metrics.SPACING_MEDIUM, color: DesignTokens.colors.red } });
