/*
 * Draws a centred column of icon, title and up to two subtitles, with a status row under them. In
 * that row an error text wins over a tooltip component passed by the caller, and that wins over
 * the usual label with the time of the last update. The refresh button stands beside either of the
 * last two, but never beside the error. Nothing is kept here: whether a refresh is running, and
 * how to start one, both come in as props.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { TouchableIcon } from '@/components/buttons/TouchableIcon';
import { AppText } from '@/components/text/AppText';
import { LastUpdatedLabel } from '@/components/text/LastUpdatedLabel';
import { refresh } from '@/Images/netWorth';
import { t } from '@/i18n';
import { ApplicationStyles, DesignTokens, Fonts, Metrics } from '@/theme';

const { colors } = DesignTokens;

interface Props {
  IconComponent: ReactNode;
  title: string;
  /**
   * Null, undefined and an empty string all leave the line out, and the same goes for the second
   * subtitle.
   */
  subtitle?: string | null;
  subtitleLineTwo?: string | null;
  lastUpdatedTime?: string | null;
  /**
   * Reaches the usual label and nothing else: it has no effect on the button, nor on a tooltip
   * component that takes the label's place.
   */
  isRefreshing: boolean;
  /** Nothing updates it but the member, so there is nothing to explain. */
  isSelfReported?: boolean;
  /** In place of the last update. */
  RefreshTooltipComponent?: ReactNode;
  /** In place of the last update and the button. */
  shouldShowError?: boolean;
  shouldShowRefreshButton?: boolean;
  /**
   * May be missing even when the button is shown; a press then does nothing.
   */
  refreshAccount?: () => void;
}

/** The head of an account's or an asset's page: what it is, and how recent its figures are. */
export function AccountDetailsHeaderOverview({
  IconComponent,
  title,
  subtitle,
  subtitleLineTwo,
  lastUpdatedTime,
  isRefreshing,
  isSelfReported = false,
  RefreshTooltipComponent,
  shouldShowError = false,
  shouldShowRefreshButton = false,
  refreshAccount,
}: Props) {
  // With || a caller may pass null or false as the tooltip component and still get the label, so a
  // condition can be written straight into the prop.
  const lastUpdate = RefreshTooltipComponent || (
    <LastUpdatedLabel
      lastUpdatedTime={lastUpdatedTime}
      isRefreshingLong={isRefreshing}
      textStyle={styles.statusText}
      tooltipTitle={t('FDPManageProviderAccountLastUpdateTooltipTitle')}
      tooltipText={t('FDPManageProviderAccountLastUpdateTooltipText')}
      disableTooltip={isSelfReported}
    />
  );

  return (
    <View style={styles.header}>
      {IconComponent}
      <AppText automationNodeName="Title" accessibilityRole="header" style={styles.title}>
        {title}
      </AppText>
      {!!subtitle && (
        <AppText automationNodeName="Subtitle" style={styles.subtitle}>
          {subtitle}
        </AppText>
      )}
      {!!subtitleLineTwo && (
        <AppText automationNodeName="SubtitleLineTwo" style={styles.subtitle}>
          {subtitleLineTwo}
        </AppText>
      )}
      <View style={styles.status}>
        {shouldShowError ? (
          <AppText automationNodeName="ErrorText" style={styles.statusText}>
            {t('accountDetailsErrorText')}
          </AppText>
        ) : (
          lastUpdate
        )}
        {shouldShowRefreshButton && !shouldShowError && (
          <TouchableIcon
            automationNodeName="RefreshIcon"
            accessibilityLabel={t('refresh')}
            icon={refresh}
            onPress={() => refreshAccount?.()}
            style={styles.refresh}
            iconStyle={styles.refreshIcon}
          />
        )}
      </View>
    </View>
  );
}

/**
 * Both the height of the status row and the diameter of the round button, whose radius is half of
 * it: a tiny icon of 16 would give a row of 32 and a radius of 16. As the row's height is fixed,
 * the header keeps its size when the button comes or goes.
 */
const ROW_HEIGHT = 2 * Metrics.icons.tiny;

const styles = StyleSheet.create({
  header: { alignItems: 'center', padding: Metrics.SPACING_MEDIUM },
  title: {
    ...Fonts.style.titleSmall,
    marginTop: Metrics.SPACING_SMALL,
    marginBottom: Metrics.SPACING_XS,
    textAlign: 'center',
  },
  subtitle: { ...Fonts.style.bodySmall, textAlign: 'center' },
  status: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Metrics.SPACING_XS,
    height: ROW_HEIGHT,
    marginTop: Metrics.SPACING_XS,
  },
  statusText: { ...Fonts.style.bodySmall, color: colors['neutral-darker'] },
  refresh: {
    ...ApplicationStyles.screen.border,
    alignItems: 'center',
    justifyContent: 'center',
    width: ROW_HEIGHT,
    height: ROW_HEIGHT,
    borderRadius: ROW_HEIGHT / 2,
  },
  refreshIcon: { width: Metrics.icons.tiny, height: Metrics.icons.tiny, tintColor: colors.blue },
});
