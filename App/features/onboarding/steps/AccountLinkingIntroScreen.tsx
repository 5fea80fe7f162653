/*
 * Shows a picture, a title and the button that starts linking, with a link to skip below it if the
 * caller allows that. The component keeps no state and both presses go straight to the caller's
 * callbacks. It is memoized, so callbacks that keep their identity spare it a render.
 */
import { memo } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { configureAutomationTaxonomyNode } from '@/components/automation';
import { Button } from '@/components/buttons/Button';
import { Link } from '@/components/buttons/Link';
import { QHImage } from '@/components/images/QHImage';
import { TitleAndSubtitle } from '@/components/text/TitleAndSubtitle';
import { accountLinkingHeader } from '@/Images/illustrations';
import { t } from '@/i18n';
import { ApplicationStyles, Metrics } from '@/theme';

interface Props {
  onPrimaryPress: () => void;
  /**
   * Left out, there is no skip link, and linking is the only way on that this screen offers.
   */
  onSecondaryPress?: () => void;
}

/** Invites a new member to link a bank. */
export const AccountLinkingIntroScreen = memo(
  configureAutomationTaxonomyNode()(function AccountLinkingIntroScreen({ onPrimaryPress, onSecondaryPress }: Props) {
    // The content container grows to the height of the screen and the text block takes the spare
    // room, which pushes the actions to the bottom. On a short screen the same layout scrolls.
    return (
      <ScrollView
        style={ApplicationStyles.screen.mainContainer}
        contentContainerStyle={ApplicationStyles.flexGrow1}
        showsVerticalScrollIndicator={false}
        alwaysBounceVertical={false}
      >
        <QHImage source={accountLinkingHeader} style={styles.picture} />
        <View style={styles.content}>
          <TitleAndSubtitle
            isUsedInOnboarding
            title={t('accountLinkingIntroTitle')}
            subtitle={t('accountLinkingIntroSubtitle')}
            containerStyle={null}
            titleStyle={styles.title}
          />
        </View>
        <Button onPress={onPrimaryPress}>{t('linkAccounts')}</Button>
        {onSecondaryPress && (
          <View style={styles.skip}>
            <Link onPress={onSecondaryPress}>{t('skipForNow')}</Link>
          </View>
        )}
      </ScrollView>
    );
  }),
);

/**
 * The picture fills the width and gets its height from its own proportions: one of 300 by 200
 * shown 390 wide becomes 260 high.
 */
const styles = StyleSheet.create({
  picture: {
    width: '100%',
    height: 'auto',
    aspectRatio: accountLinkingHeader.width / accountLinkingHeader.height,
    marginBottom: Metrics.SPACING_XXXL,
  },
  content: { flexGrow: 1, marginHorizontal: Metrics.SPACING_MEDIUM, marginBottom: Metrics.SPACING_XL },
  title: { marginBottom: Metrics.SPACING_MEDIUM },
  skip: { alignItems: 'center', marginBottom: Metrics.SPACING_MEDIUM },
});
