import { ApolloClient, ApolloLink, InMemoryCache } from '@apollo/client';
import { sendOnce } from './sendOnce';

const newClient = () => new ApolloClient({ cache: new InMemoryCache(), link: ApolloLink.empty() });
const lost = async () => {
  throw new Error('No answer');
};

it('takes what is there for done, also when only the next try can find out', async () => {
  const client = newClient();
  const send = jest.fn(lost);
  const look = jest.fn(async (_tried: string): Promise<string | undefined> => 'found');
  const sending = { subject: 'bill', values: 'rent', send, look };
  await expect(sendOnce(client, sending)).resolves.toBe('found');

  look.mockImplementationOnce(lost);
  await expect(sendOnce(client, sending)).rejects.toThrow('No answer');
  expect(send).toHaveBeenCalledTimes(2);
  await expect(sendOnce(client, sending)).resolves.toBe('found');
  expect(send).toHaveBeenCalledTimes(2);
});

it('corrects what an earlier try has made with other values', async () => {
  const client = newClient();
  const found = [undefined, 'rent'];
  const look = jest.fn(async (_tried: string) => found.shift());
  const correct = jest.fn(async (record: string) => `${record}, corrected`);
  const subject = 'bill of one form';
  await expect(sendOnce(client, { subject, values: 'rent', send: lost, look, correct })).rejects.toThrow();
  const next = sendOnce(client, { subject, values: 'gym', send: lost, look, correct });
  await expect(next).resolves.toBe('rent, corrected');
  expect(look).toHaveBeenLastCalledWith('rent', expect.any(Function));
});

it('never takes what a member who has left tried to send for that of the next one', async () => {
  const client = newClient();
  const look = jest.fn(async () => undefined);
  let fail = () => {};
  const late = new Promise<string>((_resolve, reject) => {
    fail = () => reject(new Error('No answer'));
  });
  const tried = sendOnce(client, { subject: 'bill', values: 'rent', send: () => late, look });
  await client.clearStore();
  fail();
  await expect(tried).rejects.toThrow('No answer');
  look.mockClear();

  const next = sendOnce(client, { subject: 'bill', values: 'rent', send: async () => 'sent', look });
  await expect(next).resolves.toBe('sent');
  expect(look).not.toHaveBeenCalled();
});
