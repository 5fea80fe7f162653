/*
 * Draws a logo in a square box and, on request, a round status badge over its lower right corner.
 * The size picks one row of measures for logo, badge and mark together, and the status picks the
 * icon and its two colours. Both come from fixed tables, so a new size or status needs its row
 * there. The loading mark is the one that spins.
 */
import { StyleSheet, View } from 'react-native';
import { GLOBAL_ICONS } from '@/constants/icons';
import { DesignTokens, Metrics } from '@/theme';
import { configureAutomationTaxonomyNode, getLegacyAutomationLabelProps } from '../automation';
import { QHImage, type QHImageProps } from './QHImage';
import { SpinAnimation } from './SpinAnimation';

const { colors } = DesignTokens;
const { icons, SPACING_XXS, SPACING_XS } = Metrics;

export const AccountLogoSizes = { XS: 'XS', Tiny: 'TINY', Small: 'SMALL', Medium: 'MEDIUM' } as const;

/**
 * Each value is also the key of its icon and its colours, and it ends the automation label, as in
 * `accountLogoStatus-check`.
 */
export const STATUS_ICONS = { error: 'error', loading: 'loading', check: 'check' } as const;

type LogoSize = (typeof AccountLogoSizes)[keyof typeof AccountLogoSizes];
type Status = (typeof STATUS_ICONS)[keyof typeof STATUS_ICONS];

/** `outwards`: how far the badge reaches over the logo's corner. */
const TINY = { logo: icons.small, badge: icons.tiny + 2, mark: icons.tiny, outwards: SPACING_XXS };
/**
 * What the badge measures beyond its mark becomes the rim: 5 more gives 2.5 on each side, where
 * the 2 of `TINY` give 1. The medium size takes all but the logo from here.
 */
const SMALL = { logo: icons.medium, badge: icons.small + 5, mark: icons.small, outwards: SPACING_XS };
const MEASURES: Record<LogoSize, typeof TINY> = {
  XS: { logo: icons.tiny, badge: icons.xs + 2, mark: icons.xs, outwards: SPACING_XXS },
  TINY,
  SMALL,
  MEDIUM: { ...SMALL, logo: icons.large },
};

const STATUS_COLORS: Record<Status, { mark: string; badge: string }> = {
  error: { mark: colors.yellow, badge: colors.white },
  loading: { mark: colors.white, badge: colors['neutral-dark'] },
  check: { mark: colors.white, badge: colors.green },
};

interface Props {
  source: QHImageProps['source'];
  logoSize?: LogoSize;
  /** On the logo's corner. */
  showStatus?: boolean;
  /**
   * Left out, it is the error mark, so `showStatus` alone gives a yellow mark on white.
   */
  statusIcon?: Status;
}

/** The logo of a linked institution or account. */
export const AccountLogo = configureAutomationTaxonomyNode()(function AccountLogo({
  source,
  logoSize = AccountLogoSizes.Tiny,
  showStatus = false,
  statusIcon = STATUS_ICONS.error,
}: Props) {
  // A size that the table lacks at run time is drawn as tiny.
  const { logo, badge, mark, outwards } = MEASURES[logoSize] ?? TINY;
  const look = STATUS_COLORS[statusIcon];
  // Made once, because the badge shows the same image either bare or inside the spinner.
  const statusImage = (
    <QHImage
      automationNodeName="StatusImage"
      source={GLOBAL_ICONS[statusIcon]}
      resizeMode="contain"
      style={{ width: mark, height: mark, tintColor: look.mark }}
    />
  );

  // The box has the logo's size and the badge is placed against its edges. The negative offsets
  // push it outwards, and a radius of half its width makes it a circle.
  return (
    <View style={{ width: logo, height: logo }}>
      <QHImage source={source} resizeMode="contain" style={styles.logo} />
      {showStatus && (
        <View
          {...getLegacyAutomationLabelProps(`accountLogoStatus-${statusIcon}`)}
          style={[
            styles.badge,
            {
              width: badge,
              height: badge,
              right: -outwards,
              bottom: -outwards,
              borderRadius: badge / 2,
              backgroundColor: look.badge,
            },
          ]}
        >
          {statusIcon === STATUS_ICONS.loading ? <SpinAnimation>{statusImage}</SpinAnimation> : statusImage}
        </View>
      )}
    </View>
  );
});

/**
 * The absolute position keeps the badge from taking room beside the logo.
 */
const styles = StyleSheet.create({
  logo: { width: '100%', height: '100%' },
  badge: { position: 'absolute', alignItems: 'center', justifyContent: 'center' },
});
