/*
 * Draws a score on a track, with a bar for the recommended scores, and explains the distance in a
 * modal. Category names become numbers in getRange; getStyles turns these and two measured widths
 * into places, which are laid over the fixed styles below. The first render has no measurements
 * yet, so onLayout must bring another one that puts the parts where they belong. A press reaches
 * the modal through its ref, and no open state is kept here.
 */
import { memo, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { getLegacyAutomationLabelProps } from '@/components/automation';
import { Touchable } from '@/components/buttons/Touchable';
import { useComponentLayout } from '@/components/hooks';
import { QHImage } from '@/components/images/QHImage';
import { Modal, type ModalHandle } from '@/components/overlays/Modal';
import { AppText } from '@/components/text/AppText';
import * as icons from '@/Images/globalIcons';
import * as illustrations from '@/Images/illustrations';
import { t } from '@/i18n';
import { DesignTokens, Fonts, Metrics } from '@/theme';
import {
  AREA_HEIGHT,
  GREEN_DOT_DIAMETER,
  getRange,
  getStyles,
  getTopOffset,
  type ScoreAndRange,
  WHITE_DOT_DIAMETER,
} from './getStyles';

/** @public */
export const CARD_DETAILS_IMAGES = {
  tooltip: icons.info,
  creditScoreRangeIcon: illustrations.creditBureauMark,
} as const;

const { colors } = DesignTokens;

/**
 * Gives the parts their automation props under one shared name.
 */
const label = (element: string) => getLegacyAutomationLabelProps('creditScoreRange', element);

/** Where the member's score lies, seen from the scores that a card's issuer recommends. A press says how far off. */
export const CreditScoreRange = memo(function CreditScoreRange(props: ScoreAndRange) {
  const modal = useRef<ModalHandle>(null);
  // This width leaves out the room for the badge, which is the track's margin.
  const [trackLayout, onTrackLayout] = useComponentLayout();
  // The label's width depends on its text and font, so it has to be measured before it can be
  // centred on the score and kept short of the badge.
  const [yourScoreLayout, onYourScoreLayout] = useComponentLayout();
  const { lowest, highest } = getRange(props);
  // While both widths are 0, the bar has no width and the dots and the label stand at 1.
  const places = getStyles({
    ...props,
    trackWidth: trackLayout?.width ?? 0,
    labelWidth: yourScoreLayout?.width ?? 0,
  });
  // Counted from the lowest recommended score, even for a score above the highest. With a lowest
  // of 700, a score of 680 gives -20: no white dot, and the modal says 20 with the ending for
  // below. A score of 700 gives 0, which counts as reached.
  const scoreDelta = props.creditScore - lowest;

  return (
    <Touchable style={styles.row} onPress={() => modal.current?.toggleOpen()}>
      <View style={styles.track} onLayout={onTrackLayout}>
        <View style={styles.line} />
        <View {...label('rangeScoreBar')} style={[styles.rangeScoreBar, places.rangeScoreBar]} />
        {scoreDelta >= 0 && <View style={[styles.whiteDot, places.whiteDot]} />}
        <View style={[styles.greenDot, places.greenDot]} />
        <AppText {...label('minFico')} style={[styles.bound, places.minFico]}>
          {lowest}
        </AppText>
        <AppText {...label('maxFico')} style={[styles.bound, places.maxFico]}>
          {highest}
        </AppText>
        <View style={[styles.yourScore, places.yourScore]} onLayout={onYourScoreLayout}>
          <AppText {...label('yourScore')} style={styles.yourScoreText}>
            Your score {props.creditScore}
          </AppText>
          <QHImage
            {...label('tooltip')}
            source={CARD_DETAILS_IMAGES.tooltip}
            resizeMode="contain"
            style={styles.info}
          />
        </View>
      </View>
      <QHImage
        {...label('rangeIcon')}
        source={CARD_DETAILS_IMAGES.creditScoreRangeIcon}
        resizeMode="contain"
        style={styles.badge}
      />
      <Modal ref={modal} title={t('creditScoreRangeModalTitle')}>
        <AppText style={[styles.text, styles.firstParagraph]}>
          {`${t('creditScoreRangeModalContentStart')} `}
          <AppText style={styles.figure}>
            {t('creditScoreRangeModalContentScoreDelta', { scoreDelta: Math.abs(scoreDelta) })}
          </AppText>
          {t(scoreDelta < 0 ? 'creditScoreRangeModalContentEndBelow' : 'creditScoreRangeModalContentEnd')}
          <AppText style={styles.figure}>{lowest}</AppText>.
        </AppText>
        <AppText style={styles.text}>{t('creditScoreRangeModalDisclaimer')}</AppText>
      </Modal>
    </Touchable>
  );
});

const BADGE_WIDTH = 70;
/**
 * The badge takes 70 of this, which leaves 26 between track and badge. getStyles lets the label
 * run past the track's end by just that much, so the numbers must change together.
 */
const ROOM_FOR_BADGE = 96;
/**
 * (49 - 3) / 2 puts the bar's top at 23 and its middle at 24.5, the same middle as the thin line
 * and both dots.
 */
const BAR_HEIGHT = 3;

/**
 * The parts on the middle line overlap in the order they are drawn: line, bar, white dot, green
 * dot. The white dot is 4 wider than the green one, so away from the track's ends it shows as a
 * ring 2 wide that sets the green dot off from the bar.
 */
const styles = StyleSheet.create({
  row: {
    marginBottom: Metrics.SPACING_XS,
    paddingHorizontal: Metrics.SPACING_MEDIUM,
    paddingTop: 11,
    paddingBottom: Metrics.SPACING_XS,
    backgroundColor: colors.white,
  },
  track: { height: AREA_HEIGHT, marginRight: ROOM_FOR_BADGE },
  line: {
    position: 'absolute',
    top: getTopOffset(1),
    width: '100%',
    height: 1,
    backgroundColor: colors['neutral-lighter'],
  },
  rangeScoreBar: {
    position: 'absolute',
    top: getTopOffset(BAR_HEIGHT),
    height: BAR_HEIGHT,
    borderRadius: BAR_HEIGHT / 2,
    backgroundColor: colors['green-light'],
  },
  whiteDot: {
    position: 'absolute',
    top: getTopOffset(WHITE_DOT_DIAMETER),
    width: WHITE_DOT_DIAMETER,
    height: WHITE_DOT_DIAMETER,
    borderRadius: WHITE_DOT_DIAMETER / 2,
    backgroundColor: colors.white,
  },
  greenDot: {
    position: 'absolute',
    top: getTopOffset(GREEN_DOT_DIAMETER),
    width: GREEN_DOT_DIAMETER,
    height: GREEN_DOT_DIAMETER,
    borderRadius: GREEN_DOT_DIAMETER / 2,
    backgroundColor: colors.green,
  },
  bound: { ...Fonts.style.bodyXs, position: 'absolute', bottom: 0, color: colors['neutral-darker'] },
  yourScore: { position: 'absolute', top: 0, flexDirection: 'row' },
  yourScoreText: { ...Fonts.style.bodyXs, fontWeight: Fonts.weight.heavy, color: colors.green },
  info: { width: 10, height: 10, marginStart: 3, marginTop: 2 },
  badge: {
    position: 'absolute',
    right: Metrics.SPACING_MEDIUM,
    bottom: 11,
    width: BADGE_WIDTH,
    height: 40,
  },
  text: { ...Fonts.style.bodySmall, color: colors['neutral-darker'] },
  firstParagraph: { marginBottom: Metrics.SPACING_MEDIUM },
  figure: { fontWeight: Fonts.weight.bold, color: colors['neutral-darkest'] },
});
