/*
 * Connects the apply button of a credit card to its odds, its tracking and the phone. The odds are
 * turned into a label, a value and a colour for the button's header, with the FICO limits as
 * further input. A press goes to apply first, and only if that succeeds is the click put into the
 * store, together with the member's score category.
 */
import { getCreditScoreCategory } from 'auth-tools/selectors';
import { useContext } from 'react';
import { ImpressionContext } from '@/components/contexts';
import { clickApplyNow } from '@/store/actions';
import { useAppDispatch } from '@/store/useAppDispatch';
import { useMember } from '@/store/useMember';
import { type ColorToken, DesignTokens } from '@/theme';
import { changeHexColorByAmount } from '@/theme/colorFunctions';
import { useApply } from '../../cards/useApply';
import type { ProductImpression } from '../../marketplaceAnalytics';
import { getApprovalOddsConfig } from '../../offers/approvalOdds';
import type { CreditCardOfferDetails } from '../../offers/offerShapes';
import { ApplyNowCTA } from '../../public/ApplyNowCTA';
import { phoneCall } from '../../public/contact';

const { colors } = DesignTokens;

/** Even the darkest yellow of the theme is too light for a text on white. */
const toTextColor = (token: ColorToken) =>
  token === 'yellow-dark' ? changeHexColorByAmount(colors[token], 0.62) : colors[token];

interface Props {
  offerDetails: CreditCardOfferDetails;
  legacyId: number;
  impressionPayload: ProductImpression;
}

/** The member's odds, and the two ways to apply: on the issuer's site, or by phone. */
export function ApplyNowCTASection({ offerDetails, legacyId, impressionPayload }: Props) {
  const { approvalOdds, minFico, maxFico, title, slug, ctaFooter, applyPhone } = offerDetails;
  const { label, value, tooltip, valueColor } = getApprovalOddsConfig(approvalOdds, minFico, maxFico);
  // Comes from the nearest impression around this section, and is undefined if there is none;
  // apply is then called without an id.
  const productImpressionId = useContext(ImpressionContext)?.impressionId;
  const creditScoreCategory = useMember(getCreditScoreCategory);
  const dispatch = useAppDispatch();
  const apply = useApply();

  // A falsy result from apply ends the handler, so the store holds no click for an application
  // that didn't start. The action gets empty strings in place of a missing title or slug.
  const applyNow = () => {
    if (!apply(offerDetails, productImpressionId, impressionPayload)) return;
    dispatch(clickApplyNow({ creditScoreCategory, card: { id: legacyId, name: title ?? '', slug: slug ?? '' } }));
  };

  // The && passes a missing colour through, as toTextColor would otherwise look up an undefined
  // token.
  return (
    <ApplyNowCTA
      header={{ label, value, tooltip, valueColor: valueColor && toTextColor(valueColor) }}
      footer={ctaFooter}
      footerLink={applyPhone}
      onPressFooterLink={() => phoneCall(applyPhone)}
      onPress={applyNow}
    />
  );
}
