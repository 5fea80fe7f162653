/*
 * Turns a time and two refresh flags into one short line, with a tooltip where there is text for
 * it. `withAutoUpdating` draws it again every minute and `getText` runs on each draw, so the
 * relative time moves on though no prop has changed.
 */
import type { Dayjs } from 'dayjs';
import dayjs from 'dayjs';
import { type StyleProp, StyleSheet, type TextStyle } from 'react-native';
import { formatLastUpdatedDateRealTime } from '@/formatters';
import { t } from '@/i18n';
import { DesignTokens, Fonts } from '@/theme';
import { configureAutomationTaxonomyNode } from '../automation';
import { AppText } from './AppText';
import { TextWithInlineTooltip } from './TextWithInlineTooltip';
import { withAutoUpdating } from './withAutoUpdating';

const { colors } = DesignTokens;

interface Props {
  lastUpdatedTime?: Date | Dayjs | string | number | null;
  isRefreshing?: boolean;
  /** A refresh that may take minutes. */
  isRefreshingLong?: boolean;
  textStyle?: StyleProp<TextStyle>;
  tooltipTitle?: string;
  /** Without it there is no tooltip. */
  tooltipText?: string;
  disableTooltip?: boolean;
}

/**
 * A refresh under way hides the time, and the long one wins when both flags are set.
 */
const getText = ({ isRefreshing, isRefreshingLong, lastUpdatedTime }: Props) => {
  if (isRefreshingLong) return t('refreshingLong');
  if (isRefreshing) return t('refreshing');
  // dayjs takes undefined for the present moment but null for an invalid date. Without `?? null` a
  // missing time would pass for an update just made; with it the label draws nothing.
  const time = dayjs(lastUpdatedTime ?? null);
  return time.isValid() ? formatLastUpdatedDateRealTime(time.toDate()) : null;
};

/** "Updated 5m ago", kept current while it is shown. */
export const LastUpdatedLabel = withAutoUpdating(
  configureAutomationTaxonomyNode()(function LastUpdatedLabel(props: Props) {
    const { textStyle, tooltipTitle, tooltipText, disableTooltip } = props;
    const text = getText(props);
    const style = [styles.text, textStyle];
    if (!text) return null;
    if (tooltipText && !disableTooltip) {
      return (
        <TextWithInlineTooltip text={text} textStyle={style} tooltipTitle={tooltipTitle} tooltipText={tooltipText} />
      );
    }
    return (
      <AppText automationNodeName="lastUpdated" style={style}>
        {text}
      </AppText>
    );
  }),
);

const styles = StyleSheet.create({ text: { ...Fonts.style.bodyXs, color: colors['neutral-darker'] } });
