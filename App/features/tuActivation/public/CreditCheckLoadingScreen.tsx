/*
 * Draws an animated scene with a status text and does none of the waiting itself: it takes no
 * props, fetches nothing and reports nothing back. The length of the rise comes from the credit
 * check timeouts and goes to `useFlight`, which owns two animated values and returns them as
 * offsets for the balloon and the clouds. With reduced motion the same scene stands still.
 */
import { useEffect, useState } from 'react';
import { Animated, Easing, StyleSheet, View } from 'react-native';
import { useReducedMotion } from '@/components/hooks';
import { QHImage } from '@/components/images/QHImage';
import { AppText } from '@/components/text/AppText';
import { balloon, clouds, hills } from '@/Images/tuActivation';
import { t } from '@/i18n';
import { CREDIT_CHECK_LOADING_BACKGROUND_COLOR } from '@/navigation/screenConfigs/TUActivation';
import { DesignTokens, Fonts, Metrics, Responsive } from '@/theme';
import { getCreditCheckTimeouts } from '../creditCheck/getCreditCheckTimeouts';

/**
 * How far below its resting place the balloon begins. With a screen 800 high and hills of 150 that
 * is 800 - 2 * 150 = 500.
 */
const RISE = Metrics.screenHeight - 2 * hills.height;
const SWING = 20;

/** Something to look at while the first score is fetched. The flow takes it away. */
export function CreditCheckLoadingScreen() {
  const { translateY, translateX } = useFlight(getCreditCheckTimeouts().riseMs);
  return (
    <View style={styles.scene}>
      <View style={styles.sky}>
        <AppText role="status" style={styles.text}>
          {t('momentOfDelightCreditScoreFetchData')}
        </AppText>
        <Animated.View style={{ transform: [{ translateX }] }}>
          <QHImage source={clouds} />
        </Animated.View>
        <Animated.View style={[styles.balloon, { transform: [{ translateY }] }]}>
          <QHImage source={balloon} />
        </Animated.View>
      </View>
      <QHImage source={hills} style={styles.hills} />
    </View>
  );
}

/** The balloon rises once; the clouds swing for as long as they are shown. */
const useFlight = (duration: number) => {
  const isStill = useReducedMotion();
  // Created in the state initialiser so that redraws keep the same value. With reduced motion it
  // begins at 0, the end of the rise, because the effect then never moves it.
  const [translateY] = useState(() => new Animated.Value(isStill ? 0 : RISE));
  const [translateX] = useState(() => new Animated.Value(-SWING));

  useEffect(() => {
    if (isStill) return;
    // One sweep lasts half the rise: for 8000 ms each takes 4000 ms, so the clouds go over and
    // back once while the balloon climbs.
    const swingTo = (toValue: number) =>
      Animated.timing(translateX, { toValue, duration: duration / 2, useNativeDriver: true });
    const flight = Animated.parallel([
      Animated.timing(translateY, { toValue: 0, duration, easing: Easing.out(Easing.cubic), useNativeDriver: true }),
      Animated.loop(Animated.sequence([swingTo(SWING), swingTo(-SWING)])),
    ]);
    flight.start();
    // The loop has no end of its own, so without this the clouds would go on swinging after the
    // screen is gone.
    return () => flight.stop();
  }, [isStill, duration, translateX, translateY]);

  return { translateY, translateX };
};

const styles = StyleSheet.create({
  scene: { flex: 1, overflow: 'hidden', backgroundColor: CREDIT_CHECK_LOADING_BACKGROUND_COLOR },
  sky: { flex: 1, alignItems: 'center' },
  text: {
    ...Fonts.style.body,
    marginHorizontal: Metrics.SPACING_XXXL,
    marginVertical: '25%',
    textAlign: 'center',
    color: DesignTokens.colors['neutral-darkest'],
  },
  balloon: { position: 'absolute', top: Responsive.XLargeScreen ? '30%' : '35%' },
  hills: { width: '100%', resizeMode: 'stretch' },
});
