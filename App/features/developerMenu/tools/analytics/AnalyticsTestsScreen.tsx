/*
 * Lists cells in three sections that set off memory events, send batches of test events and write
 * to the logger at two levels. Memory cells call the native debug module and then confirm with a
 * toast. The batch cells are generated from EVENT_BATCHES, so a new batch needs an entry there and
 * no change here. Only the event queue cell leaves the screen.
 */
import { ScrollView } from 'react-native';
import { isAndroid } from 'shell/platform';
import { createNamedLogger } from '@/boot/logging';
import { QHDebug } from '@/boot/native';
import { SettingCell } from '@/components/cells/SettingCell';
import { Section } from '@/components/layout/Section';
import { enqueueToastWithAnalyticsTracking } from '@/components/toasts';
import { TOAST_TYPE } from '@/constants/toasts';
import { t } from '@/i18n';
import { ScreenConfigs } from '@/navigation/screenConfigs';
import { useNavigate } from '@/navigation/useNavigate';
import { ApplicationStyles } from '@/theme';
import { EVENT_BATCHES, trackTestEvents } from './testEvents';

const logger = createNamedLogger('AnalyticsTestsScreen');

/**
 * Shared by both memory cells, so their toasts have the same type and differ only in text. The
 * toast is also shown over modals.
 */
const showMemoryToast = (messageText: string) =>
  enqueueToastWithAnalyticsTracking({
    type: TOAST_TYPE.DEV_MENU_MEMORY_WARNING,
    messageText,
    visibleInModals: true,
  });

/**
 * The toast follows the native call directly and tells that the trigger was called, not how the
 * app coped with it.
 */
const warnOfMemory = () => {
  QHDebug.triggerMemoryWarning();
  showMemoryToast(t('devMenuAnalyticsTestsMemoryWarningToast'));
};
/**
 * Reached from a cell that is rendered on Android only; elsewhere nothing calls it.
 */
const hintAtMemory = () => {
  QHDebug.triggerMemoryHint();
  showMemoryToast(t('devMenuAnalyticsTestsMemoryHintToast'));
};

/** Provokes what analytics and crash reports must cope with. */
export function AnalyticsTestsScreen() {
  // Needed for the queue cell alone. The other cells act in place, and those for memory also drop
  // the right arrow, which would promise another screen.
  const { push } = useNavigate();
  return (
    <ScrollView style={ApplicationStyles.screen.mainContainer} showsVerticalScrollIndicator={false}>
      <Section label={t('devMenuAnalyticsTestsSectionMemoryEvents')}>
        <SettingCell
          automationNodeName="MemoryWarningCell"
          title={t('devMenuAnalyticsTestsMemoryWarningButton')}
          useRightArrow={false}
          onPress={warnOfMemory}
        />
        {isAndroid && (
          <SettingCell
            automationNodeName="MemoryHintCell"
            title={t('devMenuAnalyticsTestsMemoryHintButton')}
            useRightArrow={false}
            onPress={hintAtMemory}
          />
        )}
      </Section>
      <Section label={t('devMenuAnalyticsTestsSectionEventQueue')}>
        <SettingCell
          automationNodeName="ShowEventQueue"
          title={t('devMenuAnalyticsTestsShowEventQueue')}
          onPress={() => push(ScreenConfigs.DevMenu.AnalyticsEventQueue)}
        />
        {EVENT_BATCHES.map(({ name, titleKey, events }) => (
          <SettingCell
            key={name}
            automationNodeName={name}
            title={t(titleKey)}
            onPress={() => trackTestEvents(events)}
          />
        ))}
      </Section>
      <Section label={t('devMenuAnalyticsTestsSectionBugsnag')}>
        <SettingCell
          automationNodeName="BugsnagWarning"
          title={t('devMenuAnalyticsTestsBugsnagWarning')}
          onPress={() => logger.error('This should be an warning (AKA "handled error")')}
        />
        <SettingCell
          automationNodeName="BugsnagInfo"
          title={t('devMenuAnalyticsTestsBugsnagInfo')}
          onPress={() => logger.warnWithAnalytics('This should be an info event')}
        />
      </Section>
    </ScrollView>
  );
}
