/*
 * Renders three translated bullets for the chain linking screens, in one of two style sets that
 * the caller picks with a flag.
 */
import { StyleSheet } from 'react-native';
import { BulletList } from '@/components/text/BulletList';
import { t } from '@/i18n';
import { DesignTokens, Fonts } from '@/theme';

/** The kinds of account that the member may still have to link. */
export function ScreensSharedBody({ shouldUseNewBulletStyles }: { shouldUseNewBulletStyles?: boolean }) {
  return (
    <BulletList
      bullets={[
        t('chainLinkingScreensSharedBodyBullet1'),
        t('chainLinkingScreensSharedBodyBullet2'),
        t('chainLinkingScreensSharedBodyBullet3'),
      ]}
      customStyles={shouldUseNewBulletStyles ? inOnboarding : indented}
    />
  );
}

const inOnboarding = StyleSheet.create({
  bullet: { ...Fonts.style.body, color: DesignTokens.colors['neutral-darker'] },
});

/**
 * Also taken when the flag is left out, since undefined counts as false.
 */
const indented = StyleSheet.create({ container: { paddingStart: '12%' } });
