/*
 * Creates, updates and deletes the member's bills, and provides the reader that other services use
 * for bills too.
 */
import type { Bill } from 'auth-tools/types';
import { createRestResource, listOf, numeric, path, recordOf, type ServerRequest, type ServiceSDK } from '../http';

/** Amounts are whole cents here. */
export const readBill = recordOf<Bill>({ amount: numeric });

const HAS_FIGURES = { hasFigures: true };

/** The list of bills that the member keeps. */
export const MyBillsSDK = (config: { ServiceSDK: ServiceSDK; myBillsServiceBaseUrl: string }) => {
  // Fails when the client is built, not at the first request.
  if (!config.ServiceSDK) throw new Error('A ServiceSDK object is required to initialize MyBillsSDK');
  const api = createRestResource(config.ServiceSDK, (address) => `${config.myBillsServiceBaseUrl}/v1${address}`);
  return {
    // The answer has to be a list, even for a single bill; a lone object is rejected.
    createBills: ({ bills }: { bills: readonly Bill[] }, from?: ServerRequest) =>
      api.post('/bills', { bills }, from, { read: listOf(readBill), ...HAS_FIGURES }),
    // The ID goes into the address as well as the body, hence the stricter type.
    updateBill: ({ bill }: { bill: Bill & { id: string } }, from?: ServerRequest) =>
      api.put(path`/bills/${bill.id}`, { bill }, from, { read: readBill, ...HAS_FIGURES }),
    deleteBill: ({ billId }: { billId: string }, from?: ServerRequest) =>
      api.delete(path`/bills/${billId}`, undefined, from, HAS_FIGURES),
  };
};
