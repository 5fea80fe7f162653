/*
 * Builds the marketplace's views of a credit card from its plain facts. describe puts the facts
 * into words once, and both the present and the older form take their texts from it, so they
 * cannot disagree. The present form adds a call to action, awards and drivers; the older one keeps
 * raw numbers beside the texts. The member matters only for the likelihood of approval, so offers
 * are built anew for each call.
 */
import { pictureOf, siteLink, slugOf } from '../addresses';
import type { Member } from '../members/member';
import { type CreditCard, cardId, creditCards, type RewardCategory, rateOf } from './creditCards';
import { institutionNamed } from './institutions';
import { dollars, driver, NOT_AVAILABLE, textsOf } from './offerTexts';

/**
 * Written straight after a number, which is why two of them start with "x" and one with the per
 * cent sign: 3 becomes "3% cash back" or "3x miles".
 */
const UNITS = { CASH: '% cash back', POINTS: 'x points', MILES: 'x miles', NO_REWARDS: '' };

/** Those that the marketplace has names for; shopping is none of them. */
const NAMED_CATEGORIES: RewardCategory[] = ['dining', 'entertainment', 'gas', 'groceries', 'travel'];
/**
 * The wallet's comparison covers all six categories, while the older offer lists best rates for
 * the five named ones.
 */
const REWARD_CATEGORIES: RewardCategory[] = [...NAMED_CATEGORIES, 'shopping'];

/** How likely an application succeeds, from 0 to 1; nobody knows without a score. */
const likelihoodFor = (card: CreditCard, { credit }: Member): number | null =>
  credit.file && Math.min(0.95, Math.max(0.05, 0.5 + (credit.file.score - card.minScore) / 120));

/** What both generations of the marketplace say about a card in the same words. */
const describe = (card: CreditCard) => {
  // A 0 in bonus, purchaseMonths, transferMonths or foreignFee means that the card has no such
  // thing, and the texts below branch on that.
  const { annualFee, apr, bonus, foreignFee, purchaseMonths, transferMonths, rewardType, baseRate, rates } = card;
  // The base rate takes part, so a card without special rates still has a highest one. With 1.5 on
  // everything and 3 on groceries the reward text is "1.5 to 3% cash back"; with a flat 2 it is
  // "2% cash back".
  const highest = Math.max(baseRate, ...Object.values(rates));
  // Keeps the order in which the card lists its rates. A card that earns nothing must leave its
  // rates empty, since this list also feeds the pros and the marketing, which do not ask for
  // hasRewards.
  const special = Object.entries(rates).map(([category, rate]) => `${rate}${UNITS[rewardType]} on ${category}`);
  const hasRewards = rewardType !== 'NO_REWARDS';
  // Made from the name, so renaming a card moves its review, application and terms pages.
  const slug = slugOf(card.name);
  // Equal bounds give a single rate, as in "26.74% variable" for Northlight Starter. The spending
  // asked for a bonus is five times its amount, so 200 needs 1000. NO_MIN_SCORE hides the score
  // from the offer only: the cons, and the likelihood of approval, still use the number on the
  // card. The marketing list has one entry whose condition is true for every card.
  return {
    slug,
    hasRewards,
    program: hasRewards ? `${card.issuer} Rewards` : null,
    reviewLink: siteLink(`reviews/credit-cards/${slug}`),
    applyLink: siteLink(`apply/${slug}`),
    termsLink: siteLink(`terms/${slug}${card.oddity === 'TERMS_AS_PDF' ? '.pdf' : ''}`),
    fee: annualFee ? dollars(annualFee) : '$0',
    apr: apr[0] === apr[1] ? `${apr[0]}% variable` : `${apr[0]}% to ${apr[1]}% variable`,
    intro: purchaseMonths ? `0% on purchases for ${purchaseMonths} months` : NOT_AVAILABLE,
    rewards: hasRewards
      ? `${baseRate === highest ? highest : `${baseRate} to ${highest}`}${UNITS[rewardType]}`
      : NOT_AVAILABLE,
    rewardNotes: hasRewards ? [...special, `${baseRate}${UNITS[rewardType]} on everything else`].join(', ') : null,
    welcome: bonus ? dollars(bonus) : NOT_AVAILABLE,
    foreign: foreignFee ? `${foreignFee}% of each payment abroad` : 'None',
    transferFee: transferMonths ? '3% of each transfer' : NOT_AVAILABLE,
    pros: textsOf([
      [annualFee === 0, 'No annual fee'],
      [foreignFee === 0, 'No fee for paying abroad'],
      [special.length > 0, special.join(', ')],
      [bonus > 0, `${dollars(bonus)} for new members`],
      [transferMonths > 0, `${transferMonths} months without interest on transferred balances`],
    ]),
    remarks: card.greatFor ? [`Great for: ${card.greatFor}`] : [],
    minScore: card.oddity === 'NO_MIN_SCORE' ? null : card.minScore,
    marketing: textsOf([
      [bonus > 0, `Get ${dollars(bonus)} after you spend ${dollars(bonus * 5)} in the first three months.`],
      [special.length > 0, `Earn ${special.join(' and ')}.`],
      [
        hasRewards,
        `Earn ${baseRate}${UNITS[rewardType]} on ${special.length > 0 ? 'all other purchases' : 'every purchase'}.`,
      ],
      [purchaseMonths > 0, `Pay no interest on purchases for ${purchaseMonths} months.`],
      [transferMonths > 0, `Move a balance here and pay no interest on it for ${transferMonths} months.`],
      [foreignFee === 0, 'Pay abroad without a fee.'],
      [true, 'Lock and unlock your card from your phone.'],
    ]),
    cons: textsOf([
      [annualFee > 0, `Costs ${dollars(annualFee)} a year`],
      [foreignFee > 0, 'Paying abroad costs extra'],
      [!hasRewards, 'Earns no rewards'],
      [card.minScore >= 720, 'Needs excellent credit'],
    ]),
  };
};

/**
 * The highlights for cards that are about cost. toCardOffer picks them when a card earns no
 * rewards.
 */
export const classicDriversOf = (card: CreditCard) => {
  const { fee, apr, intro } = describe(card);
  // The drivers keep this order in the offer's list.
  return [driver('Annual fee', fee), driver('Regular APR', apr), driver('Intro APR', intro)];
};

/**
 * Replaces the two rates of interest by what the card earns. It also accepts a card without
 * rewards: the rate is then NOT_AVAILABLE and its note null.
 */
export const rewardsDriversOf = (card: CreditCard) => {
  const { fee, rewards, welcome, rewardNotes } = describe(card);
  return [driver('Annual fee', fee), driver('Rewards rate', rewards, rewardNotes), driver('Welcome bonus', welcome)];
};

/**
 * Depends on the card's oddity alone. Callers must expect null.
 */
const callToActionOf = (card: CreditCard) => {
  const { applyLink, reviewLink } = describe(card);
  // Foxglove Shopper is such a card: it has an offer but no button.
  if (card.oddity === 'NO_APPLICATION') return null;
  // Leads to our own review, since such a card can no longer be applied for. The older form marks
  // the same card INACTIVE.
  if (card.oddity === 'REVIEW_ONLY')
    return { link: reviewLink, text: 'Read review', subtext: null, type: 'READ_REVIEW' };
  // The other oddities concern terms and score, so those cards are applied for like any other.
  return { link: applyLink, text: 'Apply now', subtext: `on ${card.issuer}'s website`, type: 'APPLY_NOW' };
};

const awardsOf = ({ rating, rewardType }: CreditCard) => {
  const category = `Best ${rewardType === 'CASH' ? 'cash-back' : 'travel'} card of the year`;
  // Without an award this is null, where a banking offer has an empty list. At present cards 102
  // and 107 reach 4.9.
  return rating >= 4.9 ? [{ category, year: new Date().getFullYear() }] : null;
};

/** The card in the marketplace's present form. */
export const toCardOffer = (card: CreditCard, member: Member) => {
  // Carries all the wording; what follows adds ids, pictures and the member's chances. A score
  // equal to the card's minimum gives a likelihood of 0.5, one 30 points above it 0.75, and from
  // 54 points above it stays at 0.95.
  const about = describe(card);
  const { name, legacyId, rating } = card;
  const institution = institutionNamed(card.issuer);
  const picture = pictureOf('cards', name);
  // Amounts are texts here, and absent ones are mostly NOT_AVAILABLE. The phone number and the
  // likelihood are null instead.
  return {
    __typename: 'CreditCardsOfferV2',
    id: cardId(card),
    legacyId,
    name,
    displayName: name,
    productType: 'CREDIT_CARDS',
    slug: about.slug,
    isMonetizing: true,
    monetizable: true,
    institution,
    product: { id: `product-${legacyId}`, name },
    analyticsProps: { institutionId: institution.id, offerId: cardId(card), productId: `product-${legacyId}` },
    cta: callToActionOf(card),
    image: { alt: name, source: picture, sourceMedium: picture, sourceLarge: picture },
    bestOfAwards: awardsOf(card),
    starRating: rating,
    starRatingTooltip: 'Our editors rate fees, rewards and terms.',
    reviewLink: about.reviewLink,
    annualFee: about.fee,
    annualFeeDetails: about.fee,
    approvalLikelihood: likelihoodFor(card, member),
    aprIntroMessageList: [about.intro],
    balanceTransferFeeDescription: about.transferFee,
    foreignTransactionFeeDescription: about.foreign,
    latePaymentFeeDescription: 'Up to $40',
    marketingBullets: about.marketing,
    prosBullets: about.pros,
    consBullets: about.cons,
    customDetailsList: about.remarks,
    issuerInfoPageUrl: institution.loginUrl,
    termsAndFeesLink: about.termsLink,
    minFico: about.minScore,
    maxFico: 850,
    ongoingApr: about.apr,
    phoneNumber: card.phone ?? null,
    placementDrivers: about.hasRewards ? rewardsDriversOf(card) : classicDriversOf(card),
    purchaseIntroTime: card.purchaseMonths ? `${card.purchaseMonths} months` : NOT_AVAILABLE,
  };
};

/**
 * Takes the first three in catalog order that earn the same kind of reward. Card 101 gets 103, 104
 * and 107; card 106 gets none, being the only one with points. The card itself is left out by
 * identity, so pass the object from creditCards, not a copy.
 */
const relatedTo = (card: CreditCard) =>
  creditCards.filter((one) => one !== card && one.rewardType === card.rewardType).slice(0, 3);

const withoutScheme = (address: string) => address.replace(/^\w+:/, '');

/** The same card as the wallet's reward screens and the older services know it. */
export const toLegacyCardOffer = (card: CreditCard, member: Member) => {
  // The same wording as in the present form, so a change in describe reaches both.
  const about = describe(card);
  const { name, legacyId, annualFee, foreignFee, purchaseMonths, transferMonths } = card;
  const institution = institutionNamed(card.issuer);
  const picture = withoutScheme(pictureOf('cards', name));
  // Raw numbers stand beside their texts. For introductory offers 0 and null differ: a rate of 0
  // means no interest for the given months, while null means there is no such offer. That is why
  // months of 0 are turned into null. Related cards are given by legacyId only, which keeps offers
  // from nesting in each other.
  return {
    id: cardId(card),
    name,
    // Nobody new gets a card of which only our review is left.
    status: card.oddity === 'REVIEW_ONLY' ? 'INACTIVE' : 'ACTIVE',
    institution,
    product: { id: `product-${legacyId}` },
    derivedDetails: {
      applyLink: about.applyLink,
      approvalLikelihood: likelihoodFor(card, member),
      termsFeesRedirectLink: about.termsLink,
    },
    details: {
      legacyId,
      slug: about.slug,
      annualFee,
      annualFeeDetails: about.fee,
      balanceTransferFee: transferMonths ? 3 : null,
      balanceTransferFeeDescription: about.transferFee,
      balanceTransferInfoTime: transferMonths || null,
      balanceTransferIntroApr: transferMonths ? 0 : null,
      billingCycleUnits: 'months',
      consBullets: about.cons,
      prosBullets: about.pros,
      marketingBullets: about.marketing,
      marketingBulletsWithoutTermsFeesLink: about.marketing,
      customDetailsList: about.remarks,
      applyPayPerCall: card.phone ?? null,
      foreignTransactionFee: foreignFee,
      isMonetizing: true,
      imageSource: picture,
      imageSourceMedium: picture,
      imageSourceLarge: picture,
      issuerInfoUrl: institution.loginUrl,
      minFico: about.minScore,
      maxFico: 850,
      ongoingApr: about.apr,
      purchaseApr: about.apr,
      purchaseIntroApr: purchaseMonths ? 0 : null,
      purchaseIntroTerm: purchaseMonths || null,
      perks: card.perks,
      programName: about.program,
      rating: card.rating,
      relatedCardIds: relatedTo(card).map((one) => one.legacyId),
      rewardCategoriesBestRates: about.hasRewards
        ? NAMED_CATEGORIES.map((category) => ({ category: category.toUpperCase(), rate: rateOf(card, category) }))
        : [],
      rewardRateNotes: about.rewardNotes,
      rewardType: card.rewardType,
      termsFeesLink: about.termsLink,
    },
  };
};

/**
 * The full offers behind relatedCardIds, chosen by the same function and in the same order.
 */
export const relatedOffersOf = (card: CreditCard, member: Member) =>
  relatedTo(card).map((one) => toLegacyCardOffer(one, member));

/** A card with what it earns, as the wallet compares it. */
export const toRewardsCard = (card: CreditCard, member: Member) => ({
  offer: toLegacyCardOffer(card, member),
  rewardCategoryRates:
    card.rewardType === 'NO_REWARDS'
      ? null
      : Object.fromEntries(REWARD_CATEGORIES.map((category) => [category, rateOf(card, category)])),
  categoryCopyOverrides: card.categoryWords ?? null,
});
