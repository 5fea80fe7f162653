import {
  Navigation,
  type ReplaceOptions,
  ReplaceType,
  type RootDescription,
  type ScreenConfigRecord,
} from 'shell/navigation';
import { getStore } from '@/boot/getStore';
import { mergeDeep } from '@/boot/mergeDeep';
import { getScreenConfig, ScreenConfigs } from '@/navigation/screenConfigs';
import { setRoot } from '@/navigation/setRoot';
import { showWebView } from '@/navigation/showWebView';
import { withProps } from '@/navigation/withProps';
import { getTopmostScreenId } from '@/store/selectors/navigation';
import { inModal } from '@/store/selectors/statusActivity';
import {
  extendFSM,
  FSM_TYPES,
  type FsmClass,
  type FsmData,
  type FsmLifecycle,
  type FsmState,
  singletonMixin,
  TRANSITION_TYPES,
} from '../core';
import { modal, modalPush, push } from './mixins/presentation';
import { NativeBaseFSM } from './NativeBaseFSM';

/** Fetches something, then starts the flow's next move. When it fails, the member may have it run again. */
export type LoadFunction = () => Promise<unknown>;

/** One record for a flow and all its steps, since a step may replace the loading screen that the flow shows. */
interface LoadingScreen {
  /** Set while the loading screen is on top. */
  screenId?: string;
  /** What lies below the loading screen, or else below the next screen; null if nothing does. */
  screenIdBelow?: string | null;
  /** Has it run another load. */
  update(load: LoadFunction): void;
  lastNavigation: Promise<unknown>;
}

const MEMBER_HAS_LEFT = { active: false, canEnterDuringFastForward: false };

/** Flows that haven't ended, among them the one whose screen the member sees. */
const runningFlows = new Set<NativeNavigationFSM>();

/**
 * A flow whose states have screens. An enter hook shows its state's screen with `navigateForward`, or has something
 * loaded first with `navigateLoad`. When the flow goes back or rewinds, the earlier screen comes back by itself.
 *
 * A flow is shown in one of three ways, each a mixin: `push`, `modal` or `modalPush`. `embed` chooses by itself.
 */
export class NativeNavigationFSM extends extendFSM(NativeBaseFSM, {
  type: FSM_TYPES.NAVIGATION,
  data: {
    /** Where to begin: the container of the screen that starts the flow. Read `_containerId` for where it is now. */
    containerId: undefined as string | null | undefined,
    /** Stands before the routes of the flow's screens in analytics. */
    routePrefix: null as string | null,
  },
  mapStateToData: (state) => ({ inModal: inModal(state) }),
  states: { NAVIGATION_POP: MEMBER_HAS_LEFT, NAVIGATION_DISMISS: MEMBER_HAS_LEFT },
}) {
  _loadingScreenMeta: LoadingScreen = { update: () => {}, lastNavigation: Promise.resolve() };
  /** The flow went back to its current state, whose screen still stands. */
  private hasReturned = false;
  /** The flow's first screen is also the first of its modal. */
  protected hasOpenedModal = false;
  /** What lies below the flow's first screen; null if nothing does. */
  private screenIdBelow?: string | null;

  /** The flow whose screen the member sees. */
  static getActiveNavigationFSM(state = getStore().getState()) {
    const screenId = getTopmostScreenId(state);
    if (!screenId) return undefined;
    return [...runningFlows].find((flow) => Object.values(flow.getStates()).some((of) => of.screenId === screenId));
  }

  /** Is another flow of this class open, below this one? */
  protected isAbove(Flow: FsmClass) {
    return [...runningFlows].some((flow) => flow !== this && flow instanceof Flow && !flow._getHasMemberLeft());
  }

  override initialize() {
    this._loadingScreenMeta = this._getNavigationEmbedder()?._loadingScreenMeta ?? this._loadingScreenMeta;
    this._validateMixins();
    super.initialize();
  }

  /**
   * Where the flow shows its screens. None: it will begin with a new root. Null: the container has been closed, by the flow
   * or with all others, as when the member logs out.
   */
  get _containerId(): string | null | undefined {
    const { containerId } = this._data;
    if (containerId === undefined) return this._getNavigationEmbedder()?._containerId;
    return containerId && Navigation.isThere(containerId) ? containerId : null;
  }

  /** A flow shares its container with the one that it is a step of. */
  _updateContainerId(containerId: string) {
    const embedder = this._getNavigationEmbedder();
    if (embedder) embedder._updateContainerId(containerId);
    else this._data.containerId = containerId;
  }

  _getNavigationEmbedder() {
    return this._embedder instanceof NativeNavigationFSM ? this._embedder : undefined;
  }

  _validateMixins() {
    const [isModal, isModalPush, isPush] = [modal, modalPush, push].map((mixin) => this.includesMixin(mixin));
    const isInModal = this._getIsInModal();
    const flow = `${this._type}FSM`;
    const mistakes: [isMade: boolean, message: string][] = [
      [this.includesMixin(singletonMixin), `Attempted to embed singleton mixin in navigation ${flow}`],
      [
        !isModal && !isModalPush && !isPush,
        `Attempted to create ${flow} that does not use any of the push, modal or modalPush mixins`,
      ],
      [
        isModal && this._embedderIncludesMixin(modal),
        `Attempted to embed modal mixin ${flow} within an already modal FSM.`,
      ],
      [
        isPush && isInModal,
        `Attempted to embed push mixin ${flow} within an already modal FSM. Please use the modalPush mixin.`,
      ],
      [
        [isModal, isModalPush, isPush].filter(Boolean).length > 1,
        `Attempted to create navigation ${flow} that uses multiple navigation mixins`,
      ],
      [
        isModalPush && !isInModal,
        `Attempted to embed modal push mixin ${flow} within a non-modal FSM. Please use the push mixin.`,
      ],
    ];
    const mistake = mistakes.find(([isMade]) => isMade);
    if (mistake) throw new Error(mistake[1]);
  }

  /** A flow without a presentation of its own is pushed, inside the modal if there is one; `options` are for that. */
  override embed<C extends FsmClass>(
    Child: C,
    data?: FsmData<C>,
    options?: { allowBack?: boolean; closeOnInactive?: boolean },
  ): InstanceType<C> {
    if ([push, modal, modalPush].some((mixin) => Child.includesMixin(mixin))) return super.embed(Child, data);
    const present = this.includesMixin(modal) || this._getIsInModal() ? modalPush : push;
    const Flow = Child as unknown as typeof NativeNavigationFSM;
    return super.embed(present(Flow, options) as unknown as C, data);
  }

  /** Also when the modal will open only with the next screen. */
  _getIsInModal(): boolean {
    const embedder = this._getNavigationEmbedder();
    return (
      this.data.inModal ||
      (!!this._containerId && Navigation.isModal(this._containerId)) ||
      (!!embedder && (embedder.includesMixin(modal) || embedder._getIsInModal()))
    );
  }

  /** Is the next screen the first of a modal? */
  _getMustPresent(): boolean {
    return this._getNavigationEmbedder()?._getMustPresent() ?? false;
  }

  /** Can the member go back from the flow's first screen to the one before it? */
  _getCanNavigationPop() {
    return false;
  }

  /** The member closed the flow, or went back out of it or of one around it. No screen has a place any more. */
  _getHasMemberLeft(): boolean {
    const { NAVIGATION_POP, NAVIGATION_DISMISS } = this.getStates();
    return (
      this._containerId === null ||
      this.hasEnteredState(NAVIGATION_POP) ||
      this.hasEnteredState(NAVIGATION_DISMISS) ||
      (this._getNavigationEmbedder()?._getHasMemberLeft() ?? false)
    );
  }

  /** Name of the first state before the current one that has a screen. */
  getPreviousNavigationState() {
    const earlier = this.getHistory().slice(0, -1);
    return earlier.find((name) => this._getState(name).isNavigationState);
  }

  /**
   * For a button of the current step's screen, which may wait until the next step has its own. When the step is over it
   * does nothing: two taps would skip one.
   */
  protected toNextStep<Args extends unknown[] = []>(prepare?: (...args: Args) => unknown) {
    const step = this.getCurrentState();
    return (...args: Args) => {
      if (!this.isInState(step)) return;
      prepare?.(...args);
      return this.$performNextTransition();
    };
  }

  /** A reply that comes after the member has left moves nothing. */
  override $performNextTransition(...args: unknown[]) {
    return this._getHasMemberLeft() ? Promise.resolve() : super.$performNextTransition(...args);
  }

  override async onTransition(lifecycle: FsmLifecycle, ...args: unknown[]) {
    await super.onTransition(lifecycle, ...args);
    const { from, to, type } = lifecycle;
    this.noteWhetherRunning();
    this.hasReturned = type !== TRANSITION_TYPES.FORWARD;
    if (type === TRANSITION_TYPES.BACK) await this.removeScreenOf(this._getState(from));
    if (type === TRANSITION_TYPES.REWIND) await this.navigateRewind(this._getState(to));
    if (this.hasReturned) this.forgetScreens();
  }

  onEnterNavigationDismiss(_lifecycle: FsmLifecycle, ..._args: unknown[]): unknown {
    return undefined;
  }

  /** The config registered for the route, what the flow adds to it, and `config`, which has the last word. */
  getScreenConfig(config: ScreenConfigRecord): ScreenConfigRecord {
    const { routePrefix } = this._data;
    const ofFlow = mergeDeep(getScreenConfig(config.route) ?? config, {
      overrideBackPress: () => {
        this.$back();
      },
      topBar: { hideBackButton: !this._getHasValidBackTransition() },
      passProps: { routeOverride: routePrefix ? `${routePrefix}/${config.route}` : undefined },
    });
    return mergeDeep(ofFlow, config);
  }

  /** Shows the current state's screen: on top of the others, or in place of the loading screen. */
  async navigateForward(config: ScreenConfigRecord) {
    const screen = this.getScreenConfig(config);
    await this.showForState(() =>
      this._loadingScreenMeta.screenId ? this.replaceScreen(screen, ReplaceType.Top) : this.addScreen(screen),
    );
  }

  /** Shows the current state's screen in place of the top screen, or of the whole stack: then nothing leads back. */
  async navigateReplace(config: ScreenConfigRecord, { type = ReplaceType.Stack }: ReplaceOptions = {}) {
    let screen = this.getScreenConfig(config);
    if (type === ReplaceType.Stack) {
      this._replaceMachineHistory();
      screen = mergeDeep(screen, { overrideBackPress: () => {}, topBar: { hideBackButton: true } });
    }
    await this.showForState(() => this.replaceScreen(screen, type));
  }

  /** Has the loading screen run the load. The state has no screen of its own, so going back passes over it. */
  async navigateLoad(load: LoadFunction, passProps?: ScreenConfigRecord['passProps']) {
    const loading = this._loadingScreenMeta;
    let latest = load;
    const screen = this.getScreenConfig(
      withProps(ScreenConfigs.Shared.Fetching, {
        ...passProps,
        initializeLoadFn: (setLoad) => {
          loading.update = setLoad;
          setLoad(latest);
        },
      }),
    );
    const show = async () => {
      if (loading.screenId) {
        loading.update(load);
      } else {
        loading.update = (next) => {
          latest = next;
        };
        loading.screenId = await this.addScreen(screen);
      }
      return loading.screenId;
    };
    await this.showForState(show, false);
  }

  async navigateBack() {
    await this.inTurn(() => this.popScreen());
  }

  /** Returns to the screen of a state. */
  async navigateRewind(state: FsmState) {
    await this.inTurn(async () => {
      if (!state.isNavigationState) return;
      const { screenId } = state;
      if (!screenId) throw new Error(`No screen ID to rewind to for state ${state.name}`);
      if (!this._containerId || getTopmostScreenId(this._getReduxState()) === screenId) return;
      this._loadingScreenMeta.screenId = undefined;
      await Navigation.popTo(this._containerId, { screenId });
    });
  }

  /** Opens a screen that belongs to no state in a modal of its own. */
  async navigatePresent(config: ScreenConfigRecord) {
    if (this._containerId) return Navigation.present(this._containerId, config);
  }

  /** Closes the modal that the flow is in, unless it hasn't opened one. */
  async navigateDismiss() {
    await this.inTurn(async () => {
      const containerId = this._containerId;
      if (!containerId || this._getMustPresent()) return;
      this._data.containerId = null;
      this._loadingScreenMeta.screenId = undefined;
      await Navigation.dismiss(containerId);
    });
  }

  async navigatePopToRoot(options?: object) {
    if (this._containerId) await Navigation.popToRoot(this._containerId, options);
  }

  /** The root's first screen stands for the current state. */
  async navigateSetRoot(root: RootDescription) {
    const state = this.getCurrentState();
    const result = await this.inTurn(() => this.replaceRoot(root));
    Object.assign(state, { isNavigationState: true, screenId: result.screenIds[0] });
    return result;
  }

  async openUrl(url: string, options?: Parameters<typeof showWebView>[2]) {
    if (this._containerId) return showWebView(this._containerId, url, options);
  }

  /** Forgets all states between the first and the current one: their screens are gone. */
  _replaceMachineHistory() {
    const history = this.getHistory();
    history.splice(1, history.length - 2);
    const embedder = this._getNavigationEmbedder();
    if (embedder?.includesMixin(modal) || embedder?.includesMixin(modalPush)) embedder._replaceMachineHistory();
  }

  /** Goes back from the screen of a state that the flow has left, if it has one. */
  private async removeScreenOf(state: FsmState) {
    await this.inTurn(async () => {
      if (state.isNavigationState || this._loadingScreenMeta.screenId) await this.popScreen();
    });
  }

  /** Goes back to where the flow began. The screens of steps that have ended go, too: nothing works there any more. */
  async _removeAllScreens() {
    await this.inTurn(async () => {
      const screenId = this.getScreenIdOutside();
      const containerId = this._containerId;
      if (!containerId || !screenId || getTopmostScreenId(this._getReduxState()) === screenId) return;
      this._loadingScreenMeta.screenId = undefined;
      // When the flow began, the member may have looked at another tab.
      await Navigation.popTo(containerId, { screenId }).catch(() => Navigation.pop(containerId));
    });
  }

  /** Who goes back out of the first step of a flow leaves that, too. */
  private getScreenIdOutside(): string | null | undefined {
    const embedder = this._getNavigationEmbedder();
    const isLeft = embedder?.$dismiss ? !embedder.getPreviousNavigationState() : embedder?._getCanNavigationPop();
    return embedder && isLeft ? embedder.getScreenIdOutside() : this.screenIdBelow;
  }

  private noteScreenBelow() {
    const loading = this._loadingScreenMeta;
    if (!loading.screenId) {
      const isFirst = !this._containerId || this._getMustPresent();
      loading.screenIdBelow = isFirst ? null : getTopmostScreenId(this._getReduxState());
    }
    for (let flow: NativeNavigationFSM | undefined = this; flow; flow = flow._getNavigationEmbedder()) {
      if (flow.screenIdBelow === undefined) flow.screenIdBelow = loading.screenIdBelow;
    }
  }

  /** States to which no way leads back have no screens any more. */
  private forgetScreens() {
    for (const state of Object.values(this.getStates())) {
      if (!this.hasEnteredState(state)) Object.assign(state, { isNavigationState: false, screenId: undefined });
    }
  }

  /** Shows a screen for the current state, unless the member has left when its turn comes. */
  private async showForState(show: () => Promise<string | undefined>, isNavigationState = true) {
    const state = this.getCurrentState();
    const isLate = this.hasReturned && state.isNavigationState;
    if (isLate || this._getHasMemberLeft()) return;
    state.isNavigationState = isNavigationState;
    await this.inTurn(async () => {
      if (this._getHasMemberLeft()) return;
      this.noteScreenBelow();
      try {
        state.screenId = await show();
        if (!state.screenId) throw new Error('Did not receive screen ids for navigation event');
      } catch (error) {
        state.isNavigationState = false;
        throw error;
      }
    });
  }

  /** Navigation goes step by step: only after one step is it known which container and screens there are. */
  private inTurn<Result>(navigate: () => Promise<Result>): Promise<Result> {
    const turn = this._loadingScreenMeta.lastNavigation.then(navigate);
    this._loadingScreenMeta.lastNavigation = turn.catch(() => {});
    return turn;
  }

  private async addScreen(screen: ScreenConfigRecord) {
    const containerId = this._containerId;
    if (!containerId) return (await this.replaceRoot({ type: 'stack', screens: [screen] })).screenIds[0];
    if (!this._getMustPresent()) return (await Navigation.push(containerId, screen)).screenIds[0];
    const modalOfFlow = await Navigation.present(containerId, screen);
    this.hasOpenedModal = true;
    this._updateContainerId(modalOfFlow.containerId);
    return modalOfFlow.screenIds[0];
  }

  private async replaceScreen(screen: ScreenConfigRecord, type: ReplaceType) {
    if (!this._containerId) return this.addScreen(screen);
    const replaced = { type, screenId: this._loadingScreenMeta.screenId };
    const { screenIds, screenId } = await Navigation.replace(this._containerId, screen, replaced);
    this._loadingScreenMeta.screenId = undefined;
    return screenIds[screenIds.length - 1] ?? screenId;
  }

  private async popScreen() {
    this._loadingScreenMeta.screenId = undefined;
    if (this._containerId) await Navigation.pop(this._containerId);
  }

  private async replaceRoot(root: RootDescription) {
    const result = await setRoot(root);
    runningFlows.clear();
    this.noteWhetherRunning();
    this._loadingScreenMeta.screenId = undefined;
    this._updateContainerId(result.containerId);
    return result;
  }

  private noteWhetherRunning() {
    if (this.getCurrentState().active === false) runningFlows.delete(this);
    else runningFlows.add(this);
  }
}
