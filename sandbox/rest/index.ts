import type { Routes } from '../router';
import { identityRoutes } from './identity';
import { memberDataRoutes } from './memberData';

export const routes: Routes = { ...identityRoutes, ...memberDataRoutes };
