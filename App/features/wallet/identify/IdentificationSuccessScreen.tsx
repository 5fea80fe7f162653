/*
 * Ends the card identification with praise, or leaves at once when there is nothing to praise. The
 * outer component takes one verdict from the checklist's progress, and only a positive one mounts
 * Praise. Praise reads the progress again for the header and for the accounts in the list.
 * Becoming visible brings on the confetti and reports the page view. The top bar's close button
 * and the button under the list both leave through the same function.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useTopBarButtonPressed } from 'shell/navigation';
import { LEGACY_AMPLITUDE_EVENT_CONFIGS } from '@/analytics/events';
import { trackLegacyAmplitudeEvent } from '@/analytics/legacy';
import { trackInteraction } from '@/analytics/trackInteraction';
import { Button } from '@/components/buttons/Button';
import { useOnce, useOnVisible } from '@/components/hooks';
import { VisibilityFlatList } from '@/components/scrolling/VisibilityFlatList';
import { AppText } from '@/components/text/AppText';
import { t } from '@/i18n';
import { Buttons } from '@/navigation/buttons';
import { useLeaveScreen } from '@/navigation/useLeaveScreen';
import { DesignTokens, Fonts, Metrics } from '@/theme';
import { ChecklistProgress } from '../checklist/ChecklistProgress';
import { CreditCardCell } from '../checklist/CreditCardCell';
import { useIdentificationProgress } from '../checklist/useIdentificationProgress';
import { LeaveAtOnce } from '../LeaveAtOnce';
import { Confetti } from './Confetti';

const { colors } = DesignTokens;
/**
 * Fixed, so that the message and the list don't move down when the confetti is mounted later. Of
 * the 140, the confetti's 84 leave 56 for the progress.
 */
const HEADER_HEIGHT = 140;
/** The confetti lands above the progress text. */
const CONFETTI_HEIGHT = 84;

/** After the member has identified their last card. A link may come too early. */
export function IdentificationSuccessScreen() {
  const { unreported, identified } = useIdentificationProgress();
  // Both tests are needed, because unreported can be empty while nothing has been identified. 3
  // identified and 0 unreported give true; 2 identified and 1 unreported give false.
  const isDone = useOnce(identified.length > 0 && unreported.length === 0);
  return isDone ? <Praise /> : <LeaveAtOnce />;
}

function Praise() {
  const { accounts, progress, progressText } = useIdentificationProgress();
  // Holds the confetti back until the screen can be seen. Nothing sets it to false again, so the
  // confetti is mounted once.
  const [hasBeenSeen, setSeen] = useState(false);
  const leave = useLeaveScreen();

  useOnVisible(() => {
    setSeen(true);
    trackLegacyAmplitudeEvent(LEGACY_AMPLITUDE_EVENT_CONFIGS.KNOW_MY_WALLET.ALL_CARDS_IDENTIFIED.VIEWED_PAGE);
  });
  // This way out sends no interaction event; only close below does.
  useTopBarButtonPressed(({ buttonId }) => {
    if (buttonId === Buttons.closeButton.id) leave();
  });

  const close = () => {
    trackInteraction({ entity_name: 'close_know_my_wallet_cards_have_been_identified', action: 'close' });
    leave();
  };

  return (
    <>
      <View style={styles.header}>
        <ChecklistProgress progress={progress} text={progressText} />
        {hasBeenSeen && <Confetti height={CONFETTI_HEIGHT} />}
      </View>
      <View style={styles.message}>
        <AppText automationNodeName="Title" accessibilityRole="header" style={styles.title}>
          {t('myWalletSuccessTitle')}
        </AppText>
        <AppText automationNodeName="Subtitle" style={styles.subtitle}>
          {t('myWalletSuccessSubtitle')}
        </AppText>
      </View>
      <VisibilityFlatList
        data={accounts}
        showsVerticalScrollIndicator={false}
        renderItem={({ item, index }) => (
          <CreditCardCell
            account={item}
            elementIndex={index}
            emphasizeLinkedText={false}
            sectionIndex={0}
            sectionName="know_my_wallet_cards_have_been_identified"
          />
        )}
      />
      <Button onPress={close}>{t('close')}</Button>
    </>
  );
}

const styles = StyleSheet.create({
  header: { height: HEADER_HEIGHT, justifyContent: 'flex-end', paddingHorizontal: Metrics.SPACING_MEDIUM },
  message: { gap: Metrics.SPACING_XS, padding: Metrics.SPACING_XXXL },
  title: { ...Fonts.style.title, textAlign: 'center', color: colors['neutral-darkest'] },
  subtitle: { ...Fonts.style.bodySmall, textAlign: 'center', color: colors['neutral-darker'] },
});
