import { mergeDeep } from '@/boot/mergeDeep';
import { Buttons } from '@/navigation/buttons';
import { createMixin, extendFSM, type FsmLifecycle, RefusedMoveError } from '../../core';
import type { NativeNavigationFSM } from '../NativeNavigationFSM';
import { withRightButton } from '../withRightButton';

type Base = typeof NativeNavigationFSM;
type ScreenConfig = Parameters<NativeNavigationFSM['getScreenConfig']>[0];

/** The member may go back out of the flow from its first screen. */
const poppable = (Flow: Base) =>
  class extends extendFSM(Flow, {
    data: { allowBack: true, closeOnInactive: false },
    transitions: [{ name: 'pop', from: '*', to: 'NAVIGATION_POP' }],
  }) {
    override _getCanNavigationPop() {
      return this.data.allowBack && !this.hasOpenedModal && !this.getPreviousNavigationState();
    }

    override async transitionBack(...args: unknown[]) {
      try {
        return await super.transitionBack(...args);
      } catch (error) {
        if (!(error instanceof RefusedMoveError) || !this._getCanNavigationPop()) throw error;
        return this.$pop(...args);
      }
    }

    onEnterNavigationPop() {
      return this._removeAllScreens();
    }

    override getScreenConfig(config: ScreenConfig) {
      const screen = super.getScreenConfig(config);
      const isFirst = this.getIsPreviousState(this.getStates().INITIALIZED);
      return isFirst && this.data.allowBack ? mergeDeep(screen, { topBar: { hideBackButton: false } }) : screen;
    }
  };

/** The flow can close the modal it is in: with a button, with a step back that leads nowhere, or when it ends. */
const dismissible = (Flow: Base) =>
  class extends extendFSM(Flow, {
    data: { dismissOnBack: true, closeOnInactive: true },
    transitions: [{ name: 'dismiss', from: '*', to: 'NAVIGATION_DISMISS' }],
  }) {
    override async onLeaveInitialized(lifecycle: FsmLifecycle, ...args: unknown[]) {
      await super.onLeaveInitialized(lifecycle, ...args);
      this.closeAtTheEnd();
    }

    private async closeAtTheEnd() {
      const end = await this.whileActive();
      const { NAVIGATION_DISMISS, NAVIGATION_POP } = this.getStates();
      if (this._data.closeOnInactive && end !== NAVIGATION_DISMISS && end !== NAVIGATION_POP) this.$dismiss();
    }

    override async transitionBack(...args: unknown[]) {
      try {
        return await super.transitionBack(...args);
      } catch (error) {
        if (!(error instanceof RefusedMoveError)) throw error;
        return this.data.dismissOnBack ? this.$dismiss(...args) : error;
      }
    }

    override getScreenConfig(config: ScreenConfig) {
      const screen = super.getScreenConfig(config);
      if (this.getCurrentState().allowDismiss === false) {
        return mergeDeep(screen, { topBar: { hideDefaultCloseButton: true } });
      }
      return withRightButton(screen, {
        ...Buttons.dismissModalFSM,
        onPress: (...press) => void this.$dismiss(...press),
      });
    }
  };

/** The flow's screens go on top of those it was started from. */
export const push = createMixin(poppable);

/** The flow opens a modal with its first screen, and closes it when it ends. */
export const modal = createMixin(
  (Flow: Base) =>
    class extends dismissible(Flow) {
      override _getMustPresent() {
        return !this.hasOpenedModal;
      }

      override _updateContainerId(containerId: string) {
        this.hasOpenedModal = true;
        this._data.containerId = containerId;
      }

      override async onEnterNavigationDismiss(lifecycle: FsmLifecycle, ...args: unknown[]) {
        await Promise.all([super.onEnterNavigationDismiss(lifecycle, ...args), this.navigateDismiss()]);
      }
    },
);

/** The flow's screens go on top of others in a modal that is open, or that an embedding flow is about to open. */
export const modalPush = createMixin(
  (Flow: Base) =>
    class extends extendFSM(dismissible(poppable(Flow)), { data: { allowBack: true, closeOnInactive: false } }) {
      override async onEnterNavigationDismiss() {
        return this._embedder ? this._embedder.$dismiss?.() : this.navigateDismiss();
      }
    },
);
