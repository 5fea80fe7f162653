/*
 * Wraps an offer's sections in the page impression and the product impression, and scrolls them
 * above a fixed call to action. Whatever is passed as callToAction is rendered inside
 * ImpressionWrapper, too, so it can read the context of that impression if the wrapper provides
 * one.
 */
import type { ReactNode } from 'react';
import { ScrollView, View } from 'react-native';
import { ImpressionWrapper } from '@/components/impressions';
import { PageImpression } from '@/navigation/PageImpression';
import { ApplicationStyles } from '@/theme';
import type { ProductImpression } from '../marketplaceAnalytics';

interface Props {
  entityName: string;
  impression: ProductImpression;
  /** Stays in view under the sections. */
  callToAction: ReactNode;
  children: ReactNode;
}

/** The frame of an offer that is shown in full. */
export const OfferDetailsPage = ({ entityName, impression, callToAction, children }: Props) => (
  <PageImpression>
    <ImpressionWrapper eventType="product_impression" entityName={entityName} payload={impression}>
      <View style={ApplicationStyles.screen.mainContainer}>
        <ScrollView showsVerticalScrollIndicator={false}>{children}</ScrollView>
        {callToAction}
      </View>
    </ImpressionWrapper>
  </PageImpression>
);
