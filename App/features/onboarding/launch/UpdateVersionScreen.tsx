/*
 * Fills the page with a picture, a title and a description that the AppUpdate flag may override,
 * above a button that opens the store. Texts missing from the flag data come from the
 * translations, and LoadableImage puts a bundled illustration in place of a remote picture that
 * doesn't arrive.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import { readPath } from '@/boot/readPath';
import { Button } from '@/components/buttons/Button';
import { AppText } from '@/components/text/AppText';
import { useFeatureFlagData } from '@/graphql/featureFlags';
import { lookingAhead } from '@/Images/illustrations';
import { t } from '@/i18n';
import { openAppStore } from '@/sdk/url';
import { ApplicationStyles, DesignTokens, Fonts, Metrics } from '@/theme';
import { LoadableImage } from './LoadableImage';

/** Covers an app that is too old to go on with. There is no way past it but the store. */
export function UpdateVersionScreen() {
  const data = useFeatureFlagData('AppUpdate');
  // Only undefined brings the default. A null counts as a value: it doesn't bring the default
  // back, and the ?? keeps String from spelling it out as the word null. Numbers and other values
  // are turned into text.
  const read = (key: string, byDefault: string) => {
    const text = readPath(data, key);
    return text === undefined ? byDefault : String(text ?? '');
  };

  return (
    <View style={ApplicationStyles.screen.mainContainer}>
      <ScrollView contentContainerStyle={styles.content} alwaysBounceVertical={false}>
        <View style={styles.picture}>
          <LoadableImage
            width={PICTURE_SIZE}
            height={PICTURE_SIZE}
            imageUrl={read('updateScreenImageUrl', '')}
            defaultImageSource={lookingAhead}
          />
        </View>
        <AppText automationNodeName="TitleText" accessibilityRole="header" style={styles.title}>
          {read('updateScreenTitle', t('defaultUpdateScreenTitle'))}
        </AppText>
        <AppText automationNodeName="DescriptionText" style={styles.description}>
          {read('updateScreenDescription', t('defaultUpdateScreenDescription'))}
        </AppText>
      </ScrollView>
      <Button onPress={() => void openAppStore()}>{t('update')}</Button>
    </View>
  );
}

/**
 * Given as both width and height, so LoadableImage has no need to ask for the picture's natural
 * size.
 */
const PICTURE_SIZE = 246;
/**
 * Must stand above the styles, which spread it as soon as the module loads.
 */
const text = { textAlign: 'center', color: DesignTokens.colors['neutral-darkest'] } as const;

const styles = StyleSheet.create({
  content: {
    flexGrow: 1,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: Metrics.SPACING_MEDIUM,
  },
  picture: { height: PICTURE_SIZE, marginBottom: Metrics.SPACING_LARGE },
  title: { ...Fonts.style.titleSmall, ...text, marginBottom: Metrics.SPACING_MEDIUM },
  description: { ...Fonts.style.bodySmall, ...text },
});
