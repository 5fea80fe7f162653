/*
 * Merges the route tables of the sandbox's REST handlers into one table keyed by method and path.
 * The tables handed to withCsrf get its guard before they are spread, and the others are spread as
 * they are. Since these are object spreads, a key that occurs in two tables keeps the handler of
 * the later one.
 */
import type { Routes } from '../router';
import { accountUpkeepRoutes } from './accountUpkeep';
import { aggregatorRoutes } from './aggregator';
import { billsRoutes } from './bills';
import { cashFlowReportRoutes } from './cashFlowReports';
import { contentRoutes } from './content';
import { creditProfileRoutes } from './creditProfile';
import { factRoutes } from './facts';
import { feedPictureRoutes } from './feedPictures';
import { withCsrf } from './guards';
import { linkPageRoutes } from './linkPage';
import { marketplaceSearchRoutes } from './marketplace';
import { memberDataRoutes } from './memberData';
import { pictureRoutes } from './pictures';
import { placeRoutes } from './places';
import { signInRoutes } from './signIn';
import { siteRoutes } from './site';
import { wealthRoutes } from './wealth';

export const routes: Routes = {
  ...withCsrf({
    ...signInRoutes,
    ...accountUpkeepRoutes,
    ...aggregatorRoutes,
    ...creditProfileRoutes,
    ...cashFlowReportRoutes,
  }),
  ...memberDataRoutes,
  ...factRoutes,
  ...billsRoutes,
  ...wealthRoutes,
  ...marketplaceSearchRoutes,
  ...contentRoutes,
  ...pictureRoutes,
  ...feedPictureRoutes,
  ...placeRoutes,
  ...linkPageRoutes,
  ...siteRoutes,
};
