/*
 * Shows a fixed list of questions and answers about the simulator in one scrolling column, with a
 * close button set up by a navigation hook.
 */
import { ScrollView, type ScrollViewProps, StyleSheet, View } from 'react-native';
import { AppText } from '@/components/text/AppText';
import { SCROLLING_EVENT_THROTTLE } from '@/constants/durations';
import { t } from '@/i18n';
import { useCloseButton } from '@/navigation/useCloseButton';
import { ApplicationStyles, Metrics } from '@/theme';
import { creditStyles } from '../shared/creditStyles';

/**
 * Pairs of translation keys, question first, shown in this order. `as const` keeps the literal
 * types for `t`, and the question key is also the React key, so it must be unique.
 */
const QUESTIONS = [
  ['simulatorFaqDoHeader', 'simulatorFaqDoBody'],
  ['simulatorFaqBasedOnHeader', 'simulatorFaqBasedOnBody'],
  ['simulatorFaqLastHeader', 'simulatorFaqLastBody'],
] as const;

/**
 * The scroll handler comes from whoever renders the screen; without one the list simply scrolls.
 */
export function CreditSimulationsFAQScreen({ onScroll }: Pick<ScrollViewProps, 'onScroll'>) {
  useCloseButton();
  return (
    <ScrollView
      style={ApplicationStyles.screen.mainContainer}
      contentContainerStyle={styles.content}
      showsVerticalScrollIndicator={false}
      onScroll={onScroll}
      scrollEventThrottle={SCROLLING_EVENT_THROTTLE}
    >
      {QUESTIONS.map(([question, answer]) => (
        <View key={question} style={creditStyles.paragraphs}>
          <AppText accessibilityRole="header" style={creditStyles.subtitle}>
            {t(question)}
          </AppText>
          <AppText style={creditStyles.body}>{t(answer)}</AppText>
        </View>
      ))}
    </ScrollView>
  );
}

const styles = StyleSheet.create({ content: { paddingTop: Metrics.SPACING_MEDIUM } });
