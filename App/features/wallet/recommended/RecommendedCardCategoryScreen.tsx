/*
 * Lists categories as radio buttons and opens the recommended card for the chosen one. The choice
 * is local state until "done" is pressed; then it goes to the details screen as `cardRecCategory`,
 * along with the list it was chosen from.
 */
import { useState } from 'react';
import { ScrollView, View } from 'react-native';
import { LEGACY_AMPLITUDE_EVENT_CONFIGS } from '@/analytics/events';
import { trackLegacyAmplitudeEvent } from '@/analytics/legacy';
import { Button } from '@/components/buttons/Button';
import { RadioButton } from '@/components/inputs/RadioButton';
import { BCFY_CATEGORIES } from '@/constants/wallet';
import { sentenceCase } from '@/formatters';
import { t } from '@/i18n';
import { ScreenConfigs } from '@/navigation/screenConfigs';
import { useNavigate } from '@/navigation/useNavigate';
import { withProps } from '@/navigation/withProps';
import { ApplicationStyles } from '@/theme';
import type { RecommendationKind } from './RecommendedCard';

/**
 * `toUpperCase` returns a plain string, so the cast restores the literal types: "dining" becomes
 * "DINING", the form that `RecommendationKind` uses.
 */
const ALL_CATEGORIES = BCFY_CATEGORIES.map((category) => category.toUpperCase() as Uppercase<typeof category>);

/** For what should the new card be good? A link opens it without categories. */
export function RecommendedCardCategoryScreen({
  categories = ALL_CATEGORIES,
}: {
  categories?: readonly RecommendationKind[];
}) {
  // Undefined until the first press, and the button stays disabled as long as it is.
  const [selection, setSelection] = useState<RecommendationKind>();
  const { push } = useNavigate();

  const showCard = () => {
    // The categories travel along so that the details screen can offer this same choice again.
    push(withProps(ScreenConfigs.Rewards.RecommendedCardDetails, { cardRecCategory: selection, categories }));
    trackLegacyAmplitudeEvent(LEGACY_AMPLITUDE_EVENT_CONFIGS.MAXIMIZE.BEST_CARD_FOR_YOU_INTERACTED, {
      selection: sentenceCase(selection),
    });
  };
  return (
    <View style={ApplicationStyles.screen.mainContainer}>
      <ScrollView role="radiogroup">
        {categories.map((category) => (
          <CategoryRadio
            key={category}
            category={category}
            isSelected={category === selection}
            onPress={setSelection}
          />
        ))}
      </ScrollView>
      <Button enabled={!!selection} onPress={showCard}>
        {t('done')}
      </Button>
    </View>
  );
}

interface CategoryRadioProps {
  category: RecommendationKind;
  isSelected: boolean;
  onPress: (category: RecommendationKind) => void;
}

/**
 * `isSelected` and `onPress` pass through the spread. The state setter is handed down as it is, so
 * the radio button has to call it with its `value`.
 */
const CategoryRadio = ({ category, ...radio }: CategoryRadioProps) => (
  <RadioButton {...radio} value={category} label={sentenceCase(category)} showBottomBorder={false} />
);
