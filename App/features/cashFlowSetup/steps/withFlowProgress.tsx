import type { ComponentType } from 'react';
import { ScreenConfig, useShownScreen } from 'shell/navigation';
import { useOnce } from '@/components/hooks';
import { ProgressBar, type ProgressBarProps } from '@/components/states/ProgressBar';
import type { ProgressProps } from '@/fsm/base';
import { t } from '@/i18n';

interface BarLook {
  barProps?: Omit<ProgressBarProps, 'progress'>;
}

interface Options extends BarLook {
  /** Also when the screen's config has a title of its own. */
  overrideTopBarTitle?: boolean;
}

/** Makes a screen a step: a progress bar above it and "Step 2 of 3" in its top bar, when its flow says how far it is. */
export const withFlowProgress =
  (options: Options) =>
  <Props extends object>(Screen: ComponentType<Props>) =>
    function WithFlowProgress({
      progress,
      stepNumber,
      totalSteps,
      barProps = options.barProps,
      ...props
    }: Props & ProgressProps & BarLook) {
      // Later the title in the context is the one that is set here.
      const hasOwnTitle = useOnce(!!useShownScreen().payload.topBar.title);
      const screen = <Screen {...(props as Props)} />;
      if (progress == null) return screen;

      const showsStep = stepNumber && totalSteps && (options.overrideTopBarTitle || !hasOwnTitle);
      return (
        <>
          {progress > 0 && <ProgressBar {...barProps} progress={progress} />}
          <ScreenConfig topBar={showsStep ? { title: t('flowProgressTitle', { stepNumber, totalSteps }) } : undefined}>
            {screen}
          </ScreenConfig>
        </>
      );
    };
