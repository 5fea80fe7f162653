import { textIn } from './layout';
import { hasNativeView } from './Places';
import { isField, isModal, isOn, isSwitch, isText, type View } from './View';

type Text = string | RegExp;

/** One step towards what a journey looks for: from each of the views to others. */
export type Step = (views: View[]) => View[];

export const isHidden = ({ props }: View) =>
  props.display === 'none' ||
  !!props.accessibilityElementsHidden ||
  props.importantForAccessibility === 'no-hide-descendants';

/** What phones call otherwise than browsers. */
const ROLES: Record<string, string> = { header: 'heading', adjustable: 'slider', image: 'img', togglebutton: 'button' };

export const roleOf = (view: View): string | undefined => {
  if (isField(view)) return 'textbox';
  if (isSwitch(view)) return 'switch';
  const role = view.props.role ?? view.props.accessibilityRole;
  return ROLES[role] ?? role;
};

export const nameOf = (view: View): string => {
  const { name, props, children } = view;
  if (isHidden(view)) return '';
  if (props.accessibilityLabel) return props.accessibilityLabel;
  if (isField(view)) return props.placeholder ?? '';
  if (name === 'RCTRawText') return props.text;
  return children.map(nameOf).join(/Text$/.test(name) ? '' : ' ');
};

/** For messages: by its name or that of what it lies in. */
export const describe = (view: View): string => {
  const name = toLine(nameOf(view)).slice(0, 60);
  return name || !view.parent ? `"${name}"` : describe(view.parent);
};

export const isDisabled = ({ props }: View) => !!props.accessibilityState?.disabled || props.editable === false;

const STATES: Record<string, (view: View) => boolean> = {
  selected: ({ props }) => !!props.accessibilityState?.selected,
  checked: (view) => (isSwitch(view) ? isOn(view) : view.props.accessibilityState?.checked === true),
  disabled: isDisabled,
};

const toLine = (text: string) => text.replace(/\s+/g, ' ').trim();

/** As Playwright compares: the whole, or any part in any case. Android's buttons are in capitals. */
const fits = (wanted: Text | undefined, text: string, isExact?: boolean) => {
  if (wanted === undefined) return true;
  const found = toLine(text);
  const isInCapitals = found === found.toUpperCase();
  if (typeof wanted !== 'string') return new RegExp(wanted.source, isInCapitals ? 'i' : wanted.flags).test(found);
  if (!isExact) return found.toLowerCase().includes(toLine(wanted).toLowerCase());
  return found === toLine(wanted) || found === toLine(wanted).toUpperCase();
};

/** What is in them, without what has a window of its own. */
const seenIn = (views: View[]): View[] => {
  const seen: View[] = [];
  const see = (view: View) => {
    if (isHidden(view) || isModal(view)) return;
    seen.push(view);
    view.children.forEach(see);
  };
  for (const { children } of views) children.forEach(see);
  return seen;
};

const where =
  (fitsIn: (view: View) => boolean): Step =>
  (views) => [...new Set(seenIn(views).filter(fitsIn))];

export interface RoleOptions {
  name?: Text;
  exact?: boolean;
  selected?: boolean;
  checked?: boolean;
  disabled?: boolean;
}

export const byRole = (role: string, { name, exact, ...states }: RoleOptions = {}) =>
  where(
    (view) =>
      roleOf(view) === role &&
      fits(name, nameOf(view), exact) &&
      Object.entries(states).every(([state, value]) => value === undefined || STATES[state](view) === value),
  );

export const byText = (text: Text, exact?: boolean) => where((view) => isText(view) && fits(text, textIn(view), exact));
export const byLabel = (text: Text, exact?: boolean) =>
  where(({ props }) => !!props.accessibilityLabel && fits(text, props.accessibilityLabel, exact));
export const byPlaceholder = (text: string) => where(({ props }) => fits(text, props.placeholder ?? ''));
export const byTestId = (id: string) => where(({ props }) => props.testID === id);

/** Not those that lie under other screens. */
export const webPages = where(({ name }) => name === 'QHWebView');

const isLiveRegion = ({ props }: View) => props.accessibilityLiveRegion === 'polite';

/** What Android's screen reader says by itself when it changes. */
export const byLiveRegion = where((view) => isLiveRegion(view) && hasNativeView(view));

/** What should be said so, but isn't. */
export const byMuteRegion = where((view) => isLiveRegion(view) && !hasNativeView(view));

export const withText =
  (text: Text): Step =>
  (views) =>
    views.filter((view) => fits(text, `${nameOf(view)} ${textIn(view)}`));

export const at =
  (index: number): Step =>
  (views) =>
    [views.at(index)].filter((view) => view !== undefined);

/** All that can be read, a line for each text. */
export const readAll = (windows: View[]) =>
  seenIn(windows)
    .flatMap((seen) => (isText(seen) ? textIn(seen) : isField(seen) ? (seen.props.text ?? '') : []))
    .join('\n');
