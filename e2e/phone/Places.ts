/*
 * Works out where views lie in the window and which of them a point hits. `of` adds up frames,
 * scrolling and shifts along the parents, and `touched` goes down through the layers, highest
 * first, asking `of` at each. Places and layers are kept once worked out and not dropped, so a
 * `Places` holds just for the moment it was made for and has to be replaced when something moves.
 * Which views count as layers depends on the platform, since React Native flattens plain ones
 * away.
 */
import type { Animations } from './Animations';
import { isModal, isScrollView, type Props, type Rect, type View } from './View';

export interface Point {
  x: number;
  y: number;
}

const UNMOVED: Point = { x: 0, y: 0 };

/**
 * The far edges are outside: from x 0 with width 100, 99.9 is in and 100 is not. So neighbours
 * don't share a point, and a view without size is never hit.
 */
const isInside = ({ x, y }: Point, place: Rect) =>
  x >= place.x && x < place.x + place.width && y >= place.y && y < place.y + place.height;

/**
 * The top 8 bits of a number are its opacity: `0x00ffffff` gives 0 and is no colour, `0xff000000`
 * gives 255. The shift is unsigned, so negative numbers work too.
 */
const isColoured = (color: unknown) => (typeof color === 'number' ? color >>> 24 > 0 : !!color);

/** React Native makes no native view of a plain `View` without these. */
const formsLayer = ({ name, props }: View, isAndroid: boolean) =>
  name !== 'RCTView' ||
  props.collapsable === false ||
  ['none', 'box-only'].includes(props.pointerEvents) ||
  !!props.nativeID ||
  !!props.accessible ||
  !!props.transform ||
  (props.opacity ?? 1) !== 1 ||
  (props.zIndex != null && props.position !== 'static') ||
  props.display === 'none' ||
  ['hidden', 'scroll'].includes(props.overflow) ||
  Object.keys(props).some(
    (key) => /^on(Pointer|Touch|Responder|Click|\w+ShouldSetResponder)/.test(key) && props[key],
  ) ||
  isColoured(props.shadowColor) ||
  !!props.accessibilityElementsHidden ||
  !!props.accessibilityViewIsModal ||
  !['auto', undefined, null].includes(props.importantForAccessibility) ||
  (isAndroid && !!props.elevation);

/** Also without a layer: what is in it lies beside it, not in it. */
const formsView = (view: View, isAndroid: boolean) =>
  isColoured(view.props.backgroundColor) ||
  Object.keys(view.props).some((key) => /^border\w*Width$/.test(key) && view.props[key] != null) ||
  !!view.props.testID ||
  !!view.props.boxShadow ||
  (isAndroid && !!view.props.focusable);

/** Without one nothing that a view has to say reaches Android. */
export const hasNativeView = (view: View) => formsLayer(view, true) || formsView(view, true);

/** What lies where, and what a finger finds there, at one moment. */
export class Places {
  private places = new Map<View, Rect>();
  private layers = new Map<View, View[]>();
  private areLayers = new Map<View, boolean>();

  constructor(
    private readonly animations: Animations,
    private readonly isAndroid = false,
  ) {}

  /** In the window. */
  of(view: View): Rect {
    const known = this.places.get(view);
    if (known) return known;
    const { frame, parent } = view;
    let place = frame;
    // A modal has a window of its own, so its frame already is its place. Otherwise, with the
    // parent at y 100 and scrolled by 40, a frame at y 60 shifted by 5 lies at 125.
    if (parent && !isModal(view)) {
      const around = this.of(parent);
      const shift = this.shiftOf(view);
      place = {
        ...frame,
        x: around.x + frame.x - parent.scrolled.x + shift.x,
        y: around.y + frame.y - parent.scrolled.y + shift.y,
      };
    }
    this.places.set(view, place);
    return place;
  }

  private styleOf({ tag, props }: View): Props {
    // What an animation has reached wins over the drawn props.
    const moving = this.animations.styleOf(tag);
    return moving ? { ...props, ...moving } : props;
  }

  private shiftOf(view: View): Point {
    const { transform } = this.styleOf(view);
    if (!Array.isArray(transform)) return UNMOVED;
    // Only translations count, not scale or rotation: `translateX` 10, `scale` 2 and `translateX`
    // 5 give x 15. What is no number, such as a percentage, adds 0.
    const sum = (name: string) => transform.reduce((total, step) => total + (Number(step[name]) || 0), 0);
    return { x: sum('translateX'), y: sum('translateY') };
  }

  private isLayer(view: View): boolean {
    const known = this.areLayers.get(view) ?? formsLayer(view, this.isAndroid);
    this.areLayers.set(view, known);
    return known;
  }

  /** Highest first. */
  private layersIn(view: View): View[] {
    const known = this.layers.get(view);
    if (known) return known;
    const found: View[] = [];
    const collect = ({ children }: View) => {
      for (const child of children) {
        if (isModal(child)) continue;
        const isLayer = this.isLayer(child);
        if (isLayer || formsView(child, this.isAndroid)) found.push(child);
        // What lies in a view without a layer competes in this same list; a layer sorts its own
        // content when its turn comes.
        if (!isLayer) collect(child);
      }
    };
    collect(view);
    const height = ({ props }: View) => (props.position === 'static' ? 0 : (props.zIndex ?? 0));
    // Sorting keeps the drawn order among equals, and reversing then puts the later one on top. A
    // at 0, B at 1 and C at 0 become B, C, A; sorting downwards alone would leave A above C.
    found.sort((a, b) => height(a) - height(b)).reverse();
    this.layers.set(view, found);
    return found;
  }

  /**
   * As the phone looks for what was touched. Android asks for neither opacity nor anything that only browsers know, and
   * passes over what is off, but not over what lies in it.
   */
  touched(point: Point, view: View): View | undefined {
    const { pointerEvents, opacity, overflow } = this.styleOf(view);
    const isOff = this.isAndroid && view.isOff;
    if (pointerEvents === 'none' || (!this.isAndroid && (opacity ?? 1) < 0.01)) return undefined;
    if (pointerEvents === 'box-only' && isOff) return undefined;
    const isHere = isInside(point, this.of(view));
    // Children may stick out of their parent, so a miss ends the search only where the view clips
    // them.
    if (!isHere && (['hidden', 'scroll'].includes(overflow) || isScrollView(view))) return undefined;
    // Without a layer, its content is already in the list of the layer around it and gets its turn
    // there.
    if (pointerEvents !== 'box-only' && this.isLayer(view)) {
      for (const layer of this.layersIn(view)) {
        const found = this.touched(point, layer);
        if (found) return found;
      }
    }
    // Reached when nothing inside took the touch. Undefined sends the caller on to the next layer
    // below.
    return isHere && pointerEvents !== 'box-none' && !isOff ? view : undefined;
  }
}
