/*
 * Loads the primary card and its rivals in one query and splits the answer into the two parts the
 * grid needs. The primary id is state, because the screen for choosing another card is handed its
 * setter; a new id changes the query's variables, and with them both parts. Dismissed ids are
 * gathered in a ref outside the grid, so a grid that is mounted anew starts without the cards
 * already sent away.
 */
import { useRef, useState } from 'react';
import { LoadableScreen } from '@/components/LoadableScreen';
import { useCompareCardsQueryQuery } from '@/graphql/generated/hooks';
import { ScreenConfigs } from '@/navigation';
import { PageImpression } from '@/navigation/PageImpression';
import { useNavigate } from '@/navigation/useNavigate';
import { withProps } from '@/navigation/withProps';
import type { PycrCategory } from '../public/cardCategories';
import { CompareCardsGrid } from './CompareCardsGrid';
import { isPrimaryCard } from './comparedCards';

interface Props {
  /** Legacy ids. Without the first there is nothing to compare with. */
  primaryCardId?: number;
  cardsToCompareIds?: readonly number[];
  onHideCard?: (legacyId: number) => void;
  /** By which the member's best card is chosen, if the primary one isn't theirs. */
  category?: PycrCategory;
}

/** One card, as a rule the member's own, beside others. */
export function CompareCardsGridScreen({ primaryCardId, cardsToCompareIds = [], onHideCard, category }: Props) {
  const { push } = useNavigate();
  const [primaryId, setCompareCardId] = useState(primaryCardId);
  /** Another primary card brings a new grid. */
  const dismissedIds = useRef<number[]>([]);
  // Without a primary id the query is skipped, and no refresh is offered either.
  const hasCard = primaryId !== undefined;
  const { data, loading, refetch } = useCompareCardsQueryQuery({
    variables: { legacyIds: hasCard ? [primaryId, ...cardsToCompareIds] : [] },
    fetchPolicy: 'cache-first',
    skip: !hasCard,
  });
  const offers = data?.creditCardOffersByLegacyIds?.offers ?? [];
  // Found by id and not by place, so the order of the answer doesn't matter. If 8 is chosen while
  // cardsToCompareIds is [8, 9], the query asks for [8, 8, 9], and the filter below keeps 8 out of
  // the others.
  const primaryCard = offers.find((offer) => isPrimaryCard(offer, primaryId));

  // Pushing to the ref causes no render; the mounted grid drops the card through its own state.
  const hide = (legacyId: number) => {
    dismissedIds.current.push(legacyId);
    onHideCard?.(legacyId);
  };
  const chooseAnother = () =>
    push(
      withProps(ScreenConfigs.Maximize.ChoosePrimaryCompareCard, {
        primaryCardSelected: primaryCard,
        setCompareCardId,
        category,
      }),
    );

  return (
    <LoadableScreen
      isLoading={loading}
      shouldRenderContent={!!primaryCard}
      handleRefresh={hasCard ? refetch : undefined}
    >
      <PageImpression>
        {primaryCard && (
          <CompareCardsGrid
            primaryCard={primaryCard}
            cardsToCompare={offers.filter((offer) => !isPrimaryCard(offer, primaryId))}
            creditScore={data?.tuCreditReportIdentityProfile?.vantageScore3}
            initialDismissedIds={dismissedIds.current}
            onHideCard={hide}
            onViewAnotherCard={chooseAnother}
          />
        )}
      </PageImpression>
    </LoadableScreen>
  );
}
