/*
 * Takes the place of the native side of React Native's renderer. React prepares shadow nodes
 * through `fabric`, and `completeRoot` turns them into views, one lasting object per tag. The
 * drawing is done at once, but the layout waits for `settle` on the clock, which tells the app of
 * new layouts, pulls scroll positions back into range and calls `onSettled`. Whoever asks for a
 * place sooner forces the layout through `measure`. Events go the other way, through `tell`, to
 * the handler that React has registered.
 */
import type { Animations } from './Animations';
import type { Clock } from './Clock';
import { contentOf, createBox, layOut, laysOutContent, scrollRange, updateContent, updateStyle } from './layout';
import { Places } from './Places';
import { isScrollView, type Props, type Rect, type ShadowNode, type View } from './View';

type Callback = (...measures: number[]) => void;

/**
 * React compares these with its own priorities, so they can't be chosen freely.
 */
const PRIORITY = { discrete: 2, continuous: 8, default: 16, idle: 268_435_456 };
const NOWHERE: Rect = { x: 0, y: 0, width: 0, height: 0 };

/**
 * Shallow: props and children stay shared with the old node unless `change` brings new ones.
 */
const copy = (node: ShadowNode, change: Partial<ShadowNode>): ShadowNode => ({ ...node, ...change });

const createView = (tag: number, name: string): View => ({
  tag,
  name,
  props: {},
  children: [],
  frame: NOWHERE,
  scrolled: { x: 0, y: 0 },
});

/** What React draws on: keeps its views, lays them out and tells it what happens to them. */
export class Surface {
  readonly root = createView(0, 'Root');
  readonly views = new Map<number, View>();
  /** Grows with everything that a member could notice. */
  revision = 0;
  /** Where a screen reader is: at what was pressed last, or where the app has taken it since. */
  readerAt?: View;
  /** Hears of each change when everything lies in its place. */
  onSettled = () => {};
  onCommand = (_view: View, _command: string, _args: unknown[]) => {};

  private handle: (target: unknown, type: string, event: object) => void = () => {};
  private priority = PRIORITY.default;
  private isDirty = false;
  /**
   * Gathers over several layouts, as `measure` may run before `settle`, which must still tell of
   * what moved then.
   */
  private moved = new Set<View>();

  constructor(
    private readonly clock: Clock,
    private readonly animations: Animations,
  ) {
    // `draw` makes boxes for what lies below the root, so the root needs its own beforehand.
    this.root.box = createBox(this.root);
  }

  tell(view: View, type: string, event: object = {}) {
    if (!view.source?.handle) return;
    // Holds while the handler runs, because React asks for the priority from within it.
    // `topChange` is discrete; `topScroll` and `topLayout` are default.
    this.priority = /touch|change|focus|blur|press|submit/i.test(type) ? PRIORITY.discrete : PRIORITY.default;
    this.handle(view.source.handle, type, { target: view.tag, ...event });
    this.priority = PRIORITY.default;
  }

  scrollTo(view: View, x: number, y: number) {
    const range = scrollRange(view);
    // No scrolling beyond the ends: with a range of 300, y 450 becomes 300 and -20 becomes 0.
    const scrolled = { x: Math.min(range.x, Math.max(0, x)), y: Math.min(range.y, Math.max(0, y)) };
    // Told of a scroll, the app takes the touch that is under way for a part of it.
    if (scrolled.x === view.scrolled.x && scrolled.y === view.scrolled.y) return;
    // Set before the app is told, so that a handler which measures finds the new position.
    view.scrolled = scrolled;
    this.revision += 1;
    this.tell(view, 'topScroll', {
      contentOffset: view.scrolled,
      contentSize: contentOf(view)?.frame,
      layoutMeasurement: view.frame,
      contentInset: { top: 0, left: 0, right: 0, bottom: 0 },
      zoomScale: 1,
    });
  }

  /** Lays out what has changed. */
  measure() {
    if (!this.isDirty) return;
    this.isDirty = false;
    for (const view of layOut(this.root)) this.moved.add(view);
  }

  private changed() {
    this.revision += 1;
    // Further changes share the `settle` that is already set, though each one raises the revision.
    if (this.isDirty) return;
    this.isDirty = true;
    this.clock.set(() => this.settle());
  }

  private settle() {
    this.measure();
    // A view may have been forgotten since the layout that moved it.
    const moved = [...this.moved].filter(({ tag }) => this.views.has(tag));
    // Emptied before anyone is told: handlers may draw and measure again, and those moves belong
    // to the next round.
    this.moved.clear();
    for (const view of moved) {
      if (view.props.onLayout) this.tell(view, 'topLayout', { layout: view.frame });
      // Content may have shrunk: scrolled to 450 with a range of now 200, the view goes back to
      // 200. Within the range nothing happens.
      if (isScrollView(view)) this.scrollTo(view, view.scrolled.x, view.scrolled.y);
    }
    this.onSettled();
  }

  private draw(source: ShadowNode, parent: View): View {
    let view = this.views.get(source.tag);
    // Nodes that were handed over are copied, not changed, so the same node means that everything
    // below it is the same too.
    if (view?.source === source) return view;
    if (!view) {
      view = createView(source.tag, source.name);
      if (laysOutContent(parent)) view.box = createBox(view);
      this.views.set(view.tag, view);
    }
    const before = view.props;
    view.parent = parent;
    view.source = source;
    // Replaces all props, also those that `setNativeProps` has laid over them.
    view.props = source.props;
    view.isOff = source.props.accessibilityState?.disabled ?? view.isOff;
    updateStyle(view, before);
    this.drawChildren(view, source.children);
    return view;
  }

  private drawChildren(view: View, sources: ShadowNode[]) {
    const before = view.children;
    view.children = sources.map((source) => this.draw(source, view));
    const isSame = before.length === view.children.length && before.every((child, at) => child === view.children[at]);
    // Where the content isn't laid out in boxes, as in a text, the same child views may carry new
    // words, so the update is needed even then. It comes before `forget`, which frees the boxes of
    // those that are gone.
    if (!isSame || !laysOutContent(view)) updateContent(view, before);
    if (isSame) return;
    const drawn = new Set(view.children);
    for (const child of before) if (!drawn.has(child)) this.forget(child);
  }

  private forget(view: View) {
    for (const child of view.children) this.forget(child);
    this.views.delete(view.tag);
    view.box?.free();
    // With the box gone from the view, forgetting it twice doesn't free it twice.
    view.box = undefined;
  }

  /**
   * Frees the root's box too, which only the constructor makes, so this is the end of the surface.
   */
  clear() {
    this.forget(this.root);
  }

  private placeOf({ tag }: ShadowNode): Rect {
    // The app may measure right after drawing, before `settle` has run.
    this.measure();
    const view = this.views.get(tag);
    // A new `Places` each time, since one keeps its answers. The platform can be left out because
    // it matters for touches, not for positions.
    return view ? new Places(this.animations).of(view) : NOWHERE;
  }

  /** What React calls. */
  readonly fabric = {
    createNode: (tag: number, name: string, _root: number, props: Props, handle: unknown): ShadowNode => ({
      tag,
      name,
      props: { ...props },
      children: [],
      handle,
    }),
    // Needs its own list of children: `appendChild` pushes into it, and the node on the screen
    // must not change.
    cloneNode: (node: ShadowNode) => copy(node, { children: [...node.children] }),
    cloneNodeWithNewChildren: (node: ShadowNode, children: ShadowNode[] = []) => copy(node, { children }),
    cloneNodeWithNewProps: (node: ShadowNode, props: Props) =>
      copy(node, { props: { ...node.props, ...props }, children: [...node.children] }),
    // Starts without children; React appends them afterwards.
    cloneNodeWithNewChildrenAndProps: (node: ShadowNode, props: Props) =>
      copy(node, { props: { ...node.props, ...props }, children: [] }),
    appendChild: (parent: ShadowNode, child: ShadowNode) => void parent.children.push(child),
    createChildSet: (): ShadowNode[] => [],
    appendChildToSet: (set: ShadowNode[], child: ShadowNode) => void set.push(child),
    // Until this call the nodes are mere preparation, and no view knows of them.
    completeRoot: (_root: number, set: ShadowNode[]) => {
      this.drawChildren(this.root, set);
      this.changed();
    },
    registerEventHandler: (handle: typeof this.handle) => {
      this.handle = handle;
    },
    // Changes the view but not its source, so it lasts until React draws another node for this
    // tag.
    setNativeProps: (node: ShadowNode, props: Props) => {
      const view = this.views.get(node.tag);
      if (!view) return;
      const before = view.props;
      view.props = { ...before, ...props };
      updateStyle(view, before);
      this.changed();
    },
    dispatchCommand: (node: ShadowNode, command: string, args: unknown[]) => {
      const view = this.views.get(node.tag);
      // Waits for the clock, so the command doesn't run in the midst of React's work. For a view
      // that isn't there it is dropped.
      if (view) this.clock.set(() => this.onCommand(view, command, args));
    },
    measure: (node: ShadowNode, done: Callback) => {
      const { x, y, width, height } = this.placeOf(node);
      // Read after `placeOf`, which may just have laid it out. The first two measures are relative
      // to the parent, the last two to the window.
      const frame = this.views.get(node.tag)?.frame ?? NOWHERE;
      done(frame.x, frame.y, width, height, x, y);
    },
    measureInWindow: (node: ShadowNode, done: Callback) => {
      const { x, y, width, height } = this.placeOf(node);
      done(x, y, width, height);
    },
    // Differences in the window: 250 in an ancestor at 100 gives 150. What is gone counts as lying
    // at 0 without size, and the failure callback isn't used.
    measureLayout: (node: ShadowNode, ancestor: ShadowNode, _onFail: () => void, done: Callback) => {
      const [inner, outer] = [this.placeOf(node), this.placeOf(ancestor)];
      done(inner.x - outer.x, inner.y - outer.y, inner.width, inner.height);
    },
    getBoundingClientRect: (node: ShadowNode) => {
      const { x, y, width, height } = this.placeOf(node);
      return [x, y, width, height];
    },
    findShadowNodeByTag_DEPRECATED: (tag: number) => this.views.get(tag)?.source,
    setIsJSResponder: () => {},
    // Whatever the kind of event, the reader moves to its view, or to nowhere if that is gone.
    sendAccessibilityEvent: ({ tag }: ShadowNode) => {
      this.readerAt = this.views.get(tag);
    },
    configureNextLayoutAnimation: () => {},
    unstable_DefaultEventPriority: PRIORITY.default,
    unstable_DiscreteEventPriority: PRIORITY.discrete,
    unstable_ContinuousEventPriority: PRIORITY.continuous,
    unstable_IdleEventPriority: PRIORITY.idle,
    unstable_getCurrentEventPriority: () => this.priority,
  };
}
