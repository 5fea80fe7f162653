/*
 * Draws the row of tabs and passes a press on as the index of the tab. It keeps no selection of
 * its own: the highlight follows `currentSegmentIndex`, so a press changes nothing here until the
 * parent passes a new index. `SegmentedView` turns the index back into a segment key.
 */
import { useContext, useMemo } from 'react';
import { StyleSheet, View } from 'react-native';
import { isAndroid } from 'shell/platform';
import { t } from '@/i18n';
import { ApplicationStyles, DesignTokens, Fonts, Metrics } from '@/theme';
import { configureAutomationTaxonomyNode } from '../automation';
import { Touchable } from '../buttons/Touchable';
import { AutomationContext } from '../contexts';
import { SmallCapsText } from '../text/SmallCapsText';
import type { SegmentConfig } from './Segment';

const { colors } = DesignTokens;

interface Props {
  segmentConfigs: readonly SegmentConfig[];
  /**
   * Is -1 when no segment has the current key; no tab matches that, so none is highlighted.
   */
  currentSegmentIndex: number;
  /**
   * Also called for the tab that is already selected, since the bar doesn't compare the two.
   */
  onChangeSegment: (index: number) => void;
}

export function SegmentBar({ segmentConfigs, currentSegmentIndex, onChangeSegment }: Props) {
  const screenAutomation = useContext(AutomationContext);
  // Overrides one setting for the tabs alone and keeps the rest of the screen's. It is memoized so
  // that a new render of the bar doesn't by itself hand the consumers a new value.
  const automation = useMemo(() => ({ ...screenAutomation, useLegacyAutomation: false }), [screenAutomation]);
  return (
    <AutomationContext.Provider value={automation}>
      <View accessibilityRole="tablist" style={styles.bar}>
        {segmentConfigs.map(({ segmentKey, segmentTitle, showNewBadge }, index) => (
          <SegmentBarButton
            key={segmentKey}
            index={index}
            title={segmentTitle}
            isSelected={index === currentSegmentIndex}
            showNewBadge={showNewBadge}
            onPress={() => onChangeSegment(index)}
          />
        ))}
      </View>
    </AutomationContext.Provider>
  );
}

interface ButtonProps extends Pick<SegmentConfig, 'showNewBadge'> {
  /**
   * Not read by the button itself: it is there for the automation wrapper, which is told the
   * prop's name through `indexPropName`.
   */
  index: number;
  title: string;
  isSelected: boolean;
  onPress: () => void;
}

const SegmentBarButton = configureAutomationTaxonomyNode({ indexPropName: 'index' })(function SegmentBarButton({
  title,
  isSelected,
  showNewBadge,
  onPress,
}: ButtonProps) {
  // The selected state is given twice, as `aria-selected` for assistive technology and as colours
  // for the eye. Keep both on `isSelected`, or they will tell different stories.
  return (
    <Touchable
      accessibilityRole="tab"
      aria-selected={isSelected}
      onPress={onPress}
      style={[styles.tab, isSelected && styles.selectedTab]}
    >
      <View>
        <SmallCapsText automationNodeName="Text" style={[styles.title, isSelected && styles.selectedTitle]}>
          {title}
        </SmallCapsText>
        {showNewBadge && (
          <View style={styles.badge}>
            <SmallCapsText automationNodeName="NewBadge" style={styles.badgeText}>
              {t('new')}
            </SmallCapsText>
          </View>
        )}
      </View>
    </Touchable>
  );
});

/**
 * Every tab has a bottom border, transparent until selected, so that selecting one changes a
 * colour and doesn't shift the title. The badge is placed absolutely and hangs out beyond the top
 * right of the title, so it takes no room and the title stays centred with or without it.
 */
const styles = StyleSheet.create({
  bar: { ...ApplicationStyles.screen.borderBottom, flexDirection: 'row', minHeight: 44 },
  tab: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    paddingVertical: Metrics.SPACING_XXS,
    borderBottomWidth: Metrics.smallBorderRadius,
    borderBottomColor: colors.transparent,
  },
  selectedTab: { borderBottomColor: colors['green-dark'] },
  title: { ...Fonts.style.titleXs, color: colors['neutral-darker'], textAlign: 'center' },
  selectedTitle: { color: colors['green-dark'] },
  badge: {
    position: 'absolute',
    top: -Metrics.SPACING_XS,
    right: -2 * Metrics.SPACING_XL,
    alignItems: 'center',
    justifyContent: 'center',
    width: 2 * Metrics.SPACING_LARGE,
    height: Metrics.SPACING_XL,
    borderRadius: Metrics.SPACING_SMALL,
    backgroundColor: colors['green-lightest'],
  },
  badgeText: { ...(isAndroid ? Fonts.style.legal : Fonts.style.titleXs), color: colors.green, textAlign: 'center' },
});
