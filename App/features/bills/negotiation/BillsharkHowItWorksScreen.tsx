/*
 * Explains a negotiation in three illustrated steps before the member commits to it. The link
 * below them opens a help page over the screen, and the button hands control back to the caller
 * through submit. The one piece of state is whether that help page is open.
 */
import type { Biller } from 'auth-tools/types';
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { Button } from '@/components/buttons/Button';
import { Link } from '@/components/buttons/Link';
import { QHImage } from '@/components/images/QHImage';
import { AppText } from '@/components/text/AppText';
import type { Picture } from '@/Images/picture';
import { t } from '@/i18n';
import { QH_SUPPORT_URLS } from '@/sdk/links';
import { ApplicationStyles, DesignTokens, Fonts, Metrics } from '@/theme';
import { BillsharkTitleRow } from './BillsharkTitleRow';
import { BILLSHARK_IMAGES } from './billsharkImages';
import { ModalWebView } from './ModalWebView';
import { nameProvider } from './nameProvider';

interface Props {
  /**
   * Only its name is used, in the first step's text; without one the text says "provider's".
   */
  biller?: Biller;
  submit: () => void;
}

export function BillsharkHowItWorksScreen({ biller, submit }: Props) {
  // ModalWebView is open for as long as it is drawn, so this flag mounts it to open it and
  // unmounts it on close.
  const [isHelpOpen, setHelpOpen] = useState(false);
  // Serves as both the link's text and the title of the page it opens.
  const learnMore = t('billsharkHowItWorksLearnMore');

  return (
    <View style={ApplicationStyles.screen.mainContainer}>
      <ScrollView showsVerticalScrollIndicator={false}>
        <BillsharkTitleRow title={t('billsharkHowItWorksTitle')} />
        <Step picture={BILLSHARK_IMAGES.details} text={t('billsharkHowItWorks1', nameProvider(biller?.name))} />
        <Step picture={BILLSHARK_IMAGES.negotiate} text={t('billsharkHowItWorks2')} />
        <Step picture={BILLSHARK_IMAGES.fee} text={t('billsharkHowItWorks3')} />
      </ScrollView>
      <Link onPress={() => setHelpOpen(true)}>{learnMore}</Link>
      <Button onPress={() => submit()}>{t('letsDoIt')}</Button>
      {isHelpOpen && (
        <ModalWebView url={QH_SUPPORT_URLS.BILLSHARK} title={learnMore} onRequestClose={() => setHelpOpen(false)} />
      )}
    </View>
  );
}

/**
 * The picture has a fixed size and the text takes the rest of the row, so a long text wraps beside
 * it.
 */
const Step = ({ picture, text }: { picture: Picture; text: string }) => (
  <View style={styles.step}>
    <QHImage source={picture} style={styles.picture} />
    <AppText style={styles.text}>{text}</AppText>
  </View>
);

const styles = StyleSheet.create({
  step: { flexDirection: 'row', alignItems: 'center', gap: Metrics.SPACING_MEDIUM, margin: Metrics.SPACING_MEDIUM },
  picture: { width: Metrics.images.large, height: Metrics.images.large },
  text: { ...Fonts.style.body, flex: 1, color: DesignTokens.colors['neutral-darkest'] },
});
