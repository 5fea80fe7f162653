/*
 * Saves the chosen cards with one mutation, then refreshes cached data and leaves the screen. A
 * submission enters through `send`, which reports it to analytics and then waits for the server; a
 * failure shows a toast and is thrown again for `useSave`. The follow-up work sits in `onSaved`,
 * where the wallet is reread before the screen is left.
 */
import { analytics } from '@/analytics';
import { LEGACY_AMPLITUDE_EVENT_CONFIGS } from '@/analytics/events';
import { trackLegacyAmplitudeEvent } from '@/analytics/legacy';
import { createNamedLogger } from '@/boot/logging';
import { QHApptentive } from '@/boot/native';
import { useSave } from '@/components/forms';
import { tellFailure } from '@/components/toasts';
import { EngageEvents } from '@/constants/engageEvents';
import { TOAST_TYPE } from '@/constants/toasts';
import { rereadQueries } from '@/graphql/client/rereadQueries';
import { useAddUserCardsMutation } from '@/graphql/generated/hooks';
import { t } from '@/i18n';
import { useLeaveScreen } from '@/navigation/useLeaveScreen';
import { SEARCH_FORM } from '../trackCardChoice';
import { trackEnrollmentChange } from '../trackEnrollmentChange';
import { RECOMMENDATION_QUERIES, rereadWallet } from '../walletCache';
import type { CardOffer } from './CardOffer';

const logger = createNamedLogger('wallet/useCardSubmission');

interface Submission {
  /** They replace all that the member has reported before. */
  cards: readonly CardOffer[];
  reportedOffers: readonly CardOffer[];
}

/** Saves which cards the member holds, and then leaves the screen. */
export const useCardSubmission = () => {
  const leave = useLeaveScreen();
  const [addUserCards] = useAddUserCardsMutation();
  return useSave({
    send: async (submission: Submission) => {
      // Runs before the request, so these events go out even if saving fails, and again with each
      // further attempt.
      track(submission);
      const cards = submission.cards.map(({ name, details }) => ({
        cardId: details?.legacyId ?? 0,
        cardName: name ?? '',
      }));
      try {
        const { data } = await addUserCards({ variables: { cards } });
        // An answer can arrive without an error and still lack the confirmation. Throwing here
        // sends that case through the same toast as a failed request.
        if (!data?.setUserReportedCreditCards) throw new Error('The server does not say that it has the cards');
      } catch (failure) {
        const dedupeKey = cards.map(({ cardId }) => cardId).join('');
        tellFailure(failure, t('PYCRAddCardFailureToast'), { type: TOAST_TYPE.PYCR_ADD_CARD_FAILURE, dedupeKey });
        // Without this the promise would resolve, and the failure would look like a success to the
        // caller.
        throw failure;
      }
    },
    onSaved: async () => {
      rereadQueries(['GetUserCards', ...RECOMMENDATION_QUERIES]);
      // A failed reread is only logged: the cards are saved by then, and the member still gets to
      // leave.
      await rereadWallet().catch((error) => logger.warn('the wallet shows the cards later', error));
      await leave();
    },
  });
};

const track = ({ cards, reportedOffers }: Submission) => {
  // Offers are compared by their own id, not the legacy one: with 1 and 2 reported and 2 and 3
  // chosen, 1 is unlinked.
  const linkedIds = new Set(cards.map(({ id }) => id));
  trackEnrollmentChange({
    before: reportedOffers.length,
    after: cards.length,
    cardsAdded: cards.length,
    linked: cards,
    unlinked: reportedOffers.filter(({ id }) => !linkedIds.has(id)),
  });
  trackLegacyAmplitudeEvent(LEGACY_AMPLITUDE_EVENT_CONFIGS.MAXIMIZE.PYCR_ADD_CARD_DONE, { cardsAdded: cards.length });
  analytics.track('form_submitted', { form_name: SEARCH_FORM });
  // Nobody waits for this promise, so its rejection has to be caught here.
  QHApptentive.engage(EngageEvents.LinkRewardsCard).catch((error) => logger.warn('no feedback was asked', error));
};
