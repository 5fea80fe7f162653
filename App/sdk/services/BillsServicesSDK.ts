/*
 * Talks to the service that negotiates bills: it lists billers, estimates savings, fetches bills
 * and opens an account for a negotiation. The reading calls send their parameters in the query,
 * while the account goes in a body. Every call names the client by client_id.
 */
import type { Biller, SavingsEstimate } from 'auth-tools/types';
import { createRestResource, listOf, numeric, path, qhApiRoute, recordOf, type ServerRequest } from '../http';
import { type ServiceConfig, serviceOf } from './serviceConfig';

interface ClientParams {
  client_id: string;
}

/** What the negotiator needs to act for the member. Amounts are dollars. */
interface NegotiationAccount extends ClientParams {
  first_name: string;
  last_name: string;
  email: string;
  phone_number: string;
  bill_phone_number?: string;
  date_of_birth?: string;
  address_line_one: string;
  address_line_two?: string;
  city: string;
  state: string;
  postal_code: string;
  last_four_ssn?: string;
  biller_id: string | number;
  bill_amount: number;
  bill_pin?: string;
}

/**
 * The list is optional in the type, so callers have to reckon with an answer that has no billers.
 */
const readBillers = recordOf<{ billers?: Biller[] }>({ billers: listOf(recordOf<Biller>()) });
const readEstimate = recordOf<SavingsEstimate>({
  annual_savings: numeric,
  one_time_fee: numeric,
  annual_savings_after_fee: numeric,
});

/** Has the member's bills negotiated. */
export const BillsServicesSDK = (config: ServiceConfig & { billsServicesBaseUrl: string }) => {
  const api = createRestResource(serviceOf(config), (address) =>
    qhApiRoute(config.billsServicesBaseUrl, 'api', 1, address),
  );
  return {
    getBillers: (params: ClientParams, from?: ServerRequest) =>
      api.get('get_billers', params, from, { read: readBillers }),
    // Client c, biller 7 and an amount of 50 give
    // get_estimate?client_id=c&biller_id=7&bill_amount=50.
    getSavingsEstimate: (
      params: ClientParams & { biller_id?: string | number; bill_amount?: number },
      from?: ServerRequest,
    ) => api.get('get_estimate', params, from, { read: readEstimate }),
    getBills: (params: ClientParams, from?: ServerRequest) => api.get('get_bills', params, from),
    // Takes client_id out of the account and puts it in the address; the body holds the rest, so
    // personal details stay out of the URL.
    createAccount: ({ client_id, ...account }: NegotiationAccount, from?: ServerRequest) =>
      api.post(path`create_account?client_id=${client_id}`, account, from, { hasFigures: true }),
  };
};
