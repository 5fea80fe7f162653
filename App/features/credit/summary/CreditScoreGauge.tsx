/*
 * Draws a credit score as a partly filled arc with the number and status inside and the lowest and
 * highest scores below. The score is turned into a percentage of its range, which one component
 * animates and another draws. Placeholders can replace the status text and the percentage, so the
 * gauge also works without a score.
 */
import { CREDIT_SCORE_MAX, CREDIT_SCORE_MIN, getCreditScoreStatus } from 'auth-tools/transUnion';
import { memo, useEffect, useState } from 'react';
import { Animated, type ColorValue, StyleSheet, View } from 'react-native';
import Svg, { Circle } from 'react-native-svg';
import { useReducedMotion } from '@/components/hooks';
import { AppText } from '@/components/text/AppText';
import { clamp } from '@/formatters/Num';
import { DesignTokens, Fonts, Metrics } from '@/theme';

const { colors } = DesignTokens;

const SIZE = 180;
const STROKE = 6;
/**
 * A stroke is centred on its path, so half of it lies outside the radius: 87 + 3 = 90, exactly
 * half of the size. A larger radius would be cut off at the edge.
 */
const RADIUS = (SIZE - STROKE) / 2;
/**
 * About 546.6 here, which makes the three-quarter arc about 410 long.
 */
const CIRCUMFERENCE = 2 * Math.PI * RADIUS;
/** Three quarters of the circle; the opening is at the bottom. */
const ARC_LENGTH = 0.75 * CIRCUMFERENCE;

interface Props {
  creditScore?: number;
  creditStatusPlaceholder?: string;
  /**
   * Takes precedence over the percentage worked out from `creditScore`, even when both are given.
   */
  creditScorePercentagePlaceholder?: number;
  statusTextColor?: ColorValue;
  gaugeColor?: ColorValue;
}

/** The score inside an arc that it fills. */
export const CreditScoreGauge = memo(function CreditScoreGauge({
  creditScore,
  creditStatusPlaceholder,
  creditScorePercentagePlaceholder,
  statusTextColor = colors.blue,
  gaugeColor = colors.blue,
}: Props) {
  // Without a score the arc is empty and the status is that of the minimum, unless placeholders
  // say otherwise.
  const score = creditScore ?? CREDIT_SCORE_MIN;
  // The minimum gives 0, the maximum 100 and the middle of the range 50.
  const percentage =
    creditScorePercentagePlaceholder ??
    Math.round(((score - CREDIT_SCORE_MIN) / (CREDIT_SCORE_MAX - CREDIT_SCORE_MIN)) * 100);
  return (
    <View>
      <View style={styles.dial}>
        <Svg width={SIZE} height={SIZE} style={StyleSheet.absoluteFill}>
          <Arc percentage={100} color={colors['neutral-lighter']} />
          <GrowingArc percentage={percentage} color={gaugeColor} />
        </Svg>
        {typeof creditScore === 'number' && (
          <AppText automationNodeName="creditScoreGaugeValue" style={styles.score}>
            {creditScore}
          </AppText>
        )}
        <AppText automationNodeName="creditScoreGaugeStatus" style={[styles.status, { color: statusTextColor }]}>
          {creditStatusPlaceholder || getCreditScoreStatus(score)}
        </AppText>
      </View>
      <View style={styles.bounds} aria-hidden>
        <AppText style={styles.bound}>{CREDIT_SCORE_MIN}</AppText>
        <AppText style={styles.bound}>{CREDIT_SCORE_MAX}</AppText>
      </View>
    </View>
  );
});

interface ArcProps {
  percentage: number;
  color: ColorValue;
}

/**
 * The dash is the visible part, and a gap of a full circumference keeps a second dash from
 * showing: 50 percent draws about 205 of 410. Circles start at three o'clock, so turning by 135
 * degrees starts the arc at the lower left and leaves the opening at the bottom. Percentages
 * outside 0 to 100 are clamped.
 */
function Arc({ percentage, color }: ArcProps) {
  const center = SIZE / 2;
  return (
    <Circle
      cx={center}
      cy={center}
      r={RADIUS}
      fill="none"
      stroke={color}
      strokeWidth={STROKE}
      strokeLinecap="round"
      strokeDasharray={[(ARC_LENGTH * clamp(percentage, 0, 100)) / 100, CIRCUMFERENCE]}
      transform={`rotate(135 ${center} ${center})`}
    />
  );
}

/**
 * Animates from 0 to the percentage on mount, and from wherever it stands when the percentage
 * changes later.
 */
function GrowingArc({ percentage, color }: ArcProps) {
  const isMotionReduced = useReducedMotion();
  // The initializer runs once, so the same animated value lasts across renders.
  const [progress] = useState(() => new Animated.Value(0));
  const [drawn, setDrawn] = useState(0);
  // The listener copies each animated value into state because `Arc` works out its dash from a
  // plain number. The cleanup stops the running animation and removes the listener, so a new
  // percentage or an unmount leaves no old one updating the state.
  useEffect(() => {
    if (isMotionReduced) return;
    const listener = progress.addListener(({ value }) => setDrawn(value));
    Animated.timing(progress, { toValue: percentage, duration: 600, useNativeDriver: false }).start();
    return () => {
      progress.stopAnimation();
      progress.removeListener(listener);
    };
  }, [progress, percentage, isMotionReduced]);
  // With reduced motion the final arc is drawn at once and `drawn` is ignored.
  return <Arc percentage={isMotionReduced ? percentage : drawn} color={color} />;
}

/**
 * The negative margin on `bounds` pulls the two numbers up into the opening of the arc.
 */
const styles = StyleSheet.create({
  dial: { width: SIZE, height: SIZE, alignItems: 'center', justifyContent: 'center' },
  score: { ...Fonts.style.titleXl, fontSize: 48, lineHeight: 56, color: colors.blue },
  status: { ...Fonts.style.titleSmall, textAlign: 'center' },
  bounds: {
    width: SIZE,
    flexDirection: 'row',
    justifyContent: 'space-between',
    marginTop: -Metrics.SPACING_LARGE,
    paddingHorizontal: Metrics.SPACING_MEDIUM,
  },
  bound: { ...Fonts.style.bodyXs, color: colors['neutral-darkest'], opacity: 0.8 },
});
