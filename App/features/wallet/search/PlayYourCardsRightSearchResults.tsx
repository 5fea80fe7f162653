/*
 * Lists card offers under an optional title, or says why there are none. The rows keep no
 * selection of their own: isSelected is asked for each one as it is drawn, and a press goes to
 * onToggleOffer.
 */
import { FlatList, StyleSheet, View } from 'react-native';
import { LoadFailureMessage } from '@/components/LoadableScreen/LoadFailure';
import { LoadingSpinner } from '@/components/states/LoadingSpinner';
import { AppText } from '@/components/text/AppText';
import { SectionLabel } from '@/components/text/SectionLabel';
import { t } from '@/i18n';
import { ApplicationStyles, DesignTokens, Fonts, Metrics } from '@/theme';
import type { CardOffer } from './CardOffer';
import { TogglableRow } from './TogglableRow';

interface Props {
  title?: string;
  /** Without it the request has failed, unless it is still under way. */
  creditCardOffers?: readonly CardOffer[];
  /**
   * Matters only while creditCardOffers is missing, where it picks the spinner over the failure
   * message.
   */
  isLoading?: boolean;
  onRetry: () => void;
  isSelected: (offer: CardOffer) => boolean;
  onToggleOffer: (offer: CardOffer) => void;
  disabled?: boolean;
}

/**
 * The order of the checks matters. Offers that are present win over isLoading, so a reload keeps
 * the rows. An empty array is still truthy, so it gives the "no cards" text, while undefined gives
 * the spinner or the retry message. FlatList is a pure component: the inline renderItem, new on
 * each render, is what makes it redraw rows when only the selection has changed. A memoised one
 * would need extraData.
 */
export const PlayYourCardsRightSearchResults = ({
  title,
  creditCardOffers,
  isLoading,
  onRetry,
  isSelected,
  onToggleOffer,
  disabled,
}: Props) => (
  <View style={ApplicationStyles.flex1}>
    {title && <SectionLabel label={title} />}
    {creditCardOffers?.length ? (
      <FlatList
        data={creditCardOffers}
        keyExtractor={({ details }, index) => String(details?.legacyId ?? index)}
        showsVerticalScrollIndicator={false}
        keyboardDismissMode="on-drag"
        keyboardShouldPersistTaps="handled"
        renderItem={({ item, index }) => (
          <TogglableRow
            card={item}
            title={item.name ?? ''}
            imageUrl={item.details?.imageSourceLarge}
            isSelected={isSelected(item)}
            disabled={disabled}
            onPress={onToggleOffer}
            index={index}
            hasBorderTop={index > 0}
          />
        )}
      />
    ) : creditCardOffers ? (
      <AppText role="status" style={styles.message}>
        {t('rewardsNoCardsFound')}
      </AppText>
    ) : isLoading ? (
      <LoadingSpinner />
    ) : (
      <LoadFailureMessage onRetry={onRetry} />
    )}
  </View>
);

const styles = StyleSheet.create({
  message: {
    ...Fonts.style.body,
    margin: Metrics.SPACING_XL,
    textAlign: 'center',
    color: DesignTokens.colors['neutral-darker'],
  },
});
