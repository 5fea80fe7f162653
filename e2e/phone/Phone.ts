import { createContext, Script } from 'node:vm';
import { Alerts } from './Alerts';
import { Animations } from './Animations';
import { Clock, createDate } from './Clock';
import { Keyboard } from './Keyboard';
import { prepareLayout } from './layout';
import { Modals } from './Modals';
import { createExpo } from './modules/expo';
import { createReactModules } from './modules/react';
import { createShellModules, Disk } from './modules/shell';
import { Network } from './Network';
import { Places, type Point } from './Places';
import { Surface } from './Surface';
import type { Traits } from './Traits';
import { isField, lineOf, type View } from './View';

export type System = 'ios' | 'android';

/** What the script finds around it. */
// biome-ignore lint/suspicious/noExplicitAny: the world of another program
type World = Record<string, any>;

/** Of the views that say at run time what they can do. The shell's own shows a page. */
const VIEW_MANAGERS: Record<string, object> = {
  RCTView: { NativeProps: {}, bubblingEventTypes: {}, directEventTypes: {} },
  QHWebView: {
    baseModuleName: 'RCTView',
    NativeProps: { source: 'Map', title: 'String', injectedJavaScript: 'String' },
    bubblingEventTypes: {},
    directEventTypes: {
      topLoadStart: { registrationName: 'onLoadStart' },
      topLoadEnd: { registrationName: 'onLoadEnd' },
      topMessage: { registrationName: 'onMessage' },
      topShouldStartLoadWithRequest: { registrationName: 'onShouldStartLoadWithRequest' },
    },
  },
};

const PATIENCE_MS = 30_000;
/** A screen may need as many, one after the other. */
const ANSWERS_IN_A_ROW = 10;
const QUIET_MS = 250;
/** A short one. */
const NIGHT_MS = 3000;
/** Of the real time. */
const ENDLESS_MS = 60_000;

const untilIdle = () => new Promise((resolve) => setImmediate(resolve));

/** A module takes every call, also those that nobody has to hear. */
const withSilence = (members: object) =>
  new Proxy(members, {
    get: (target, name) => {
      if (name in target || typeof name === 'symbol' || name === 'then') return Reflect.get(target, name);
      return name === 'getConstants' ? () => ({}) : () => {};
    },
  });

/** Runs before the app: its errors as errors, no chance in a walk, and nothing that the engine of phones lacks. */
const PRELUDE = new Script(`
  global = window = self = globalThis;
  Object.defineProperty(Error, Symbol.hasInstance, {
    value(thing) {
      if (this !== Error) return Function.prototype[Symbol.hasInstance].call(this, thing);
      return Object.prototype.toString.call(thing) === '[object Error]';
    },
  });
  Math.random = () => 0.5;
  delete Array.prototype.toSorted;
  delete Object.groupBy;
  delete Intl.PluralRules;
`);

/** The native side of a phone: carries the app's real build and lets a test see and touch it. */
export class Phone {
  readonly complaints: string[] = [];
  readonly network: Network;
  readonly disk: Disk;
  private world: World = {};
  clock: Clock;
  /** Nobody has unlocked it since it was switched on. */
  private isLocked = false;
  /** How far the member has set the phone's clock back. */
  lag = 0;
  /** Who has a slow line knows that. */
  private readonly patience: number;
  /** The true time. */
  readonly Date = createDate(() => this.clock.now);
  surface!: Surface;
  animations!: Animations;
  keyboard!: Keyboard;
  modals!: Modals;
  alerts!: Alerts;

  constructor(
    private readonly build: Script,
    readonly system: System,
    private readonly traits: Traits = {},
  ) {
    const { now, disk = new Disk(), answersTake: [least, most] = [0, 0], seed = '' } = traits;
    this.clock = new Clock(now);
    this.disk = disk;
    this.network = new Network(
      (milliseconds) => new Promise((end) => this.clock.set(() => end(undefined), milliseconds)),
    );
    this.network.takeTime(seed, least, most);
    this.patience = PATIENCE_MS + ANSWERS_IN_A_ROW * most;
  }

  complain = (text: string) => {
    if (!this.complaints.includes(text)) this.complaints.push(text);
  };

  get isRunning() {
    return !!this.world.modules;
  }

  get isAndroid() {
    return this.system === 'android';
  }

  end() {
    this.surface?.clear();
  }

  /** Ends the app if it runs, and starts it. While the phone is locked, a message does that. */
  async launch({ isLocked = false } = {}) {
    await prepareLayout(this.traits.textScale);
    this.end();
    this.network.underWay.clear();
    const clock = new Clock(this.clock.now);
    this.clock = clock;
    this.animations = new Animations(clock);
    this.surface = new Surface(clock, this.animations);
    this.alerts = new Alerts(this.surface);
    this.modals = new Modals(this.surface, clock, this.isAndroid, this.complain);
    this.keyboard = new Keyboard(this.surface, clock, this.isAndroid, this.send, () => this.frontWindow);
    this.surface.onSettled = () => {
      this.modals.update();
      this.keyboard.update();
    };
    this.surface.onCommand = (view, command, [x, y]) => {
      if (command === 'focus') this.keyboard.focus(view);
      if (command === 'blur' && this.keyboard.focused === view) this.keyboard.focus(undefined);
      if (command === 'scrollTo') this.surface.scrollTo(view, Number(x), Number(y));
      if (command === 'scrollToEnd') this.surface.scrollTo(view, Infinity, Infinity);
    };
    this.isLocked = isLocked;
    if (isLocked) {
      clock.set(() => {
        // Only now does the app hear that it was in the background.
        this.setActive(false);
        this.setActive(true);
      }, NIGHT_MS);
    }
    this.world = this.createWorld(clock);
    const context = createContext(this.world);
    PRELUDE.runInContext(context);
    this.build.runInContext(context);
    this.call('AppRegistry', 'runApplication', 'main', { rootTag: 11, initialProps: {}, fabric: true });
  }

  /** Tells the app what happens to the phone. */
  send = (event: string, value?: unknown) => this.call('RCTDeviceEventEmitter', 'emit', event, value);

  /** The member looks at the app, for which they unlock the phone, or at something else. */
  setActive(isActive: boolean) {
    if (isActive) this.isLocked = false;
    this.send('appStateDidChange', { app_state: isActive ? 'active' : 'background' });
  }

  setOffline(isOffline: boolean) {
    this.network.isOffline = isOffline;
    if (this.isRunning) this.send('networkChanged', this.network.state);
  }

  private call(module: string, method: string, ...values: unknown[]) {
    this.world.modules[module]()[method](...values);
  }

  /** The topmost, which alone can be touched. */
  get frontWindow(): View {
    return this.windows.at(-1) ?? this.surface.root;
  }

  get windows(): View[] {
    return this.isRunning ? [this.surface.root, ...this.modals.shown, ...this.alerts.open] : [];
  }

  get places() {
    this.surface.measure();
    return new Places(this.animations, this.isAndroid);
  }

  /** Lets the app go on until the look finds something. */
  async until<Found>(look: () => Found | undefined, patience = this.patience): Promise<Found | undefined> {
    const [end, realEnd] = [this.clock.now + patience, performance.now() + ENDLESS_MS];
    let seen = -1;
    while (performance.now() < realEnd) {
      await untilIdle();
      const revision = this.surface.revision + this.network.sent.length;
      if (revision !== seen) {
        seen = revision;
        const found = look();
        if (found !== undefined) return found;
      }
      if (this.clock.runNext()) continue;
      if (this.network.isBusy) await this.network.untilReply().catch(() => {});
      else if (!this.clock.runNext(end)) {
        this.clock.passTo(end);
        return undefined;
      }
    }
    return undefined;
  }

  /** What it gives is empty, or tells what never rests. */
  async untilStill() {
    const end = this.clock.now + this.patience;
    const { network, animations, surface } = this;
    for (let before = -1; network.underWay.size > 0 || animations.areUnderWay || surface.revision !== before; ) {
      if (this.clock.now >= end) return `${network.underWay.size} requests, or what is drawn`;
      before = surface.revision;
      await this.pass(QUIET_MS);
    }
    return '';
  }

  async pass(milliseconds: number) {
    await this.until(() => undefined, milliseconds);
  }

  /** A short one. */
  async touch(view: View, { x, y }: Point): Promise<void> {
    if (view.press) return view.press();
    const around = lineOf(view);
    const places = around.map(({ scrolled }) => scrolled);
    const finger = { identifier: 0, target: view.tag, pageX: x, pageY: y, locationX: 1, locationY: 1, force: 1 };
    const touches = () => [{ ...finger, timestamp: this.clock.now }];
    this.surface.tell(view, 'topTouchStart', {
      touches: touches(),
      changedTouches: touches(),
      targetTouches: touches(),
    });
    await this.pass(60);
    this.surface.tell(view, 'topTouchEnd', { touches: [], changedTouches: touches(), targetTouches: [] });
    // When a message at the bottom goes, a list may move under the finger, and takes the touch for a scroll. Whoever sees
    // that nothing happens touches it again.
    if (around.some(({ scrolled }, index) => scrolled !== places[index])) return this.touch(view, { x, y });
    if (isField(view)) this.keyboard.focus(view);
  }

  private createWorld(clock: Clock): World {
    const modules: Record<string, object> = {
      ...createReactModules(this.system, this.isLocked ? 'background' : 'active'),
      ...createShellModules(this.disk, this.network, () => this.isLocked),
      [this.isAndroid ? 'DialogManagerAndroid' : 'AlertManager']: this.alerts[this.system],
      [this.isAndroid ? 'NativeAnimatedModule' : 'NativeAnimatedTurboModule']: this.animations.module,
      ExceptionsManager: {
        // The others are in the console.
        reportException: ({ isFatal, message }: { isFatal: boolean; message: string }) => {
          if (isFatal) this.complain(`Unhandled: ${message}`);
        },
      },
      NativeDOMCxx: { ...this.surface.fabric, linkRootNode: () => ({}), isConnected: () => true },
      NativeMicrotasksCxx: { queueMicrotask },
      NativeReactNativeFeatureFlagsCxx: {},
    };
    const native = Object.fromEntries(Object.entries(modules).map(([name, members]) => [name, withSilence(members)]));
    const callable: Record<string, () => World> = {};
    const after = (run: (...values: unknown[]) => void, delay: number, isRepeated: boolean, values: unknown[]) =>
      clock.set(() => run(...values), delay, isRepeated);
    return {
      modules: callable,
      nativeModuleProxy: new Proxy(native, {
        get: (found, name) => {
          // An iPhone makes another copy of the first module that was registered without a name.
          if (!name) this.complain('The app asks for a native module without a name');
          return Reflect.get(found, name);
        },
      }),
      nativeFabricUIManager: this.surface.fabric,
      expo: createExpo(this.network, this.complain),
      Date: createDate(() => clock.now - this.lag),
      TextEncoder,
      atob,
      btoa,
      RN$LegacyInterop_UIManager_getConstants: () => VIEW_MANAGERS,
      RN$LegacyInterop_UIManager_getConstantsForViewManager: (name: string) => VIEW_MANAGERS[name],
      RN$LegacyInterop_UIManager_getDefaultEventTypes: () => ({}),
      HermesInternal: {
        hasPromise: () => true,
        enablePromiseRejectionTracker: () => {},
        getRuntimeProperties: () => ({}),
      },
      RN$Bridgeless: true,
      RN$registerCallableModule: (name: string, load: () => World) => {
        callable[name] = load;
      },
      nativePerformanceNow: () => clock.now,
      nativeLoggingHook: (text: string, level: number) => {
        if (level > 2) this.complain(text.replace(/\s+/g, ' ').slice(0, 400));
      },
      setTimeout: (run: () => void, delay: number, ...values: unknown[]) => after(run, delay, false, values),
      setInterval: (run: () => void, delay: number, ...values: unknown[]) => after(run, delay, true, values),
      requestAnimationFrame: (run: (now: number) => void) => clock.set(() => run(clock.now), 16),
      clearTimeout: (id: number) => clock.clear(id),
      clearInterval: (id: number) => clock.clear(id),
      cancelAnimationFrame: (id: number) => clock.clear(id),
    };
  }
}
