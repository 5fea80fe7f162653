/*
 * Renders a scrolling row of category buttons that switch the list's filter on and off. The parent
 * owns the filter: a press goes through `toggle` to `updateFilter`, and the new category comes
 * back as a prop. An effect then scrolls the row just far enough to show the chosen button. It
 * relies on the scroll offset kept in a ref and on evenly spaced buttons, so the layout constants,
 * the styles and the effect have to agree.
 */
import type { TransactionsFilter as Filter } from 'auth-tools/types';
import { useEffect, useRef } from 'react';
import { type ScrollView, StyleSheet } from 'react-native';
import { LEGACY_AMPLITUDE_EVENT_CONFIGS } from '@/analytics/events';
import { trackLegacyAmplitudeEvent } from '@/analytics/legacy';
import { trackInteraction } from '@/analytics/trackInteraction';
import { Touchable } from '@/components/buttons/Touchable';
import { QHImage } from '@/components/images/QHImage';
import { ImpressionWrapper } from '@/components/impressions';
import { VisibilityScrollView } from '@/components/scrolling/VisibilityScrollView';
import { TRANSACTION_CATEGORY_VISUALS } from '@/constants/transactionCategoryVisuals';
import { TRANSACTIONS_FILTERS, type TransactionCategory } from '@/constants/transactions';
import { pascalCase } from '@/formatters';
import { clamp } from '@/formatters/Num';
import { ApplicationStyles, DesignTokens, Metrics } from '@/theme';

const { colors } = DesignTokens;

/**
 * The order sets where each button stands and also the `element_position` reported with its
 * impression, so moving an entry changes both.
 */
const CATEGORIES: readonly TransactionCategory[] = [
  'RESTAURANTS',
  'GROCERIES',
  'SHOPPING',
  'ENTERTAINMENT',
  'TRANSPORT',
  'HOUSING',
  'UTILITIES',
  'TRAVEL',
  'HEALTH',
  'OTHER',
  'FEES',
  'TRANSFERS',
  'INCOME',
];

/**
 * The icon with padding on both sides. The styles use it for width and height, and half of it as
 * the radius, which makes the button round.
 */
const BUTTON_SIZE = Metrics.icons.small + 2 * Metrics.SPACING_XS;
/** Five buttons and half of the sixth fill the screen, which shows that the row goes on. */
const SLOT_WIDTH = (Metrics.screenWidth - Metrics.SPACING_MEDIUM - BUTTON_SIZE / 2) / 5;

interface Props {
  viewFilter: Filter;
  updateFilter: (filter: Filter) => void;
}

/** A round button for each category, the chosen one in view. A press on that shows everything again. */
export function TransactionsFilter({ viewFilter: { category: current }, updateFilter }: Props) {
  const row = useRef<ScrollView>(null);
  // A ref rather than state, so scrolling causes no renders while the effect can still read the
  // latest offset.
  const offset = useRef(0);
  // Runs on mount and when the category changes, not on scroll, so the member can move the chosen
  // button out of view without being pulled back.
  useEffect(() => {
    const index = (CATEGORIES as readonly unknown[]).indexOf(current);
    // With no category, or one that has no button, `indexOf` gives -1 and the row stays where it
    // is.
    if (index < 0) return;
    // The offset that puts the button at the left edge, with the row's padding before it. It is
    // the largest one that still shows the button whole.
    const start = index * SLOT_WIDTH;
    // The smallest such offset, with the button and its padding at the right edge. Say the screen
    // is 375 wide, the padding 16 and a button 40: a slot is then 67.8, and the last button, index
    // 12, has `start` 813.6 and `farthest` 510.6. From offset 0 the row moves to 510.6.
    const farthest = start + 2 * Metrics.SPACING_MEDIUM + BUTTON_SIZE - Metrics.screenWidth;
    const x = clamp(offset.current, farthest, start);
    // An offset already between the two limits comes back from the clamp unchanged, so a button in
    // full view causes no scrolling.
    if (x !== offset.current) row.current?.scrollTo({ x });
  }, [current]);

  const toggle = (pressed: TransactionCategory) => {
    // Pressing GROCERIES while it is chosen gives undefined, which clears the filter; pressing
    // TRAVEL instead switches to it.
    const category = pressed === current ? undefined : pressed;
    trackLegacyAmplitudeEvent(LEGACY_AMPLITUDE_EVENT_CONFIGS.TRANSACTIONS.CHANGE_VIEW_FILTER, {
      prevCategory: current ?? TRANSACTIONS_FILTERS.UNFILTERED,
      newCategory: category ?? TRANSACTIONS_FILTERS.UNFILTERED,
    });
    // Builds a new filter that holds the category alone, or nothing at all, so no other key of the
    // old one is carried over.
    updateFilter(category ? { category } : {});
  };

  return (
    <VisibilityScrollView
      ref={row}
      horizontal
      onScroll={({ nativeEvent }) => {
        // Records the member's own drags as well as the effect's scrolling, so the next clamp
        // starts from where the row really is.
        offset.current = nativeEvent.contentOffset.x;
      }}
      showsHorizontalScrollIndicator={false}
      style={styles.bar}
      contentContainerStyle={styles.buttons}
    >
      {CATEGORIES.map((category, index) => (
        <FilterButton
          key={category}
          category={category}
          index={index}
          isSelected={category === current}
          onSelectFilter={toggle}
        />
      ))}
    </VisibilityScrollView>
  );
}

interface ButtonProps {
  category: TransactionCategory;
  isSelected: boolean;
  index: number;
  onSelectFilter: (category: TransactionCategory) => void;
}

function FilterButton({ category, isSelected, index, onSelectFilter }: ButtonProps) {
  const { name, image, color } = TRANSACTION_CATEGORY_VISUALS[category];
  return (
    <ImpressionWrapper
      eventType="transactions_spending_category_impression"
      entityName="transactions_spending_category"
      shouldFlexContainer={false}
      payload={{ element_position: index, additional_attributes: { transaction_category: category } }}
    >
      <Touchable
        automationNodeName={`${pascalCase(category)}FilterButton`}
        accessibilityRole="checkbox"
        accessibilityLabel={name}
        aria-checked={isSelected}
        hitSlop={Metrics.defaultHitSlop}
        backgroundColor={isSelected ? color : undefined}
        style={styles.button}
        onPress={({ navigationSourceImpressionId: impression_id }) => {
          // Tracked before the filter changes, with the impression id that the press event
          // carries.
          trackInteraction({ impression_id });
          onSelectFilter(category);
        }}
      >
        <QHImage source={image} tintColor={isSelected ? colors.white : colors['neutral-darkest']} style={styles.icon} />
      </Touchable>
    </ImpressionWrapper>
  );
}

/**
 * The gap fills each button up to one slot, so a button begins exactly `SLOT_WIDTH` after the one
 * before it. The effect's `index * SLOT_WIDTH` depends on this, and its two paddings are the
 * `paddingHorizontal` here.
 */
const styles = StyleSheet.create({
  bar: { ...ApplicationStyles.screen.borderBottom, flexGrow: 0, flexShrink: 0 },
  buttons: {
    gap: SLOT_WIDTH - BUTTON_SIZE,
    paddingHorizontal: Metrics.SPACING_MEDIUM,
    paddingVertical: Metrics.SPACING_SMALL,
  },
  button: {
    ...ApplicationStyles.screen.border,
    alignItems: 'center',
    justifyContent: 'center',
    width: BUTTON_SIZE,
    height: BUTTON_SIZE,
    borderRadius: BUTTON_SIZE / 2,
  },
  icon: { width: Metrics.icons.small, height: Metrics.icons.small },
});
