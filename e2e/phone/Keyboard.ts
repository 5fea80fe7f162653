import type { Clock } from './Clock';
import { WINDOW } from './layout';
import type { Surface } from './Surface';
import { isWithin, type View } from './View';

export const KEYBOARD_HEIGHT = 300;
const MOVE_MS = 250;

/** Stays up for as long as a field has the focus in the window that is in front. */
export class Keyboard {
  focused?: View;
  isUp = false;
  private typed = 0;

  constructor(
    private readonly surface: Surface,
    private readonly clock: Clock,
    private readonly isAndroid: boolean,
    private readonly send: (event: string, value: object) => void,
    private readonly frontWindow: () => View,
  ) {}

  focus(field: View | undefined) {
    if (field === this.focused) return;
    const before = this.focused;
    this.focused = field;
    if (before) {
      this.surface.tell(before, 'topEndEditing', { text: before.props.text ?? '' });
      this.surface.tell(before, 'topBlur');
    }
    if (field) this.surface.tell(field, 'topFocus');
    this.update();
  }

  type(field: View, text: string) {
    this.focus(field);
    this.typed += 1;
    this.surface.tell(field, 'topChange', { text, eventCount: this.typed });
  }

  pressReturn(field: View) {
    this.focus(field);
    const { submitBehavior = 'blurAndSubmit', text = '' } = field.props;
    if (submitBehavior !== 'newline') this.surface.tell(field, 'topSubmitEditing', { text });
    if (submitBehavior === 'blurAndSubmit') this.focus(undefined);
  }

  /** Comes and goes with the focus, with its window and with the field itself. */
  update() {
    if (this.focused && !this.surface.views.has(this.focused.tag)) this.focused = undefined;
    const { focused } = this;
    const isUp = !!focused && focused.props.showSoftInputOnFocus !== false && isWithin(focused, this.frontWindow());
    if (isUp === this.isUp) return;
    this.isUp = isUp;
    this.surface.revision += 1;
    const height = isUp ? KEYBOARD_HEIGHT : 0;
    const event = {
      duration: MOVE_MS,
      easing: 'keyboard',
      isEventFromThisApp: true,
      startCoordinates: { screenX: 0, screenY: WINDOW.height, width: WINDOW.width, height: 0 },
      endCoordinates: { screenX: 0, screenY: WINDOW.height - height, width: WINDOW.width, height },
    };
    const change = isUp ? 'Show' : 'Hide';
    if (!this.isAndroid) this.send(`keyboardWill${change}`, event);
    this.clock.set(() => this.send(`keyboardDid${change}`, event), MOVE_MS);
  }
}
