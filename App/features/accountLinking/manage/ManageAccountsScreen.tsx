/*
 * Stacks the credit bureau section above the linked banks in one scrolling column and reports
 * scrolling to the caller, if it passed a handler.
 */
import { ScrollView, type ScrollViewProps, StyleSheet } from 'react-native';
import { SCROLLING_EVENT_THROTTLE } from '@/constants/durations';
import { Metrics } from '@/theme';
import { FDPManageAccountsPortalsSection } from './FDPManageAccountsPortalsSection';
import { FDPManageAccountsTUSection } from './FDPManageAccountsTUSection';

/** Everything that the member has connected to the app. */
export function ManageAccountsScreen({ handleScroll }: { handleScroll?: ScrollViewProps['onScroll'] }) {
  return (
    <ScrollView
      contentContainerStyle={styles.content}
      showsVerticalScrollIndicator={false}
      onScroll={handleScroll}
      scrollEventThrottle={SCROLLING_EVENT_THROTTLE}
    >
      <FDPManageAccountsTUSection />
      <FDPManageAccountsPortalsSection />
    </ScrollView>
  );
}

/**
 * The padding belongs to the content, not the scroll view, so it scrolls along and follows the
 * last section.
 */
const styles = StyleSheet.create({ content: { paddingBottom: Metrics.SPACING_MEDIUM } });
