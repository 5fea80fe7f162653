/*
 * Shows the categories as a radio group and hands the chosen one to the callback of whichever
 * button is pressed. The choice is local state that starts from `initialCategory`. Tapping a cell
 * only moves the selection, so the caller hears nothing until a button is pressed, and going back
 * before that changes nothing.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { Button } from '@/components/buttons/Button';
import { Link } from '@/components/buttons/Link';
import { SelectableCell } from '@/components/cells/SelectableCell';
import { TRANSACTION_CATEGORY_VISUALS } from '@/constants/transactionCategoryVisuals';
import type { TransactionCategory } from '@/constants/transactions';
import { pascalCase } from '@/formatters';
import { t } from '@/i18n';
import { ApplicationStyles, Metrics } from '@/theme';

/** By their names, with "Other" last. */
const CATEGORIES: readonly TransactionCategory[] = [
  'ENTERTAINMENT',
  'FEES',
  'GROCERIES',
  'HEALTH',
  'INCOME',
  'HOUSING',
  'RESTAURANTS',
  'SHOPPING',
  'TRANSFERS',
  'TRANSPORT',
  'TRAVEL',
  'UTILITIES',
  'OTHER',
];

interface Props {
  /**
   * When absent, no cell starts out selected.
   */
  initialCategory?: TransactionCategory;
  hideApplyToEveryTransactionCta?: boolean;
  /**
   * Gets undefined when the button is pressed before a category was chosen, so callers must handle
   * that.
   */
  onPressApplyToSingle: (category?: TransactionCategory) => void;
  onPressApplyToAll: (category?: TransactionCategory) => void;
}

/** Picks a category, for one transaction or for all from its place. Whoever opened it saves the choice and closes it. */
export function TransactionRecategorizationScreen({
  initialCategory,
  hideApplyToEveryTransactionCta = false,
  onPressApplyToSingle,
  onPressApplyToAll,
}: Props) {
  // The prop is read on the first render only; a later change to it does not move the selection.
  const [chosen, setChosen] = useState(initialCategory);
  return (
    <View style={ApplicationStyles.screen.mainContainer}>
      <ScrollView showsVerticalScrollIndicator={false}>
        <View accessibilityRole="radiogroup" accessibilityLabel={t('category')}>
          {CATEGORIES.map((category) => (
            <TransactionCategoryCell
              key={category}
              category={category}
              selected={category === chosen}
              onSelect={setChosen}
            />
          ))}
        </View>
      </ScrollView>
      <View style={ApplicationStyles.dropShadowNOoffsetLight}>
        <Button onPress={() => onPressApplyToSingle(chosen)}>
          {t('transactionRecategorizationApplyToOneTransactionCta')}
        </Button>
        {!hideApplyToEveryTransactionCta && (
          <View style={styles.link}>
            <Link onPress={() => onPressApplyToAll(chosen)}>
              {t('transactionRecategorizationApplyToEveryTransactionCta')}
            </Link>
          </View>
        )}
      </View>
    </View>
  );
}

interface CellProps {
  category: TransactionCategory;
  selected: boolean;
  onSelect: (category: TransactionCategory) => void;
}

/**
 * `selected` and `onSelect` pass through to the cell untouched. The cell's `value` is the
 * category, which is what `setChosen` has to receive.
 */
function TransactionCategoryCell({ category, ...selection }: CellProps) {
  // Each entry of `CATEGORIES` needs visuals under its key, since destructuring a missing one
  // would throw during render.
  const { name, image, color } = TRANSACTION_CATEGORY_VISUALS[category];
  return (
    <SelectableCell
      {...selection}
      automationNodeName={`${pascalCase(category)}Cell`}
      title={name}
      value={category}
      imageSource={image}
      imageTintColor={color}
    />
  );
}

const styles = StyleSheet.create({ link: { marginBottom: Metrics.SPACING_XL } });
