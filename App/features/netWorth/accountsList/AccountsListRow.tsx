/*
 * Lays out a row of the accounts list: picture, label, name, time or status, balance and chevron.
 * The window's width and text size decide whether the figures stand beside the name or below it,
 * and the status decides what replaces the time and whether the row can be pressed. The name goes
 * through Title, which splits off the digits so that shortening can't reach them.
 */
import type { ReactNode } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { Touchable } from '@/components/buttons/Touchable';
import { Ionicons } from '@/components/images/Ionicons';
import { AppText } from '@/components/text/AppText';
import { t } from '@/i18n';
import { ApplicationStyles, DesignTokens, Fonts, Metrics } from '@/theme';

const { colors } = DesignTokens;

/**
 * Value and type share the name. The type is made of the keys, so each value must equal its key.
 */
export const Status = { ACTIVE: 'ACTIVE', LOADING: 'LOADING', SYNCING: 'SYNCING', ERROR: 'ERROR' } as const;
export type Status = keyof typeof Status;

/** The least width, for texts of the usual size, that leaves a name room beside its figures. */
const ROOMY_WIDTH = 330;

/**
 * ACTIVE has no entry because it shows the time instead; a new status needs a text here, or the
 * lookup in the row won't compile.
 */
const STATUS_TEXTS = { SYNCING: 'syncing', LOADING: 'refreshing', ERROR: 'accountUserActionRequired' } as const;

export interface AccountsListRowProps {
  IconComponent: ReactNode;
  status?: Status;
  titleLabel?: string | null;
  title?: string | null;
  lastSyncedTime?: string | null;
  balance?: string;
  /** Left out of the net worth: pale, and without figures. */
  isHidden?: boolean;
  onPress?: () => void;
}

/** What all rows of the accounts list look like. */
export function AccountsListRow({
  IconComponent,
  status = Status.ACTIVE,
  titleLabel,
  title,
  lastSyncedTime,
  balance,
  isHidden = false,
  onPress,
}: AccountsListRowProps) {
  // SYNCING blocks the press and drops the chevron; a row that is LOADING or in ERROR can still be
  // opened.
  const isSyncing = status === Status.SYNCING;
  const { width, fontScale } = useWindowDimensions();
  // Dividing by fontScale gives the width in terms of usual-sized texts: 390 at scale 1 is roomy,
  // while at 1.2 it counts as 325 and the figures go below.
  const isNarrow = width / fontScale < ROOMY_WIDTH;
  return (
    <Touchable disabled={isSyncing} onPress={onPress} style={styles.row}>
      <View style={isHidden && styles.pale}>{IconComponent}</View>
      <View style={[styles.texts, !isNarrow && styles.sideBySide]}>
        <View style={!isNarrow && ApplicationStyles.flex1}>
          {!!titleLabel && (
            <AppText numberOfLines={1} style={styles.label}>
              {titleLabel}
            </AppText>
          )}
          <Title text={title ?? ''} isHidden={isHidden} />
        </View>
        {!isHidden && (
          <View style={isNarrow ? styles.figuresBelow : styles.figures}>
            <AppText style={[styles.label, status === Status.ERROR && styles.error]}>
              {status === Status.ACTIVE ? lastSyncedTime : t(STATUS_TEXTS[status])}
            </AppText>
            {!!balance && <AppText style={styles.balance}>{balance}</AppText>}
          </View>
        )}
      </View>
      {!isSyncing && (
        <Ionicons
          name="chevron-forward"
          size={Metrics.icons.tiny}
          color={colors['neutral-light']}
          style={styles.chevron}
        />
      )}
    </Touchable>
  );
}

/** A name that is too long gives way; the digits at its end, which tell accounts apart, don't. */
function Title({ text, isHidden }: { text: string; isHidden: boolean }) {
  // 'Everyday Checking (4821)' gives the name 'Everyday Checking' and the mask '(4821)'. Without a
  // last word in brackets after a space, match returns null, the empty array steps in and name
  // falls back to the whole text with no mask. 'Savings (joint use)' stays whole too, as \w takes
  // no space.
  const [, name = text, mask] = text.match(/^(.+) (\(\w+\))$/) ?? [];
  const style = [Fonts.style.bodySmall, isHidden && styles.hiddenTitle];
  return (
    <View style={styles.title}>
      <AppText numberOfLines={1} ellipsizeMode="middle" style={[style, styles.name]}>
        {name}
      </AppText>
      {!!mask && <AppText style={style}>{mask}</AppText>}
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Metrics.SPACING_SMALL,
    minHeight: Metrics.components.cell.standardHeight,
    paddingHorizontal: Metrics.SPACING_MEDIUM,
    paddingVertical: Metrics.SPACING_XS,
  },
  pale: { opacity: Metrics.disabledOpacity },
  texts: { flex: 1 },
  sideBySide: { flexDirection: 'row', alignItems: 'center', gap: Metrics.SPACING_SMALL },
  title: { flexDirection: 'row', gap: Metrics.SPACING_XXS },
  name: { flexShrink: 1 },
  hiddenTitle: { color: colors['neutral-darker'] },
  figures: { alignItems: 'flex-end' },
  figuresBelow: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'baseline',
    justifyContent: 'space-between',
    columnGap: Metrics.SPACING_SMALL,
  },
  // At the right also in a line of its own.
  balance: { ...Fonts.style.bodySmall, marginStart: 'auto' },
  label: { ...Fonts.style.bodyXs, color: colors['neutral-darker'] },
  error: { color: colors['red-dark'] },
  chevron: { marginHorizontal: -Metrics.SPACING_XXS },
});
