/*
 * Alerts are built here from the same kind of views as the app's screens, so that they can be
 * found and pressed like any other button. Each platform's module turns its own arguments into a
 * list of choices, and both hand it to one method that draws the window. Pressing a choice takes
 * the window out of the open list and then answers the app.
 */
import { WINDOW } from './layout';
import type { Surface } from './Surface';
import type { Props, Rect, View } from './View';

interface Choice {
  label: string;
  press(): void;
}

const ROW = 50;
/**
 * Tags run downwards from -1, which keeps them apart from positive ones.
 */
let lastTag = -1;

const createView = (parent: View | undefined, name: string, frame: Partial<Rect>, props: Props): View => {
  const place = { x: 0, y: 0, width: WINDOW.width, height: ROW, ...frame };
  const view = { tag: lastTag--, name, props, parent, children: [], frame: place, scrolled: { x: 0, y: 0 } };
  parent?.children.push(view);
  return view;
};

/** The phone's own alerts. Each has a window over all that React draws. */
export class Alerts {
  readonly open: View[] = [];

  constructor(private readonly surface: Surface) {}

  private show(title: string, message: string | undefined, choices: Choice[]) {
    const window = createView(undefined, 'Alert', { height: WINDOW.height }, {});
    // Two rows are for the title and the message, the rest for buttons. Two choices make a card
    // 200 high, with buttons at 100 and 150.
    const place = { y: 300, height: ROW * (choices.length + 2) };
    const card = createView(window, 'Alert', place, { role: 'alertdialog', accessibilityLabel: title });
    for (const [row, text] of [title, message].entries()) {
      // A missing message leaves its row empty, so the buttons keep their places.
      if (!text) continue;
      const line = createView(card, 'RCTText', { y: row * ROW }, row === 0 ? { role: 'heading' } : {});
      createView(line, 'RCTRawText', {}, { text });
    }
    for (const [row, { label, press }] of choices.entries()) {
      const button = createView(card, 'Alert', { y: (row + 2) * ROW }, { role: 'button', accessibilityLabel: label });
      button.press = () => {
        // The window goes before the answer is given, so an answer that opens another alert finds
        // this one closed.
        this.open.splice(this.open.indexOf(window), 1);
        this.surface.revision += 1;
        press();
      };
    }
    this.open.push(window);
    this.surface.revision += 1;
  }

  readonly ios = {
    alertWithArgs: (
      { title, message, buttons = [] }: { title: string; message?: string; buttons?: Record<string, string>[] },
      answer: (id: number) => void,
    ) => {
      // Each button is a record from id to label: [{ '0': 'No' }, { '1': 'Yes' }] becomes two
      // pairs. Without buttons a single OK answers with 0.
      const choices = buttons.flatMap((button) => Object.entries(button));
      const shown = choices.length ? choices : [['0', 'OK']];
      this.show(
        title,
        message,
        shown.map(([id, label]) => ({ label, press: () => answer(Number(id)) })),
      );
    },
  };

  readonly android = {
    getConstants: () => ({
      buttonClicked: 'buttonClicked',
      dismissed: 'dismissed',
      buttonPositive: -1,
      buttonNegative: -2,
      buttonNeutral: -3,
    }),
    showAlert: (
      config: Record<'title' | 'message' | 'buttonPositive' | 'buttonNegative' | 'buttonNeutral', string>,
      _onError: () => void,
      onAction: (action: string, button: number) => void,
    ) => {
      const shown = [config.buttonPositive, config.buttonNegative, config.buttonNeutral];
      // Numbers are given before empty labels are dropped, so a lone negative button still answers
      // with -2, as the constants above have it.
      const choices = shown.map((label, index) => ({ label, press: () => onAction('buttonClicked', -1 - index) }));
      this.show(
        config.title,
        config.message,
        choices.filter(({ label }) => label),
      );
    },
  };
}
