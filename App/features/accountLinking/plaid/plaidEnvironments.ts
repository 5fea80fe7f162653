/*
 * Maps an environment's name to what a link configuration needs: the name for Plaid, the client
 * name and the webhook address. The sandbox entry doubles as the default, and it alone uses the
 * test API; development and production share the other base address.
 */
import { ENVIRONMENT_NAMES } from '@/constants/accountLinking';
import { environment } from '@/constants/environment';

export interface PlaidEnvironment {
  name: string;
  clientName: string;
  webhookUrl: string;
}

const WEBHOOK_PATH = '/plaid/items/webhook';

export const DEFAULT_ENVIRONMENT: PlaidEnvironment = {
  name: ENVIRONMENT_NAMES.SANDBOX,
  clientName: 'Quillhaven-SANDBOX',
  webhookUrl: `${environment.QH_TEST_API_BASE_URL}${WEBHOOK_PATH}`,
};

/**
 * The Partial type makes a lookup possibly undefined, so a caller has to supply the fallback
 * itself.
 */
export const ENVIRONMENT_CONFIGURATIONS: Partial<Record<string, PlaidEnvironment>> = {
  [ENVIRONMENT_NAMES.SANDBOX]: DEFAULT_ENVIRONMENT,
  [ENVIRONMENT_NAMES.DEVELOPMENT]: {
    name: ENVIRONMENT_NAMES.DEVELOPMENT,
    clientName: 'Quillhaven-DEVELOPMENT',
    webhookUrl: `${environment.QH_API_BASE_URL}${WEBHOOK_PATH}`,
  },
  [ENVIRONMENT_NAMES.PRODUCTION]: {
    name: ENVIRONMENT_NAMES.PRODUCTION,
    clientName: 'Quillhaven',
    webhookUrl: `${environment.QH_API_BASE_URL}${WEBHOOK_PATH}`,
  },
};
