/*
 * Takes the member from a press to a marketplace screen or page, given the container in which the
 * press happened. Offer details are presented, product lists are pushed, and the remaining product
 * types go through openPage with an entry of ExternalLinks. The loan and banking openers first
 * send a legacy event, whereas the credit card opener hands the card's impression id to analytics.
 */
import { PRODUCT_TYPES, type ProductType } from 'marketplace/entityConstants';
import { Navigation, type ScreenConfigRecord } from 'shell/navigation';
import { isAndroid } from 'shell/platform';
import { analytics } from '@/analytics';
import { LEGACY_AMPLITUDE_EVENT_CONFIGS } from '@/analytics/events';
import { trackLegacyAmplitudeEvent } from '@/analytics/legacy';
import { createNamedLogger } from '@/boot/logging';
import { MARKET_LIST_VIEW_LOCATIONS } from '@/constants/marketplace';
import { Buttons, ScreenConfigs } from '@/navigation';
import { openPage } from '@/navigation/openPage';
import { withProps } from '@/navigation/withProps';
import { ExternalLinks } from '@/sdk/links';
import type { ProductOverviewInfo } from './offers/offerShapes';

const logger = createNamedLogger('marketplace/navigation');
const { Market } = ScreenConfigs;

/** Where the member pressed. */
export interface Origin {
  containerId: string;
}

export interface OfferOrigin extends Origin {
  id: string;
  elementPosition?: number | null;
  /** Of the offer's card. */
  impressionId?: string | null;
  selectedCategory?: string | null;
  detailedDrivers?: ProductOverviewInfo[] | null;
}

/**
 * The promise ends here: a rejection is logged with the route of the screen, and the caller
 * neither waits nor learns of it.
 */
const present = (containerId: string, config: ScreenConfigRecord) => {
  Navigation.present(containerId, config).catch((error) => logger.error(`"${config.route}" was not shown`, error));
};

const trackOfferOpened = (productType: ProductType, productId: string, productPosition: number | null) =>
  trackLegacyAmplitudeEvent(LEGACY_AMPLITUDE_EVENT_CONFIGS.MAXIMIZE.PRODUCT_INTERACTION, {
    productType,
    productPosition,
    productId,
    horizontal: false,
    listViewLocation: MARKET_LIST_VIEW_LOCATIONS.MARKETPLACE,
  });

/**
 * On Android the config also gets a close button; elsewhere spreading false adds nothing. The
 * spread is shallow, so that topBar would replace a whole topBar returned by withProps.
 */
export const goToCreditCardDetails = ({
  id,
  containerId,
  selectedCategory = null,
  elementPosition = null,
  impressionId,
}: OfferOrigin) => {
  // Set before presenting, so that the id is already pending when the navigation starts.
  if (impressionId) analytics.setPendingNavigationSourceImpressionId(impressionId);
  present(containerId, {
    ...withProps(Market.CreditCardOfferDetails, { id, selectedCategory, elementPosition }),
    ...(isAndroid && { topBar: { rightButton: Buttons.closeButton } }),
  });
};

/**
 * What the origin calls elementPosition reaches both the event and the screen as productPosition,
 * and as null when it was left out.
 */
export const goToPersonalLoansDetails = ({ id, containerId, elementPosition: productPosition = null }: OfferOrigin) => {
  trackOfferOpened(PRODUCT_TYPES.PERSONAL_LOANS, id, productPosition);
  present(containerId, withProps(Market.PersonalLoanOfferDetails, { id, productPosition }));
};

export const goToBankingDetails = ({
  id,
  containerId,
  elementPosition: productPosition = null,
  detailedDrivers,
}: OfferOrigin) => {
  trackOfferOpened(PRODUCT_TYPES.BANKING, id, productPosition);
  present(containerId, withProps(Market.BankingOfferDetails, { id, productPosition, detailedDrivers }));
};

/**
 * Binds a screen at module load and answers a handler that needs only the origin of the press.
 */
const pushing =
  (config: ScreenConfigRecord) =>
  ({ containerId }: Origin) => {
    Navigation.push(containerId, config).catch((error) => logger.error(`"${config.route}" was not shown`, error));
  };

export const goToCreditCards = pushing(Market.CreditCards);
export const goToPersonalLoans = pushing(Market.PersonalLoans);
export const goToBankAccounts = pushing(Market.Banking);

const showingPage =
  (page: keyof typeof ExternalLinks) =>
  ({ containerId }: Origin) =>
    openPage(containerId, ExternalLinks[page]);

export const goToMortgages = showingPage('MORTGAGES');
export const goToStudentLoans = showingPage('STUDENT_LOANS');
export const goToAutoLoans = showingPage('AUTO_LOANS');
export const goToInvestmentAccounts = showingPage('INVESTMENT_ACCOUNTS');
export const goToAutoInsurance = showingPage('AUTO_INSURANCE');
export const goToLifeInsurance = showingPage('LIFE_INSURANCE');
