/*
 * Shows one call to action for a recommended card, or none. An apply link comes first, then the
 * issuer's own page, and both go through open, which shows the page and tracks which of the two
 * was pressed.
 */
import { useContext } from 'react';
import { LEGACY_AMPLITUDE_EVENT_CONFIGS } from '@/analytics/events';
import { generateApplyLink, trackLegacyAmplitudeEvent } from '@/analytics/legacy';
import { ImpressionContext } from '@/components/contexts';
import { ApplyNowCTA } from '@/features/marketplace/public/ApplyNowCTA';
import { t } from '@/i18n';
import { useNavigate } from '@/navigation/useNavigate';
import type { RecommendedOffer } from './RecommendedCard';

interface Props {
  offer: RecommendedOffer;
  /** The impression around the bar. The application takes the same along. */
  impressionPayload: Record<string, unknown>;
  /** What legacy events say of the card. */
  eventDetails: { cardName: string; category?: string };
}

/** Leads to the application; for an issuer who takes none from us, to their page. */
export function ApplyBar({ offer, impressionPayload, eventDetails }: Props) {
  const { openPage } = useNavigate();
  // Undefined when no impression surrounds the bar; the link is then generated without an id.
  const impressionId = useContext(ImpressionContext)?.impressionId;
  const { institution, details } = offer;
  const applyLink = offer.derivedDetails?.applyLink;
  // Left out when the institution has no name, so the text never shows a gap.
  const footer = institution?.name
    ? t('recommendedCardDetailsApplyNowText', { institutionName: institution.name })
    : undefined;

  const open = (url: string, cta: 'apply_now' | 'learn_more') => {
    openPage(url, { pushToContainer: true });
    trackLegacyAmplitudeEvent(LEGACY_AMPLITUDE_EVENT_CONFIGS.MAXIMIZE.BEST_CARD_FOR_YOU_REC_INTERACTED, {
      ...eventDetails,
      cta,
    });
  };

  if (applyLink) {
    // Generated at the press, so the link carries the impression id and payload of the latest
    // render.
    const apply = () => open(generateApplyLink({ applyLink }, impressionId, impressionPayload), 'apply_now');
    return <ApplyNowCTA onPress={apply} footer={footer} />;
  }
  // A monetizing offer without an apply link gets no button, even if it has an issuer page. With
  // isMonetizing false or missing, that page is offered as "learn more".
  const infoUrl = details?.isMonetizing ? undefined : details?.issuerInfoUrl;
  return infoUrl ? (
    <ApplyNowCTA ctaText={t('learnMore')} onPress={() => open(infoUrl, 'learn_more')} footer={footer} />
  ) : null;
}
