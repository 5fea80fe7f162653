import { extendFSM, type FsmLifecycle } from '../core';
import { modal, NativeNavigationFSM } from '.';
import { screen, takePhone } from './testPhone';

/*
 * How a flow is written. This one orders a card: it shows the cards, asks for an address and waits for the order.
 *
 * The definition comes first. From it the compiler knows the states (`getStates().ADDRESS`), a method for each
 * transition (`$order()`) and the data.
 */
class OrderCardFSM extends extendFSM(NativeNavigationFSM, {
  type: 'OrderCard',
  data: { card: 'plain', address: undefined as string | undefined },
  states: { CARDS: {}, ADDRESS: {}, ORDERING: {}, THANKS: {} },
  transitions: [
    { name: 'start', from: 'INITIALIZED', to: 'CARDS' },
    { name: 'askAddress', from: 'CARDS', to: 'ADDRESS', allowBack: true },
    { name: 'order', from: 'ADDRESS', to: 'ORDERING' },
    { name: 'thank', from: 'ORDERING', to: 'THANKS' },
    { name: 'complete', from: 'THANKS', to: 'COMPLETE' },
  ],
}) {
  /** Whatever the flow needs besides: here, the request of the last step. */
  sendOrder = jest.fn(async (_card: string, _address?: string) => {});

  // The hook of a state shows its screen, and hands it what moves the flow on.
  onEnterCards() {
    return this.navigateForward(screen('cards', { onChoose: (card: string) => this.$askAddress(card) }));
  }

  // After the lifecycle come the arguments with which the transition was fired.
  onEnterAddress(_lifecycle: FsmLifecycle, card: string) {
    this.setData({ card });
    const submit = (address: string) => {
      this.setData({ address });
      this.$order();
    };
    return this.navigateForward(screen('address', { submit }));
  }

  // A state that only loads: should the request fail, the member may try again.
  onEnterOrdering() {
    return this.navigateLoad(async () => {
      await this.sendOrder(this.data.card, this.data.address);
      this.$thank();
    });
  }

  onEnterThanks() {
    return this.navigateForward(screen('thanks', { onClose: () => this.$complete() }));
  }
}

const phone = takePhone();

it('leads a member from screen to screen', async () => {
  // A mixin says how the flow is shown, and whoever starts it, where.
  const flow = modal(OrderCardFSM).create({ containerId: phone.containerId });
  const end = flow.whileActive();
  flow.sendOrder.mockRejectedValueOnce(new Error('offline'));
  await flow.$start();

  await phone.press('onChoose', 'golden');
  await phone.goBack();
  await phone.press('onChoose', 'wooden');
  await phone.press('submit', '1 Main Street');
  await phone.retry();
  expect(flow.sendOrder).toHaveBeenLastCalledWith('wooden', '1 Main Street');

  await phone.press('onClose');
  expect(await end).toBe(flow.getStates().COMPLETE);
  expect(phone.seen).toEqual(['home', 'cards', 'address', 'cards', 'address', 'fetching', 'failed', 'thanks', 'home']);
});
