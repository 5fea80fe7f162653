/*
 * Wraps a screen in a component that draws a progress bar above it. The options are given first
 * and the screen second, and the result takes the screen's props plus those of the progress. Call
 * it outside of rendering: each call makes a new component type, and React would mount the screen
 * afresh.
 */
import type { ComponentType } from 'react';
import { StyleSheet, View } from 'react-native';
import type { ProgressProps } from '@/fsm/base';
import { t } from '@/i18n';
import { ApplicationStyles, DesignTokens, Fonts, Metrics } from '@/theme';
import { AppText } from '../text/AppText';
import { ProgressBar, type ProgressBarProps } from './ProgressBar';

interface Options {
  /** Names the flow after "Step 2 of 5". Without it there is only the bar. */
  progressTitle?: string;
  /**
   * Leaves out progress, which has to come from the flow.
   */
  progressBarProps?: Omit<ProgressBarProps, 'progress'>;
}

/** Shows above a screen how far its flow has come, when the flow says so. */
export const configureProgressBar =
  ({ progressTitle, progressBarProps }: Options = {}) =>
  <Props extends object>(Screen: ComponentType<Props>) => {
    // The three progress props stop here and don't reach the screen. A progress of 0 or undefined
    // draws no block at all, not an empty bar.
    const WithProgressBar = ({ progress, stepNumber, totalSteps, ...props }: Props & ProgressProps) => (
      <View style={ApplicationStyles.screen.mainContainer}>
        {progress ? (
          <View style={styles.block}>
            {progressTitle ? (
              <AppText style={styles.step}>{t('progressBarTitle', { stepNumber, totalSteps, progressTitle })}</AppText>
            ) : null}
            <ProgressBar progress={progress} {...progressBarProps} />
          </View>
        ) : null}
        <Screen {...(props as Props)} />
      </View>
    );
    WithProgressBar.displayName = `withProgressBar(${Screen.displayName ?? Screen.name})`;
    return WithProgressBar;
  };

const styles = StyleSheet.create({
  block: { margin: Metrics.SPACING_MEDIUM },
  step: { ...Fonts.style.bodySmall, marginBottom: Metrics.SPACING_XXS, color: DesignTokens.colors['neutral-darker'] },
});
