/*
 * Shows a short question and a link that opens the message center through `QHSupport`. It takes no
 * props, so `memo` keeps a parent's redraw from drawing it again.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { QHSupport } from '@/boot/native';
import { t } from '@/i18n';
import { DesignTokens, Fonts, Metrics } from '@/theme';
import { Link } from '../buttons/Link';
import { AppText } from './AppText';

/** A way to write to us, for the foot of a screen on which something went wrong. */
export const ContactSupport = memo(function ContactSupport() {
  return (
    <View style={styles.row}>
      <AppText style={styles.text}>{t('needHelp')}</AppText>
      <Link style={styles.link} onPress={() => QHSupport.openMessageCenter()}>
        {t('contactSupport')}
      </Link>
    </View>
  );
});

/**
 * `flexWrap` lets the link move to a second line where the translated texts are too long for one.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'center',
    margin: Metrics.SPACING_MEDIUM,
  },
  text: { ...Fonts.style.bodySmall, color: DesignTokens.colors['neutral-darker'] },
  link: { ...Fonts.style.bodySmall, marginStart: Metrics.SPACING_XXS },
});
