/*
 * Lists the ways to get help and opens the one pressed. The FAQs go through the app's own
 * navigation, the others through helpers that are called directly. Each cell tracks its own event
 * first.
 */
import { ScrollView, StyleSheet } from 'react-native';
import { LEGACY_AMPLITUDE_EVENT_CONFIGS } from '@/analytics/events';
import { trackLegacyAmplitudeEvent } from '@/analytics/legacy';
import { QHSupport } from '@/boot/native';
import { SettingCell } from '@/components/cells/SettingCell';
import { t } from '@/i18n';
import { useNavigate } from '@/navigation/useNavigate';
import { QH_SUPPORT_URLS } from '@/sdk/links';
import { openAppStore } from '@/sdk/url';
import { ApplicationStyles, Metrics } from '@/theme';

const { SETTINGS } = LEGACY_AMPLITUDE_EVENT_CONFIGS;

/** The ways to get help. */
export function SupportScreen() {
  const { openPage } = useNavigate();
  const openFaqs = () => openPage(QH_SUPPORT_URLS.MEMBERSHIP, { pushToContainer: true });

  // Built inside the component because the FAQs need `openPage` from the hook. The title is also
  // the React key, so no two may read the same. The FAQs leave `useRightArrow` undefined, which
  // leaves the arrow to the cell's default.
  const items = [
    { title: t('faqs'), event: SETTINGS.PRESSED_FAQS, open: openFaqs },
    { title: t('helpCenter'), event: SETTINGS.HELP_CENTER, open: QHSupport.openHelpCenter, useRightArrow: false },
    { title: t('contactUs'), event: SETTINGS.SEND_FEEDBACK, open: QHSupport.openMessageCenter, useRightArrow: false },
    { title: t('reviewCTA'), event: SETTINGS.WRITE_REVIEW, open: openAppStore, useRightArrow: false },
  ];

  return (
    <ScrollView style={ApplicationStyles.screen.mainContainer} contentContainerStyle={styles.list}>
      {items.map(({ title, event, open, useRightArrow }, index) => (
        <SettingCell
          key={title}
          index={index}
          title={title}
          useRightArrow={useRightArrow}
          onPress={() => {
            trackLegacyAmplitudeEvent(event);
            // Called without arguments, so the press event does not reach the helpers.
            open();
          }}
        />
      ))}
    </ScrollView>
  );
}

const styles = StyleSheet.create({ list: { paddingTop: Metrics.SPACING_XS } });
