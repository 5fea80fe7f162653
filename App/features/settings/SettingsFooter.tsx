import { StyleSheet, View } from 'react-native';
import { QHCore } from '@/boot/native';
import { Link } from '@/components/buttons/Link';
import { SpacerView } from '@/components/layout/SpacerView';
import { AppText } from '@/components/text/AppText';
import { TextWithInlineLink } from '@/components/text/TextWithInlineLink';
import { APP_VERSION, environment } from '@/constants/environment';
import { t } from '@/i18n';
import { DesignTokens, Fonts, Metrics } from '@/theme';

const { colors } = DesignTokens;
const { RELEASE_STAGE } = environment;

/**
 * Worked out once, when the module loads. A stage named 'beta' would show as "(beta)"; production
 * gives an empty string, so the line ends with the build number.
 */
const STAGE = RELEASE_STAGE === 'production' ? '' : `(${RELEASE_STAGE})`;

/** Which app this is, and the small print. */
export const SettingsFooter = ({ onPressDisclosure }: { onPressDisclosure: () => void }) => (
  <View style={styles.footer}>
    <AppText automationNodeName="VersionText" style={styles.text}>
      {`${t('quillhaven')} ${APP_VERSION} ${QHCore.BUILD_NUMBER} ${STAGE}`}
    </AppText>
    <AppText automationNodeName="CopyrightText" style={styles.text}>
      {t('copyright', { year: new Date().getFullYear() })}
    </AppText>
    <SpacerView spacingSize="SPACING_MEDIUM" />
    <TextWithInlineLink
      automationNodeName="DisclaimerText"
      textStyle={styles.text}
      stringAndLinkArray={[
        t('disclaimer'),
        <Link key="disclosure" automationNodeName="ADVLinkText" style={styles.link} onPress={onPressDisclosure}>
          {t('ADVLink')}
        </Link>,
        '.',
      ]}
    />
  </View>
);

const styles = StyleSheet.create({
  footer: { padding: Metrics.SPACING_MEDIUM },
  text: { ...Fonts.style.bodyXs, color: colors['neutral-darker'] },
  link: Fonts.style.bodyXs,
});
