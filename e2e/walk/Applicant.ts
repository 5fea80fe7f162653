/*
 * Walks a flow without a script: each step is chosen from what the front window shows at that
 * moment. Fields come first, then options, then the button that leads on, and the caller repeats
 * this until the server and the app both have the result. Toasts and screens are judged along the
 * way, and whatever shouldn't be there is gathered in `problems` instead of thrown. Two flags let
 * a walk include a mistake and the refusal that follows.
 */
import { findMember } from '../../sandbox/members/directory';
import type { Member } from '../../sandbox/members/member';
import { connectBank, report } from '../changes/linkPage';
import { openApp, openScreen } from '../changes/openApp';
import { byRole, isDisabled, nameOf, readAll, webPages } from '../phone/find';
import type { Phone } from '../phone/Phone';
import { PhonePage } from '../phone/PhonePage';
import type { View } from '../phone/View';
import { pick } from '../steps/basics';
import { BUTTONS, MISTAKES, OPTIONS, TEXTS, WAYS_OUT, WRONG_OPTION } from './answers';
import { type Flow, findApplicant } from './flows';
import { hearToasts } from './hearToasts';

/**
 * Takes in the whole line around the words, so that a problem quotes the message and not the
 * entire screen.
 */
const FAILURE = /^.*(Oops|went wrong|wrong info|please try again|Ruh roh).*$/im;

/** Without its picture. */
const wordsOf = (view: View) => nameOf(view).replace(/^\W+/, '').trim();

const isChosen = ({ props }: View) => props.accessibilityState?.checked === true;

const isWrongOption = (view: View) => wordsOf(view) === WRONG_OPTION;

/**
 * A field without an entry in `MISTAKES` is never wrong, as its text is compared with undefined.
 */
const isWrongField = (view: View) => !!view.props.text && view.props.text.trim() === MISTAKES[nameOf(view)];

interface Step {
  role: 'textbox' | 'checkbox' | 'radio' | 'button';
  view: View;
  text?: string;
}

/** Knows the right answers, and does what the screen in front asks for, whatever has come between. */
export class Applicant {
  readonly page: PhonePage;
  readonly problems: string[] = [];
  /**
   * Stays undefined for somebody who has yet to register.
   */
  private known?: Member;
  /** Something has gone wrong, and the app may say so. */
  mayFail = false;
  /** The next form that can refuse something gets something wrong. */
  errs = false;
  /**
   * Holds for one press. Filling in a field doesn't use it up.
   */
  pressesTwice = false;
  /** They have been told that there is no need to register again. */
  private hasAccount = false;

  constructor(
    readonly phone: Phone,
    readonly flow: Flow,
    private readonly pick: <T>(list: readonly [T, ...T[]]) => T,
    private readonly note: (text: string) => void,
  ) {
    this.page = new PhonePage(phone);
  }

  async start() {
    this.known = findApplicant(this.flow);
    if (this.known) await openApp(this.phone, this.page, this.known);
    else await this.page.goto('/');
    hearToasts(this.phone, this.hear);
  }

  /**
   * What they know and were told outlasts the reload, `hasAccount` and `mayFail` included.
   */
  async restart() {
    await this.page.reload();
    hearToasts(this.phone, this.hear);
  }

  /**
   * An arrow function, because it is handed over as a bare callback and still needs `this`.
   */
  private hear = (text: string) => {
    this.note(`reads "${text}"`);
    this.hasAccount ||= /account with that email address already exists/.test(text);
    this.judge(text);
  };

  /**
   * Asks the directory again until the registration has made the account, then keeps what it
   * found.
   */
  get member() {
    this.known ??= findMember(TEXTS['Email address'][0]);
    return this.known;
  }

  get count() {
    return this.member ? this.flow.count(this.member) : 0;
  }

  get isInTabs() {
    return byRole('tab')([this.phone.frontWindow]).length > 0;
  }

  /** Nobody may read that something is wrong as long as all is well. */
  private judge(text: string) {
    const [failure] = FAILURE.exec(text) ?? [];
    if (failure && !this.mayFail) this.problems.push(`reads "${failure}"`);
  }

  readScreen() {
    this.judge(readAll(this.phone.windows));
  }

  async begin() {
    // With `from`, its screen is opened first and its `open` leads on from there. A flow with
    // neither `from` nor `link` begins wherever the app is.
    const { from, link = from?.link } = this.flow;
    if (!link) return;
    this.note('begins');
    await openScreen(this.phone, from?.link ?? link);
    await from?.open(this.page);
  }

  async leave() {
    const view = this.findButton(WAYS_OUT)?.view;
    // An answer may take it away before it is pressed.
    if (view) return this.act({ role: 'button', view }).catch(({ message }) => this.note(`finds no way: ${message}`));
    this.note('goes back');
    await this.page.goBack();
  }

  /** Looks whether they have what they want. Something else may have to be closed before. */
  async sees(): Promise<boolean> {
    // The server is asked first: with a count of 0 no screen is opened. A count of 2 is a problem,
    // but the look at the app still follows.
    if (!this.count) return false;
    if (this.count > 1) this.problems.push(`the server has it ${this.count} times`);
    const { shown } = this.flow;
    if (!shown) return true;
    await openScreen(this.phone, shown.link);
    await shown.open?.(this.page);
    // True when the text is there, false when a button has to be pressed first. Undefined keeps
    // the wait going, and if it is still undefined at the end, this throws.
    const look = () => shown.text.test(readAll(this.phone.windows)) || (this.findNextButton() ? false : undefined);
    const isShown = await this.phone.until(look);
    if (isShown === undefined) throw new Error('The app does not show it');
    return isShown;
  }

  // What a screen asks for

  /** False when it asks for nothing. */
  async takeStep(): Promise<boolean> {
    if (webPages(this.phone.windows).length) {
      this.note('links Copperfield Bank');
      await report(this.page, 'event', { event_name: 'OPEN' });
      await connectBank(this.page);
      return true;
    }
    if (await this.page.getByText('Resend email').isVisible()) {
      this.note('follows the link in the e-mail');
      await openScreen(this.phone, 'email-verification?verify_token=123456');
      return true;
    }
    // The button comes last, or a form would be sent before it is filled in.
    const look = () => this.findField() ?? this.findOption() ?? this.findNextButton();
    const step = (await this.turnWheel()) || (await this.phone.until(look));
    // An answer may take a button away before it is pressed. Then they look again.
    const lookAgain = (error: Error) => {
      // Any other error is a real failure and goes on to the caller. A button that is gone still
      // counts as a step, so the caller comes back.
      if (!error.message.endsWith('is not there')) throw error;
      this.note(`finds it gone: ${error.message}`);
    };
    if (typeof step === 'object') await this.act(step).catch(lookAgain);
    return !!step;
  }

  /**
   * Looks once, without waiting. It acts by itself and gives true, which leaves `takeStep` nothing
   * to press.
   */
  private async turnWheel() {
    for (const option of [...OPTIONS, ...(this.flow.choices ?? [])]) {
      const item = this.page.getByRole('slider').getByText(option, { exact: true });
      if (!(await item.isVisible())) continue;
      this.note(`turns the wheel to ${option}`);
      await item.click();
      await pick(this.page);
      return true;
    }
    return false;
  }

  private find(role: Step['role']) {
    return byRole(role)([this.phone.frontWindow]).filter((view) => !isDisabled(view));
  }

  private findField(): Step | undefined {
    for (const view of this.find('textbox')) {
      const texts = TEXTS[nameOf(view)];
      const mistake = this.errs ? MISTAKES[nameOf(view)] : undefined;
      // While `errs` is set, an empty field gets its mistake and then counts as filled. Once
      // `errs` is off, a field that still holds the mistake is due again and gets a right answer.
      const isDue = !view.props.text || (!this.errs && isWrongField(view));
      if (texts && isDue) return { role: 'textbox', view, text: mistake ?? this.pick(texts) };
    }
    return undefined;
  }

  private findOption(): Step | undefined {
    // As long as the wrong option is on offer and they err, no right one is considered. Chosen
    // options are passed over, so `OPTIONS` must not hold two answers to one radio question: they
    // would replace each other without end.
    const options = this.errs && this.find('radio').some(isWrongOption) ? [WRONG_OPTION] : OPTIONS;
    for (const role of ['checkbox', 'radio'] as const) {
      const view = this.find(role).find((one) => options.includes(wordsOf(one)) && !isChosen(one));
      if (view) return { role, view };
    }
    return undefined;
  }

  private findNextButton() {
    const atTheDoor = this.hasAccount ? ['Sign in'] : ['Sign up', 'Create account'];
    return this.findButton([...atTheDoor, ...(this.flow.buttons ?? []), ...BUTTONS]);
  }

  /**
   * The order of the names decides, not the order on the screen: with "Sign up" and "Continue"
   * both in front, "Sign up" wins if it is named first.
   */
  private findButton(names: (string | RegExp)[]): Step | undefined {
    const buttons = this.find('button');
    for (const name of names) {
      const view = buttons.find((one) =>
        typeof name === 'string' ? nameOf(one).toUpperCase() === name.toUpperCase() : name.test(nameOf(one)),
      );
      if (view) return { role: 'button', view };
    }
    return undefined;
  }

  private async act({ role, view, text }: Step) {
    const name = nameOf(view);
    // Of radios with the same name, one already chosen is left out, so that the press goes to a
    // question still open.
    const control = this.page.getByRole(role, { name, exact: true, checked: role === 'radio' ? false : undefined });
    if (text) {
      // Once the server has what they want, no form should ask for more.
      if (this.count) this.problems.push(`${name} is asked for again`);
      this.note(`enters ${text} as ${name}`);
      return control.last().fill(text);
    }
    // Has to come before the press, since the refusal may be heard while the press is still under
    // way. With `errs` off, the next steps correct the mistake.
    if (role === 'button' && this.hasErred()) {
      this.errs = false;
      this.mayFail = true;
    }
    this.note(`presses ${wordsOf(view)}${this.pressesTwice ? ' twice' : ''}`);
    await (this.pressesTwice ? control.last().dblclick() : control.last().click());
    this.pressesTwice = false;
  }

  /**
   * Read from the screen and not remembered, so it holds whether the mistake is a chosen option or
   * a text.
   */
  private hasErred() {
    const hasChosenWrong = this.find('radio').some((view) => isWrongOption(view) && isChosen(view));
    return hasChosenWrong || this.find('textbox').some(isWrongField);
  }
}
