/*
 * Shows the category filter together with the choice it reports. The selected category lives in
 * this component's state: it goes down to the filter, comes back through setCategory, and is
 * repeated in lower case below, so "TRAVEL" reads "travel".
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { AppText } from '@/components/text/AppText';
import { QHCategoryFilter } from '@/features/wallet/landing/QHCategoryFilter';
import * as pictures from '@/Images/categories';
import { t } from '@/i18n';
import { DesignTokens, Fonts, Metrics } from '@/theme';

/**
 * The filter gets the categories in this order. "as const" keeps the literal texts, from which the
 * Category type is derived; without it, Category would be plain string.
 */
const CATEGORIES = ['TRAVEL', 'GAS', 'GROCERIES', 'RESTAURANTS', 'ENTERTAINMENT', 'SHOPPING'] as const;
type Category = (typeof CATEGORIES)[number];

/**
 * The keys match the entries of CATEGORIES, so a new category needs an entry here as well. The t
 * calls run once, when the module loads. GAS alone sets a color.
 */
const VISUALS = {
  ENTERTAINMENT: { id: 'ENTERTAINMENT', image: pictures.entertainment, name: t('entertainment') },
  GAS: {
    id: 'GAS',
    image: pictures.transportation,
    name: t('gas'),
    color: DesignTokens.colors['yellow-dark'],
  },
  GROCERIES: { id: 'GROCERIES', image: pictures.groceries, name: t('groceries') },
  RESTAURANTS: { id: 'RESTAURANTS', image: pictures.restaurants, name: t('restaurants') },
  SHOPPING: { id: 'SHOPPING', image: pictures.shopping, name: t('shopping') },
  TRAVEL: { id: 'TRAVEL', image: pictures.travel, name: t('travel') },
};

export function QHCategoryFilterExample() {
  const [selectedCategory, setCategory] = useState<Category>('TRAVEL');
  return (
    <View>
      <QHCategoryFilter
        categories={CATEGORIES}
        visualsConfig={VISUALS}
        selectedCategory={selectedCategory}
        setCategory={setCategory}
      />
      <AppText style={styles.text}>Selected category: {selectedCategory.toLowerCase()}</AppText>
    </View>
  );
}
QHCategoryFilterExample.displayName = 'QHCategoryFilter';

const styles = StyleSheet.create({ text: { ...Fonts.style.body, margin: Metrics.SPACING_MEDIUM } });
