/*
 * Builds links to offers that tell the receiving page where the member came from. The page view id
 * and address are read when a link is made, so it goes on naming that screen after the member has
 * left it. The app's own parameters are spread after the caller's and win over them.
 */
import { CTA_TYPES, FINISH_TYPES } from '@/constants/marketplace';
import { getDeviceId } from '@/sdk/cookies';
import { browserSessionId, getPageviewId, getUrl } from '@/sdk/pageView';
import { addParamsToUrl } from '@/sdk/url';

interface LinkedOffer {
  slug?: string | null;
  offerVersionId?: string | number | null;
  applyLink?: string | null;
  cta?: { link?: string | null } | null;
}

/** Where a member applies for an offer. The page learns from which screen and impression they come. */
export const generateApplyLink = (
  { slug, offerVersionId, applyLink, cta }: LinkedOffer,
  impressionId?: string | null,
  params?: object,
  ctaType: string = CTA_TYPES.APPLY_NOW_BUTTON,
  finishType: string = FINISH_TYPES.EXTERNAL_APPLICATION,
) =>
  addParamsToUrl(cta?.link || applyLink || '', {
    ...params,
    clickHeader_productSlug: slug,
    clickHeader_offerVersionId: offerVersionId,
    cta_type: ctaType,
    finish_type: finishType,
    header_pageViewId: getPageviewId(),
    header_cookieId: getDeviceId(),
    header_browserSessionId: browserSessionId,
    product_impression_id: impressionId,
    url: getUrl(),
  });

/**
 * No offer or impression is named here, and the current address goes under source_url instead of
 * url.
 */
export const generateTermsAndFeesLink = (url: string) =>
  addParamsToUrl(url, {
    cta_type: CTA_TYPES.RATES_AND_FEES_TEXT,
    finish_type: FINISH_TYPES.EXTERNAL_APPLICATION,
    source_url: getUrl(),
  });
