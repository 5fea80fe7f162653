/*
 * Plays the phone's on-screen keyboard: keeps which field has the focus, turns typed text and
 * single keys into change events, and tells the app when the keyboard comes or goes. Text is never
 * stored here: each edit starts from the field's current text prop and goes out as an event, so
 * the app has to render it before the next key builds on it.
 */
import type { Clock } from './Clock';
import { WINDOW } from './layout';
import type { Surface } from './Surface';
import { isWithin, type Props, type View } from './View';

export const KEYBOARD_HEIGHT = 300;
const MOVE_MS = 250;

const NUMBER_PADS = ['number-pad', 'phone-pad', 'numeric', 'decimal-pad'];
const PERSIAN_DIGITS = '۰۱۲۳۴۵۶۷۸۹';

/**
 * A password gets neither the blank after a word nor round quotes, whatever its keyboard type.
 */
const hasWords = ({ keyboardType = 'default', secureTextEntry }: Props) =>
  !secureTextEntry && ['default', 'email-address'].includes(keyboardType);

/** An iPhone makes quotes round, and its number pads follow its language and region. */
const typeOnIPhone = (text: string, field: Props) => {
  if (hasWords(field)) return text.replaceAll("'", '’').replaceAll('"', '”');
  if (!NUMBER_PADS.includes(field.keyboardType)) return text;
  // On a number pad "1.5" arrives as "۱,۵", so the app has to read both the comma and these
  // digits.
  return text.replace('.', ',').replace(/\d/g, (digit) => PERSIAN_DIGITS[Number(digit)]);
};

/** Stays up for as long as a field has the focus in the window that is in front. */
export class Keyboard {
  focused?: View;
  isUp = false;
  private typed = 0;
  /** How much of the text stands behind the caret. It stays when the app changes the text. */
  private behindCaret = 0;

  constructor(
    private readonly surface: Surface,
    private readonly clock: Clock,
    private readonly isAndroid: boolean,
    private readonly send: (event: string, value: object) => void,
    private readonly frontWindow: () => View,
  ) {}

  focus(field: View | undefined) {
    // Each key press comes through here, so returning early for the same field is what keeps the
    // caret in place between keys.
    if (field === this.focused) return;
    const before = this.focused;
    this.focused = field;
    this.behindCaret = 0;
    if (before) {
      this.surface.tell(before, 'topEndEditing', { text: before.props.text ?? '' });
      this.surface.tell(before, 'topBlur');
    }
    if (field) this.surface.tell(field, 'topFocus');
    this.update();
  }

  /**
   * Replaces the whole text, and an empty one clears the field without adding a blank.
   */
  type(field: View, text: string) {
    this.focus(field);
    this.behindCaret = 0;
    // A word that the keyboard suggests ends with a blank.
    this.change(field, '', text && hasWords(field.props) ? `${text} ` : text, '');
  }

  press(field: View, key: string) {
    this.focus(field);
    const { text = '' } = field.props;
    // Counted from the end, the caret needs no update after an edit: in "abcd" one ArrowLeft puts
    // it at 3, then "x" gives "abcxd" and Backspace "abcd" again.
    const caret = text.length - this.behindCaret;
    const [before, behind] = [text.slice(0, caret), text.slice(caret)];
    if (key === 'Enter') this.pressReturn(field);
    else if (key === 'ArrowLeft') this.behindCaret += 1;
    else if (key === 'Backspace') this.change(field, before.slice(0, -1), '', behind);
    else if (key.length === 1) this.change(field, before, key, behind);
    else throw new Error(`A phone has no key ${key}`);
  }

  private change(field: View, before: string, typed: string, behind: string) {
    this.typed += 1;
    const text = before + (this.isAndroid ? typed : typeOnIPhone(typed, field.props)) + behind;
    this.surface.tell(field, 'topChange', { text, eventCount: this.typed });
  }

  private pressReturn(field: View) {
    const { submitBehavior = 'blurAndSubmit', text = '' } = field.props;
    // With 'submit' the app hears of it and the field keeps the focus.
    if (submitBehavior !== 'newline') this.surface.tell(field, 'topSubmitEditing', { text });
    if (submitBehavior === 'blurAndSubmit') this.focus(undefined);
  }

  /** Comes and goes with the focus, with its window and with the field itself. */
  update() {
    // A field that has left the screen is dropped without a blur event, as nothing is there to
    // hear it.
    if (this.focused && !this.surface.views.has(this.focused.tag)) this.focused = undefined;
    const { focused } = this;
    // A window opened in front hides the keyboard but leaves the focus, so it returns when that
    // window goes.
    const isUp = !!focused && focused.props.showSoftInputOnFocus !== false && isWithin(focused, this.frontWindow());
    if (isUp === this.isUp) return;
    this.isUp = isUp;
    // Phone.until looks again only after the revision changes.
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
