/*
 * Shows three value props as pages that turn by themselves, with an indicator below. The area for
 * the pages is measured first and stays invisible until then; its height is passed to each page,
 * so that the picture can take what the texts leave. Each page sits in an impression wrapper,
 * whose id goes along when a touch on the page is reported. The carousel's snap callback sets the
 * page number that the indicator shows.
 */
import { useContext, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { trackInteraction } from '@/analytics/trackInteraction';
import { NoFeedbackTouchable } from '@/components/buttons/NoFeedbackTouchable';
import { ImpressionContext } from '@/components/contexts';
import { useComponentLayout, useReducedMotion } from '@/components/hooks';
import { QHImage } from '@/components/images/QHImage';
import { ImpressionWrapper } from '@/components/impressions';
import { PageIndicator } from '@/components/scrolling/PageIndicator';
import { QHCarousel } from '@/components/scrolling/QHCarousel';
import { Body } from '@/components/text/Body';
import { Title } from '@/components/text/Title';
import { allThingsMoney, confidentToday, excitedForTomorrow } from '@/Images/illustrations';
import { t } from '@/i18n';
import { DesignTokens, Metrics, Responsive } from '@/theme';
import { MaxContentHeightContainer } from '../MaxContentHeightContainer';

/**
 * Texts and the choice by screen size are looked up once, as the module loads, so translations
 * must be ready before the import. valuePropName also goes into the list keys and the impression
 * payload: keep it unique, and expect reports to change with it.
 */
const VALUE_PROPS = [
  {
    valuePropName: 'all_things_money',
    topCopy: t(Responsive.tabletScreen ? 'presentationCarouselCopyTop-1' : 'presentationCarouselCopyTop-1-LineBreak'),
    bottomCopy: t('presentationCarouselCopyBottom-1'),
    image: allThingsMoney,
  },
  {
    valuePropName: 'feel_confident_about_today',
    topCopy: t('presentationCarouselCopyTop-2'),
    bottomCopy: t('presentationCarouselCopyBottom-2'),
    image: confidentToday,
  },
  {
    valuePropName: 'get_excited_for_tomorrow',
    topCopy: t('presentationCarouselCopyTop-3'),
    bottomCopy: t('presentationCarouselCopyBottom-3'),
    image: excitedForTomorrow,
  },
];

const PAGE_DURATION_MS = 5000;

/** What the app is good for, page by page. */
export function PresentationCarousel() {
  const [currentPage, setCurrentPage] = useState(0);
  // Undefined until the first onLayout. Until then the pages have no set height and the area is
  // transparent, but it is laid out all the same, which is what allows measuring it.
  const [layout, onLayout] = useComponentLayout();
  // Whoever has asked for less motion turns the pages by hand.
  const isMotionReduced = useReducedMotion();
  return (
    <View style={styles.carousel}>
      <View style={[styles.pages, !layout && styles.unmeasured]} onLayout={onLayout}>
        <QHCarousel
          data={VALUE_PROPS}
          renderItem={({ item, index }) => (
            // The carousel makes pages as high as what they hold.
            <View style={{ height: layout?.height }}>
              <CarouselItem item={item} index={index} />
            </View>
          )}
          keyExtractor={({ valuePropName }) => `presentation-carousel-item-${valuePropName}`}
          autoplay={!isMotionReduced}
          autoplayInterval={PAGE_DURATION_MS}
          onSnapToItem={setCurrentPage}
        />
      </View>
      <PageIndicator
        totalPages={VALUE_PROPS.length}
        currentPage={currentPage}
        bulletSize={10}
        bulletColor={DesignTokens.colors['green-light']}
        style={styles.indicator}
      />
    </View>
  );
}

interface ItemProps {
  item: (typeof VALUE_PROPS)[number];
  index: number;
}

/**
 * ValueProp has to be a component of its own inside the wrapper. A context hook looks at providers
 * above the component that calls it, so a call made here would miss this wrapper.
 */
const CarouselItem = ({ item, index }: ItemProps) => (
  <ImpressionWrapper
    eventType="member_value_props_impression"
    entityName="member_value_prop"
    payload={{ additional_attributes: { value_prop_name: item.valuePropName, value_prop_rank: index } }}
  >
    <ValueProp item={item} index={index} />
  </ImpressionWrapper>
);

/**
 * Drawn both as a page's own title and among the peers that each page passes to its height
 * container. Sharing the component keeps text style and margins equal in both places.
 */
const TopCopy = ({ item }: Pick<ItemProps, 'item'>) => (
  <Title size="XL" color="neutral-darkest" style={styles.title}>
    {item.topCopy}
  </Title>
);
const BottomCopy = ({ item }: Pick<ItemProps, 'item'>) => (
  <Body color="neutral-darkest" style={styles.copy}>
    {item.bottomCopy}
  </Body>
);

function ValueProp({ item, index }: ItemProps) {
  const impressionId = useContext(ImpressionContext)?.impressionId;
  // Bound to the start of a touch, because the carousel may take a swipe over before any press is
  // completed. The press delay of 0 makes the report go out without waiting.
  const reportTouch = () =>
    trackInteraction({
      entity_name: 'member_value_prop',
      impression_id: impressionId,
      action: 'browse',
      interaction_type: 'swipe',
    });
  return (
    <NoFeedbackTouchable
      automationNodeName={`CarouselItemContainer-${index}`}
      accessible={false}
      focusable={false}
      unstable_pressDelay={0}
      onPressIn={reportTouch}
      style={styles.page}
    >
      {/* Large texts on a small phone leave no room for the picture, and may need more than there is. */}
      <ScrollView contentContainerStyle={styles.content} alwaysBounceVertical={false}>
        <MaxContentHeightContainer peers={VALUE_PROPS.map((peer) => <TopCopy key={peer.topCopy} item={peer} />)}>
          <TopCopy item={item} />
        </MaxContentHeightContainer>
        <View style={styles.pictureBox}>
          <QHImage automationNodeName={`CarouselItemImage-${index}`} source={item.image} style={styles.picture} />
        </View>
        <MaxContentHeightContainer peers={VALUE_PROPS.map((peer) => <BottomCopy key={peer.bottomCopy} item={peer} />)}>
          <BottomCopy item={item} />
        </MaxContentHeightContainer>
      </ScrollView>
    </NoFeedbackTouchable>
  );
}

/**
 * The picture is positioned absolutely and adds no height, so its box has only what growing gives
 * it. On a page 600 high with 250 of texts, 350 remain for the box and its margins. With 700 of
 * texts the box has no height and the page scrolls.
 */
const styles = StyleSheet.create({
  carousel: { flex: 1 },
  pages: { flex: 1 },
  // Texts and picture would change places under the visitor's eyes.
  unmeasured: { opacity: 0 },
  indicator: { marginTop: Metrics.SPACING_XXL },
  page: { flex: 1 },
  content: { flexGrow: 1 },
  // The first one keeps to its two lines on the narrowest phone.
  title: { marginHorizontal: Metrics.SPACING_XL, textAlign: 'center' },
  copy: { marginHorizontal: Metrics.SPACING_XXXL, textAlign: 'center' },
  pictureBox: { flexGrow: 1, marginVertical: Metrics.SPACING_XL },
  picture: { position: 'absolute', width: '100%', height: '100%', resizeMode: 'contain' },
});
