/*
 * Draws a card whose rows each hold an icon, a progress bar and an optional text, in two passes.
 * The first pass puts an empty placeholder where each bar will stand and collects the measured
 * widths in a ref. Once there are as many widths as items, the smallest goes into state, and the
 * render that follows draws the bars at that one width. Pressing the card and pressing the footer
 * button run the same handler.
 */
import { useRef, useState } from 'react';
import type { LayoutChangeEvent } from 'react-native';
import { StyleSheet, Text, View } from 'react-native';
import { ApplicationStyles } from '@/theme';
import { getProgressItemBarColor, getProgressItemBarPercentage } from '../cardFormatters';
import { CardBody } from '../components/CardBody';
import { CardContainer } from '../components/CardContainer';
import { CardFooter } from '../components/CardFooter';
import { CardImage } from '../components/CardImage';
import { CardTitle } from '../components/CardTitle';
import { ProgressBar } from '../components/ProgressBar';
import { reportOnPress } from '../reportOnPress';
import { constants, fontStyles } from '../styles';
import type { ProgressListTemplatePropTypes } from '../templateProps';

/** Rows with a bar each. All bars are as long as the narrowest row allows, so that they can be compared. */
export function ProgressListTemplate({ templateFields, handleCardAction }: ProgressListTemplatePropTypes) {
  const { title, primary_cta, primary_action } = templateFields;
  const items = templateFields.items ?? [];
  // Kept in a ref because a width that arrives before the last one must not cause a render.
  const barWidths = useRef<number[]>([]);
  // Zero means "not measured yet" and keeps the placeholders in place. Once a width is set they
  // are gone, and with them the measuring.
  const [fullBarWidth, setFullBarWidth] = useState(0);
  const handleCardPress = reportOnPress(handleCardAction, primary_action);

  const onProgressBarLayout = ({ nativeEvent }: LayoutChangeEvent) => {
    barWidths.current.push(nativeEvent.layout.width);
    if (barWidths.current.length < items.length) return;
    // The starting 0 stands for "no width yet", since a plain minimum from 0 would stay 0. Widths
    // of 180, 150 and 165 give 180, then 150, then 150.
    setFullBarWidth(barWidths.current.reduce((least, width) => (least ? Math.min(least, width) : width), 0));
  };

  return (
    <CardContainer onPress={handleCardPress}>
      <CardTitle title={title} />
      <CardBody style={styles.list}>
        {items.map(({ icon, primary_text, secondary_text, progress, progress_color }, index) => (
          <View key={`${primary_text}-${index}`} style={styles.row}>
            <CardImage image={icon} style={styles.icon} />
            <View style={ApplicationStyles.flex1}>
              {fullBarWidth ? (
                <ProgressBar
                  width={fullBarWidth}
                  currentValue={getProgressItemBarPercentage(progress)}
                  color={getProgressItemBarColor(progress_color)}
                  showShadow={false}
                />
              ) : (
                <View style={styles.placeholder} onLayout={onProgressBarLayout} />
              )}
            </View>
            {secondary_text ? <Text style={fontStyles.bodySmall}>{secondary_text}</Text> : null}
          </View>
        ))}
      </CardBody>
      <CardFooter primaryCta={primary_cta} onPressPrimaryCta={handleCardPress} />
    </CardContainer>
  );
}

const styles = StyleSheet.create({
  list: { gap: constants.SPACING_LARGE, marginBottom: constants.SPACING_XL },
  row: { flexDirection: 'row', alignItems: 'center', gap: constants.SPACING_SMALL },
  icon: { width: 20, height: 20 },
  placeholder: { height: 8 },
});
