/*
 * Opens a details page with a picture, the advertiser disclosure and the main facts, closed off by
 * a separator. The caller supplies the picture as a finished element, so each product can choose
 * its own image and size. Title, rating and annotation each drop out on their own when absent.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { ProductRating } from '@/components/images/ProductRating';
import { AdvertiserDisclosureWithImpression } from '@/components/text/AdvertiserDisclosure';
import { AppText } from '@/components/text/AppText';
import { DesignTokens, Fonts, Metrics } from '@/theme';
import type { ProductOfferDetails } from '../../offers/offerShapes';
import { AnnotationView } from './AnnotationView';
import { OverviewSection, SectionSeparator } from './OverviewSection';

const { colors } = DesignTokens;

/**
 * Picked from the shared offer shape, so callers can pass those fields through unchanged. For the
 * rating, undefined and null mean different things: turning one into the other would make a rating
 * appear or disappear.
 */
interface Props extends Pick<ProductOfferDetails, 'title' | 'rating' | 'annotation'> {
  picture: ReactNode;
}

/** What the offer is. A rating of null shows as unknown; without the property there is none. */
export const HeaderSection = ({ picture, title, rating, annotation }: Props) => (
  <>
    <OverviewSection automationNodeName="HeaderSection">
      <View style={styles.picture}>{picture}</View>
      <AdvertiserDisclosureWithImpression style={styles.disclosure} />
      <View style={styles.facts}>
        {!!title && (
          <AppText automationNodeName="TitleText" accessibilityRole="header" style={styles.title}>
            {title}
          </AppText>
        )}
        {rating !== undefined && <ProductRating rating={rating} />}
        {annotation && <AnnotationView {...annotation} style={styles.annotation} labelStyle={Fonts.style.body} />}
      </View>
    </OverviewSection>
    <SectionSeparator />
  </>
);

/**
 * The facts align to the start, which would shrink the annotation to its content. Stretching it
 * gives its label a width to fill, and centring replaces the top alignment of AnnotationView's own
 * row.
 */
const styles = StyleSheet.create({
  picture: { alignItems: 'center', marginBottom: Metrics.SPACING_XL },
  disclosure: { alignItems: 'flex-start', marginBottom: Metrics.SPACING_XS, backgroundColor: colors.transparent },
  facts: { alignItems: 'flex-start', gap: Metrics.SPACING_XXS },
  title: { ...Fonts.style.title, color: colors['neutral-darkest'] },
  annotation: { alignSelf: 'stretch', alignItems: 'center', marginTop: Metrics.SPACING_XXS },
});
