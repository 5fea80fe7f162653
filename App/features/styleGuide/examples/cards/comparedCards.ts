/*
 * Holds the fixed cards for the comparison sample: one primary card and three to set against it.
 * Each card names its issuer, its apply link, a score range, a rating and its selling points. The
 * links and picture addresses are built from the card's number by two helpers when the module
 * loads.
 */
import type { ComparedCard } from '@/features/marketplace/compare/comparedCards';
import { getCardImageUrl } from './getCardImageUrl';

/**
 * One object shared by the three cards to compare, so a change to it would show in all of them.
 */
const CHASE = { id: '5c1f4d8e-7a52-4f0b-9a3e-2f6d9b1c7e40', name: 'Chase' };

/**
 * Returns the whole derivedDetails object, not just the link. The number passed in should equal
 * the card's legacyId, which is written out separately in each card.
 */
const applyAt = (legacyId: number) => ({
  applyLink: `https://staging.quillhaven.test/offers/redirect?card=${legacyId}`,
});

/**
 * The number 6043 appears in the apply link, legacyId, the picture address and the rates link, so
 * changing the card means changing each of these. The last bullet is an HTML link, while the
 * others are plain text.
 */
export const PRIMARY_CARD: ComparedCard = {
  id: '0b9d6c3a-41e7-4c55-8f12-6a7e3d5b9c01',
  name: 'Discover it® Cash Back',
  institution: { id: '8e2a7b90-13cd-4b6f-a5d4-90f1c2e3b4a5', name: 'Discover' },
  derivedDetails: applyAt(6043),
  details: {
    legacyId: 6043,
    isMonetizing: true,
    issuerInfoUrl: 'https://staging.quillhaven.test/issuers/discover',
    imageSourceMedium: getCardImageUrl(6043),
    minFico: 690,
    maxFico: 850,
    rating: 4.8,
    marketingBullets: [
      'Earn more in categories that change every quarter, once you turn them on.',
      'Everything else earns 1%, without a limit.',
      'What you earned in the first year is doubled at its end.',
      'Use your rewards at any time and in any amount.',
      'No yearly fee.',
      'Freeze a lost card from your phone within seconds.',
      'See your credit score for free with every statement.',
      '<a href="https://staging.quillhaven.test/rates/6043">View Rates and Fees</a>',
    ],
  },
};

/**
 * The cards vary on purpose-built points: ratings run from 3 to 4.7, minFico is 690 or 720, and
 * there are four to eight bullets. The middle card is the one with isMonetizing false, and also
 * the only one here with an issuerInfoUrl.
 */
export const CARDS_TO_COMPARE: ComparedCard[] = [
  {
    id: '3f7e1a25-9c84-4d60-b1f3-5e8a2c6d7b02',
    name: 'Chase Sapphire Reserve®',
    institution: CHASE,
    derivedDetails: applyAt(3094),
    details: {
      legacyId: 3094,
      isMonetizing: true,
      imageSourceMedium: getCardImageUrl(3094),
      minFico: 720,
      maxFico: 850,
      rating: 4.7,
      marketingBullets: [
        'A large bonus after the first three months of spending.',
        'A yearly credit for whatever you book while you travel.',
        'Three points for each dollar on travel, once the credit is used.',
        'Three points for each dollar in restaurants around the world.',
        'Points are worth half as much again when you book with them.',
        'Lounges in airports on every continent.',
        'No fee for payments abroad.',
        'Money back for the fee of a faster security check.',
      ],
    },
  },
  {
    id: 'a4c8d2f6-5b13-47e9-8d70-1f9b3e6a5c03',
    name: 'BP Credit Card',
    institution: CHASE,
    derivedDetails: applyAt(3096),
    details: {
      legacyId: 3096,
      isMonetizing: false,
      issuerInfoUrl: 'https://staging.quillhaven.test/issuers/chase',
      imageSourceMedium: getCardImageUrl(3096),
      minFico: 720,
      maxFico: 850,
      rating: 3,
      marketingBullets: [
        'Cents off every gallon at the pump.',
        'More off in the first ninety days.',
        'Rewards for groceries and restaurants, too.',
        'No yearly fee.',
      ],
    },
  },
  {
    id: 'd6e9b7a1-2c45-4f38-96e2-7a0c4d8f1b04',
    name: 'Chase Sapphire Preferred® Card',
    institution: CHASE,
    derivedDetails: applyAt(3098),
    details: {
      legacyId: 3098,
      isMonetizing: true,
      imageSourceMedium: getCardImageUrl(3098),
      minFico: 690,
      maxFico: 850,
      rating: 4.5,
      marketingBullets: [
        'A bonus after the first three months of spending.',
        'Two points for each dollar on travel and in restaurants.',
        'Points go further when you book a trip with them.',
        'Move points to many airlines and hotels, one for one.',
        'No fee for payments abroad.',
      ],
    },
  },
];
