/*
 * Shows a spinner with the message found in the store and, after a delay, a link that sends the
 * wait to the background. The link needs two things at once: the store must permit it, and the
 * timer in the hook below must have run out. Appearing and disappearing are each tracked, the
 * latter with the time shown and whether the link was pressed.
 */
import { useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { LEGACY_AMPLITUDE_EVENT_CONFIGS } from '@/analytics/events';
import { trackLegacyAmplitudeEvent } from '@/analytics/legacy';
import { readNumber } from '@/boot/readPath';
import { Link } from '@/components/buttons/Link';
import { LoadingSpinner } from '@/components/states/LoadingSpinner';
import { AppText } from '@/components/text/AppText';
import { ACCOUNT_LINKING_DISMISS_TIMEOUT_DURATION } from '@/constants/durations';
import { getDismissButtonOptions, getLoadingMessage, showDismissButton } from '@/fsm/selectors/globalLoader';
import { useFeatureFlagData } from '@/graphql/featureFlags';
import { dismissGlobalLoader } from '@/store/actions/plain';
import { useAppDispatch } from '@/store/useAppDispatch';
import { DesignTokens, Fonts, Metrics } from '@/theme';

/** Covers the app while it waits for something. What takes too long the member can send to the background. */
export function GlobalLoaderScreen() {
  const message = useSelector(getLoadingMessage) ?? undefined;
  const mayDismiss = useSelector(showDismissButton);
  const hasWaitedLong = useHasWaitedLong(mayDismiss);
  const { text, description } = getDismissButtonOptions();

  const dispatch = useAppDispatch();
  // A ref, because the cleanup below belongs to the first render: of a state variable it would see
  // the initial false for good.
  const wasDismissed = useRef(false);
  const dismiss = () => {
    // Set before the dispatch, which may take the screen away and so run the cleanup that reads
    // it.
    wasDismissed.current = true;
    dispatch(dismissGlobalLoader());
  };

  useEffect(() => {
    const { SHOW, HIDE } = LEGACY_AMPLITUDE_EVENT_CONFIGS.GLOBAL_LOADER;
    const shownAt = Date.now();
    trackLegacyAmplitudeEvent(SHOW);
    return () => {
      // From milliseconds to seconds: 42500 ms are tracked as 42.5.
      const duration = (Date.now() - shownAt) / 1000;
      trackLegacyAmplitudeEvent(HIDE, { duration, dismissedManually: wasDismissed.current });
    };
  }, []);

  return (
    <View style={styles.screen}>
      <LoadingSpinner label={message} />
      {mayDismiss && hasWaitedLong && (
        <View style={styles.footer}>
          <AppText style={styles.description}>{description}</AppText>
          <Link onPress={dismiss}>{text}</Link>
        </View>
      )}
    </View>
  );
}

/** Turns true once the member has waited for long, and stays so. */
const useHasWaitedLong = (mayDismiss: boolean) => {
  const data = useFeatureFlagData('linkAccountAllowDismissDuration');
  // The flag's number wins over the constant. `??` falls back only on null or undefined, so a 0
  // counts as a delay too.
  const delay = readNumber(data, 'timeoutDuration') ?? ACCOUNT_LINKING_DISMISS_TIMEOUT_DURATION;
  const [hasWaited, setWaited] = useState(false);
  useEffect(() => {
    // Time that passes before dismissing is permitted does not count. When the permission or the
    // delay changes, the cleanup drops the running timer and the wait starts from zero. Once
    // `hasWaited` is true it survives a withdrawn permission, which is why the screen checks
    // `mayDismiss` as well.
    if (!mayDismiss) return;
    const timer = setTimeout(() => setWaited(true), delay);
    return () => clearTimeout(timer);
  }, [mayDismiss, delay]);
  return hasWaited;
};

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: 'rgba(255, 255, 255, 0.9)' },
  footer: {
    position: 'absolute',
    right: 0,
    bottom: Metrics.statusBarHeight + Metrics.topBarHeight,
    left: 0,
    alignItems: 'center',
  },
  description: {
    ...Fonts.style.body,
    marginBottom: Metrics.SPACING_XS,
    color: DesignTokens.colors['neutral-darkest'],
    textAlign: 'center',
  },
});
