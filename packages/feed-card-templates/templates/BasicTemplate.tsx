/*
 * Draws a title with an optional picture above it, an optional tooltip and a footer. The registry
 * uses it for more than one card type, so nothing here should assume a particular kind of content.
 */
import { CardContainer } from '../components/CardContainer';
import { CardFooter } from '../components/CardFooter';
import { CardHeroImage } from '../components/CardHeroImage';
import { CardTitleWithTooltipHeader } from '../components/CardTitle';
import { reportOnPress } from '../reportOnPress';
import type { BasicTemplatePropTypes } from '../templateProps';

export function BasicTemplate({ templateFields, handleCardAction }: BasicTemplatePropTypes) {
  const { title, image, primary_cta, primary_action, additional_information, legal_information } = templateFields;
  // The two sources aren't merged. If additional information is present but has no title, the
  // legal one's title isn't used in its place. With neither, the tooltip gets undefined for its
  // texts.
  const information = additional_information ?? legal_information;
  const handleCardPress = reportOnPress(handleCardAction, primary_action);
  return (
    <CardContainer onPress={handleCardPress}>
      {image && <CardHeroImage image={image} />}
      <CardTitleWithTooltipHeader
        title={title}
        tooltipTitle={information?.title}
        tooltipDetailsText={information?.details_text}
        onPressTooltip={reportOnPress(handleCardAction, information?.action)}
      />
      <CardFooter primaryCta={primary_cta} onPressPrimaryCta={handleCardPress} />
    </CardContainer>
  );
}
