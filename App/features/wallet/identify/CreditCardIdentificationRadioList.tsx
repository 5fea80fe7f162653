/*
 * Loads the candidate cards for an account and shows them in two sections, the member's own cards
 * before the institution's. The selection belongs to the host: it passes the chosen offer in, both
 * sections mark it by id, and a press in either goes back through `onSelect`. Spinner and failure
 * message stand below the sections, so offers that are already there stay usable meanwhile. When
 * the search ends with nothing, the host is told through `setNoCardMatches`.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Link } from '@/components/buttons/Link';
import { LoadFailureMessage } from '@/components/LoadableScreen/LoadFailure';
import { LoadingSpinner } from '@/components/states/LoadingSpinner';
import { AppText } from '@/components/text/AppText';
import { pascalCase } from '@/formatters';
import { t } from '@/i18n';
import { DesignTokens, Fonts, Metrics } from '@/theme';
import { CreditCardIdentificationRadioCell } from './CreditCardIdentificationRadioCell';
import { type CandidateOffer, type IdentifiableAccount, useCandidateOffers } from './useCandidateOffers';

/**
 * Passed on untouched to both sections, so one choice spans the two.
 */
interface Selection {
  selectedOffer?: CandidateOffer | null;
  onSelect: (offer: CandidateOffer) => void;
  disabled?: boolean;
  /** A section with more rows than this shows the rest on request. */
  collapsedItemLimit?: number;
}

interface Props extends Selection {
  financialAccount: IdentifiableAccount;
  /** Hears when it is certain that there is nothing to choose from. */
  setNoCardMatches?: (hasNoMatch: true) => void;
}

/** The cards that an account may be, of which the member picks one. Its host scrolls it. */
export function CreditCardIdentificationRadioList({ financialAccount, setNoCardMatches, ...selection }: Props) {
  const { ownOffers, institutionOffers, isLoading, retry, hasNoMatch } = useCandidateOffers(financialAccount);
  // May be undefined; it is used just for the second section's title, which appears only if there
  // are own offers to tell the others from.
  const institution = financialAccount.financialPortal?.marketplaceInstitution?.name;

  // In an effect, since the host is likely to set state on hearing it, which must not happen while
  // this list renders. It never reports `false`, and a new function in `setNoCardMatches` is
  // called again while there is no match, so hosts should pass a stable one.
  useEffect(() => {
    if (hasNoMatch) setNoCardMatches?.(true);
  }, [hasNoMatch, setNoCardMatches]);

  return (
    <>
      <Section {...selection} title={t('identifyCardYourCards')} offers={ownOffers} isRecommended={false} />
      <Section
        {...selection}
        title={ownOffers.length > 0 ? t('identifyCardOtherInstitutionCards', { institution }) : undefined}
        offers={institutionOffers}
        isRecommended
      />
      {isLoading && (
        <View style={styles.section}>
          <LoadingSpinner />
        </View>
      )}
      {retry && (
        <View style={styles.section}>
          <LoadFailureMessage onRetry={retry} />
        </View>
      )}
    </>
  );
}

interface SectionProps extends Selection {
  title?: string;
  offers: CandidateOffer[];
  isRecommended: boolean;
}

function Section({
  title,
  offers,
  isRecommended,
  selectedOffer,
  onSelect,
  disabled,
  collapsedItemLimit,
}: SectionProps) {
  // Each section folds on its own. The chosen offer lives with the host, so folding its row away
  // doesn't lose it.
  const [isCollapsed, setCollapsed] = useState(true);
  // Must stay below `useState`: offers may arrive on a later render, and the hooks have to run in
  // the same order before and after.
  if (offers.length === 0) return null;
  // With a limit of 3, five offers show three rows and a link, while three offers show all and no
  // link. A limit of 0 or none at all never folds.
  const isLong = !!collapsedItemLimit && offers.length > collapsedItemLimit;
  const shown = isLong && isCollapsed ? offers.slice(0, collapsedItemLimit) : offers;

  return (
    <View style={styles.section}>
      {title ? (
        <AppText
          automationNodeName={`${pascalCase(title)}SectionHeader`}
          accessibilityRole="header"
          style={styles.title}
        >
          {title}
        </AppText>
      ) : null}
      <View role="radiogroup" aria-label={title ?? t('creditCardIdentificationTitle')}>
        {shown.map((offer) => (
          <CreditCardIdentificationRadioCell
            key={offer.id}
            offer={offer}
            isRecommended={isRecommended}
            isSelected={offer.id === selectedOffer?.id}
            disabled={disabled}
            onPress={onSelect}
          />
        ))}
      </View>
      {isLong && (
        <View style={styles.footer}>
          <Link onPress={() => setCollapsed(!isCollapsed)}>{t(isCollapsed ? 'showMore' : 'showLess')}</Link>
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  section: { marginTop: Metrics.SPACING_XL },
  title: {
    ...Fonts.style.bodySmall,
    marginBottom: Metrics.SPACING_SMALL,
    color: DesignTokens.colors['neutral-darker'],
  },
  footer: { marginTop: Metrics.SPACING_SMALL },
});
