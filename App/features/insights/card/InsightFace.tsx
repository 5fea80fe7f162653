/*
 * Arranges the contents of an insight card: an optional gain banner, then title, chart or body,
 * and call to action. The insight and the thresholds together decide the accent, which colours
 * either the banner or, when there is a sentiment but no gain, a stripe on the left edge.
 * Stacking, asked for by the caller or forced by a large font, switches banner and text from a row
 * to a column.
 */
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { AppText } from '@/components/text/AppText';
import { DesignTokens, Fonts, Metrics } from '@/theme';
import { type AccentName, type AccentThresholds, getAccentColor, getAccentName } from '../public/accentColors';
import type { UserInsight } from '../public/UserInsight';
import { DATA_VISUALIZATIONS } from '../visualizations/dataVisualizations';
import { InsightBody } from './InsightBody';
import { InsightCta } from './InsightCta';
import { InsightGain } from './InsightGain';

const { colors } = DesignTokens;

/** The accents themselves are too pale for small print on their light variants. */
const GAIN_FONT_COLORS: Record<AccentName, string> = {
  GREEN: colors['green-dark'],
  GREY: colors['neutral-darker'],
  YELLOW: colors['neutral-darker'],
  RED: colors['red-dark'],
};

/** With larger texts than this, the words of a gain are wider than its banner beside the text. */
const LARGE = 1.1;

interface Props {
  userInsight: UserInsight;
  thresholds?: AccentThresholds | null;
  isStacked: boolean;
}

/** What an insight card shows. Its tone is in the gain's banner, or else in a stripe. */
export function InsightFace({ userInsight, thresholds, ...layout }: Props) {
  // The comparison is strict: a fontScale of 1.1 keeps the caller's layout, while 1.2 stacks the
  // card even if isStacked is false.
  const { fontScale } = useWindowDimensions();
  const isStacked = layout.isStacked || fontScale > LARGE;
  const { title, gain, sentiment, dataVisualization } = userInsight;
  // Without a visualization, or with a type that has no entry in the map, this is falsy and
  // InsightBody is shown instead.
  const Visualization = dataVisualization && DATA_VISUALIZATIONS[dataVisualization.dataVisualizationType];

  return (
    <View style={[styles.face, !isStacked && styles.row]}>
      {gain && (
        <InsightGain
          gain={gain}
          fontColor={GAIN_FONT_COLORS[getAccentName(userInsight, thresholds)]}
          backgroundColor={getAccentColor(userInsight, thresholds, true)}
          isStacked={isStacked}
        />
      )}
      <View style={[styles.copy, isStacked ? styles.spread : styles.besideGain]}>
        {title ? (
          <AppText automationNodeName="Title" style={styles.title}>
            {title}
          </AppText>
        ) : null}
        {Visualization ? (
          <Visualization dataVisualization={dataVisualization} />
        ) : (
          <InsightBody userInsight={userInsight} />
        )}
        <InsightCta userInsight={userInsight} />
      </View>
      {!gain && sentiment && (
        <View style={[styles.stripe, { backgroundColor: getAccentColor(userInsight, thresholds) }]} />
      )}
    </View>
  );
}

/**
 * The overflow setting clips banner and stripe to the rounded corners. The stripe is positioned
 * absolutely, so it takes no room from the text. In a stacked card taller than its content, spread
 * moves the call to action to the bottom.
 */
const styles = StyleSheet.create({
  face: { flexGrow: 1, borderRadius: Metrics.standardBorderRadius, overflow: 'hidden' },
  row: { flexDirection: 'row' },
  copy: { padding: Metrics.SPACING_MEDIUM, gap: Metrics.SPACING_XS },
  besideGain: { flex: 1, paddingLeft: Metrics.SPACING_LARGE },
  spread: { flexGrow: 1, justifyContent: 'space-between' },
  title: { ...Fonts.style.titleSmall, color: colors['neutral-darkest'] },
  stripe: { position: 'absolute', top: 0, bottom: 0, left: 0, width: 4 },
});
