import { byLiveRegion, byMuteRegion, byRole, describe, isDisabled, isHidden, roleOf } from './find';
import { KEYBOARD_HEIGHT } from './Keyboard';
import { scrollRange, WINDOW } from './layout';
import type { Phone } from './Phone';
import type { Point } from './Places';
import { findUpwards, isModal, isOn, isScrollView, isSwitch, isWithin, lineOf, type Rect, type View } from './View';

/** The longest time that a phone sees between the taps of a double tap. */
const DOUBLE_TAP_MS = 300;
/** Until a list has drawn what was scrolled to. */
const GLANCE_MS = 200;
/** Heights are rounded to whole points, and a list adds them up. */
const UNNOTICED = 8;
/** Between the points at which the whole screen is tried: no button is smaller. */
const STEP = 40;

const isControl = ({ props }: View) => !!props.onClick;

const controlOf = (view: View | undefined) => findUpwards(view, isControl);

const isInInvisible = ({ parent }: View) => !!findUpwards(parent, ({ props }) => props.opacity === 0);

const takesNoTouch = ({ props }: View) => props.pointerEvents === 'none';

/** A window can be touched wherever it was opened. */
const isOutOfReach = (view: View) => {
  const found = findUpwards(view, (above) => takesNoTouch(above) || isModal(above));
  return !!found && takesNoTouch(found);
};

const findWayOut = byRole('button', { name: /^(Back|Close)$/ });

/** A text in a text lies where that one does. */
const solid = (view: View): View => (view.box || view.press || !view.parent ? view : solid(view.parent));

/** Touches what lies under it, and complains of what no member could touch or should. */
export class Finger {
  constructor(private readonly phone: Phone) {}

  private get bottom() {
    return WINDOW.height - (this.phone.keyboard.isUp ? KEYBOARD_HEIGHT : 0);
  }

  private touched(point: Point) {
    const { modals, places, frontWindow } = this.phone;
    return modals.isMoving ? undefined : places.touched(point, frontWindow);
  }

  private pointOn(view: View, position?: Point): Point {
    const { x, y, width, height } = this.phone.places.of(solid(view));
    const { x: right, y: down } = position ?? { x: width / 2, y: height / 2 };
    return { x: x + right, y: y + down };
  }

  /** Scrolls as a member does who looks for it, and complains when it moves on by itself. */
  async scrollTo(view: View) {
    if (!this.bringIntoView(view)) return;
    const place = () => this.phone.places.of(solid(view)).y;
    const before = place();
    await this.phone.pass(GLANCE_MS);
    if (!this.phone.surface.views.has(view.tag)) return;
    const jump = Math.round(place() - before);
    if (Math.abs(jump) > UNNOTICED) this.phone.complain(`${describe(view)} jumps by ${jump} points under the finger`);
  }

  bringIntoView(view: View) {
    let hasScrolled = false;
    for (const scroll of lineOf(view).filter(isScrollView)) {
      const { places } = this.phone;
      const [inner, outer] = [places.of(solid(view)), places.of(scroll)];
      const room: Rect = { ...outer, height: Math.min(outer.y + outer.height, this.bottom) - outer.y };
      const range = scrollRange(scroll);
      const way = {
        x: range.x && wayInto(inner.x, inner.width, room.x, room.width),
        y: range.y && wayInto(inner.y, inner.height, room.y, room.height),
      };
      if (!way.x && !way.y) continue;
      this.phone.surface.scrollTo(scroll, scroll.scrolled.x + way.x, scroll.scrolled.y + way.y);
      hasScrolled = true;
    }
    return hasScrolled;
  }

  /** What keeps the finger from it? */
  obstacleOf(view: View, position?: Point) {
    const point = this.pointOn(view, position);
    if (point.y > this.bottom && point.y < WINDOW.height) {
      this.phone.complain(`The keyboard covers ${describe(view)}`);
      this.phone.keyboard.focus(undefined);
    }
    const touched = this.touched(point);
    if (!touched) return 'cannot be touched';
    return isWithin(touched, solid(view)) ? undefined : `lies under ${describe(touched)}`;
  }

  /** Touches what lies there, which may have come since. */
  async tap(view: View, position?: Point) {
    const point = this.pointOn(view, position);
    const found = this.touched(point);
    if (!found) return;
    const touched = found === solid(view) ? view : found;
    this.phone.surface.readerAt = controlOf(touched) ?? touched;
    await this.phone.touch(touched, point);
    if (isSwitch(touched)) this.phone.surface.tell(touched, 'topChange', { value: !isOn(touched) });
  }

  /** Taps, and sees what a second tap would press. */
  async press(view: View, position?: Point) {
    const { surface } = this.phone;
    const point = this.pointOn(view, position);
    const known = new Set([surface.root, ...surface.views.values()]);
    const hidden = new Set([...known].filter(isHidden));
    // A tab that comes to the front may have been there before.
    const hasCome = (above: View) => !known.has(above) || (hidden.has(above) && !isHidden(above));
    await this.tap(view, position);
    await this.phone.pass(DOUBLE_TAP_MS);
    const next = controlOf(this.touched(point));
    const screen = next && lineOf(next).find((above) => hasCome(above) && above.frame.height === WINDOW.height);
    if (next && screen && roleOf(next) !== 'tab') {
      this.phone.complain(`A double tap on ${describe(view)} presses ${describe(next)} on the next screen`);
    }
  }

  /** From the left edge to the middle of the screen. */
  async swipeFromEdge() {
    const { surface, clock } = this.phone;
    const start = { x: 4, y: WINDOW.height / 2 };
    const view = this.touched(start);
    if (!view) return;
    const tell = (type: string, x: number) => {
      const touch = { identifier: 0, target: view.tag, pageX: x, pageY: start.y, timestamp: clock.now };
      const touches = type === 'topTouchEnd' ? [] : [touch];
      surface.tell(view, type, { ...touch, touches, changedTouches: [touch], targetTouches: touches });
    };
    tell('topTouchStart', start.x);
    for (let x = start.x; x < WINDOW.width / 2; x += 10) {
      await this.phone.pass(16);
      tell('topTouchMove', x);
    }
    tell('topTouchEnd', WINDOW.width / 2);
  }

  /** Nothing that is hidden may take a touch. Where one might, the whole screen is tried. */
  findHiddenControl() {
    const { places, frontWindow, surface } = this.phone;
    const controls = [...surface.views.values()].filter(isControl);
    if (!controls.some((control) => isInInvisible(control) && !isOutOfReach(control))) return undefined;
    for (let y = STEP; y < this.bottom; y += STEP) {
      for (let x = STEP; x < WINDOW.width; x += STEP) {
        const control = controlOf(places.touched({ x, y }, frontWindow));
        if (control && isInInvisible(control)) return `A finger reaches ${describe(control)}, which nobody sees`;
      }
    }
    return undefined;
  }

  /** A keyboard that stays belongs to a screen that has gone. */
  findStrayKeyboard() {
    const { focused, isUp } = this.phone.keyboard;
    if (!isUp || !focused || !lineOf(focused).some(isHidden)) return undefined;
    return `The keyboard of ${describe(focused)} stays over the next screen`;
  }

  /** Android's screen reader tells news only where a view of its own holds them, and twice where two do. */
  findUntoldNews() {
    const { isAndroid, windows } = this.phone;
    if (!isAndroid) return undefined;
    const [mute] = byMuteRegion(windows);
    if (mute) return `A screen reader never says ${describe(mute)}`;
    const regions = byLiveRegion(windows);
    const repeated = regions.find((view) => regions.some((other) => other !== view && isWithin(view, other)));
    return repeated && `A screen reader says ${describe(repeated)} twice`;
  }

  /** Android switches on again only what says so itself. */
  findHalfDeadControl() {
    const { surface, isAndroid } = this.phone;
    const found = isAndroid && [...surface.views.values()].find((view) => view.isOff && !isDisabled(view));
    return found ? `A finger reaches only the texts and pictures of ${describe(found)}, which was disabled` : undefined;
  }

  /** A screen with a way out has to take the reader along. */
  findLostReader() {
    const { surface, animations, windows } = this.phone;
    const { readerAt, views } = surface;
    if (!readerAt || !views.has(readerAt.tag) || !lineOf(readerAt).some(isHidden)) return undefined;
    if (animations.areUnderWay || !findWayOut(windows).length) return undefined;
    return `A screen reader stays at ${describe(readerAt)}, under the next screen`;
  }

  /** What is wrong with the phone as it stands there. */
  findBarriers() {
    return [
      this.findHiddenControl(),
      this.findStrayKeyboard(),
      this.findHalfDeadControl(),
      this.findLostReader(),
      this.findUntoldNews(),
    ].filter((found) => found !== undefined);
  }
}

/** How far to scroll so that it lies inside; the middle if it doesn't. */
const wayInto = (start: number, length: number, roomStart: number, roomLength: number) =>
  start >= roomStart && start + length <= roomStart + roomLength ? 0 : start + length / 2 - roomStart - roomLength / 2;
