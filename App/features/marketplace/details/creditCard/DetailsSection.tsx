/*
 * Lists the issuer's details as bullets and adds the link to the terms as one more, so both follow
 * the same collapsing.
 */
import { t } from '@/i18n';
import { Fonts } from '@/theme';
import type { CreditCardOfferDetails } from '../../offers/offerShapes';
import { bulletStyles } from '../sections/bulletStyles';
import { CollapsedBulletList } from '../sections/CollapsedBulletList';
import { OverviewSection } from '../sections/OverviewSection';
import { TermsAndFeesLink } from './TermsAndFeesLink';

/** What the issuer says about the card. The last bullet leads to its terms. */
export function DetailsSection({
  details,
  termsAndFeesLink: href,
}: Pick<CreditCardOfferDetails, 'details' | 'termsAndFeesLink'>) {
  // An array in either case, so that it can be spread: without a link it adds no bullet. The
  // element needs a key because it sits in a list.
  const terms = href
    ? [<TermsAndFeesLink key="terms" link={{ href, text: t('termsAndFeesLinkText') }} linkStyle={Fonts.style.body} />]
    : [];
  // The terms count towards the limit of CollapsedBulletList. With three details they are the
  // fourth bullet, and wait behind the link for one more.
  return (
    <OverviewSection automationNodeName="DetailsSection" title={t('marketBankingDetailsDescriptionTitle')}>
      <CollapsedBulletList bullets={[...(details ?? []), ...terms]} customStyles={bulletStyles} />
    </OverviewSection>
  );
}
