import { screen, takeFlowPhone } from '@/testing/takeFlowPhone';
import { extendFSM, type FsmLifecycle } from '../core';
import { modal, NativeNavigationFSM } from '.';

/*
 * How a flow is written. This one orders a card: it shows the cards, asks for an address unless it has one, and sends
 * the order.
 *
 * The definition comes first. From it the compiler knows the states (`getStates().ADDRESS`), a method for each
 * transition (`$complete()`) and the data. Transitions also say where the member may go back.
 */
class OrderCardFSM extends extendFSM(NativeNavigationFSM, {
  type: 'OrderCard',
  data: { card: 'plain', address: undefined as string | undefined },
  states: { CARDS: {}, ADDRESS: {}, ORDERING: {}, THANKS: {} },
  transitions: [
    { name: 'start', from: 'INITIALIZED', to: 'CARDS' },
    { name: 'askAddress', from: 'CARDS', to: 'ADDRESS', allowBack: true },
    { name: 'thank', from: 'ORDERING', to: 'THANKS' },
    { name: 'complete', from: 'THANKS', to: 'COMPLETE' },
  ],
}) {
  /** Whatever the flow needs besides: here, its request. */
  sendOrder = jest.fn(async (_card: string, _address?: string) => {});

  // The hook of a state shows its screen, and hands it what moves the flow on.
  // After the lifecycle come the arguments with which the transition was fired.
  onEnterCards(_lifecycle: FsmLifecycle, hint: string) {
    const onChoose = (card: string) => {
      this.setData({ card });
      this.$performNextTransition();
    };
    return this.navigateForward(screen('cards', { hint, onChoose }));
  }

  // `$performNextTransition()` asks the flow itself where to go.
  override getNextMove() {
    const { ADDRESS, ORDERING } = this.getStates();
    return { state: this.data.address ? ORDERING : ADDRESS };
  }

  onEnterAddress() {
    const submit = (address: string) => {
      this.setData({ address });
      this.$performNextTransition();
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

const phone = takeFlowPhone();

it('leads a member from screen to screen', async () => {
  // A mixin says how the flow is shown, and whoever starts it, where.
  const flow = modal(OrderCardFSM).create({ containerId: phone.containerId });
  const end = flow.whileActive();
  flow.sendOrder.mockRejectedValueOnce(new Error('offline'));
  await flow.$start('Try the golden one');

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
