import { createRestResource, path, type ServerRequest, type ServiceSDK } from '../http';

/** Amounts are whole cents. */
type Bill = object;

/** The list of bills that the member keeps. */
export const MyBillsSDK = (config: { ServiceSDK: ServiceSDK; myBillsServiceBaseUrl: string }) => {
  if (!config.ServiceSDK) throw new Error('A ServiceSDK object is required to initialize MyBillsSDK');
  const api = createRestResource(config.ServiceSDK, (address) => `${config.myBillsServiceBaseUrl}/v1${address}`);
  return {
    createBills: ({ bills }: { bills: readonly Bill[] }, from?: ServerRequest) => api.post('/bills', { bills }, from),
    updateBill: ({ bill }: { bill: Bill & { id: string } }, from?: ServerRequest) =>
      api.put(path`/bills/${bill.id}`, { bill }, from),
    deleteBill: ({ billId }: { billId: string }, from?: ServerRequest) =>
      api.delete(path`/bills/${billId}`, undefined, from),
  };
};
