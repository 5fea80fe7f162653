import type { Node } from 'yoga-layout/load';

// biome-ignore lint/suspicious/noExplicitAny: every component has properties of its own
export type Props = Record<string, any>;

/** What React hands over: never changed, only copied. */
export interface ShadowNode {
  tag: number;
  name: string;
  props: Props;
  children: ShadowNode[];
  /** Under which React wants to hear of its events. */
  handle?: unknown;
}

export interface Rect {
  x: number;
  y: number;
  width: number;
  height: number;
}

/** What stands on the screen for a `ShadowNode`, for as long as one with this tag is there. */
export interface View {
  tag: number;
  name: string;
  props: Props;
  parent?: View;
  children: View[];
  /** Of what was drawn last. */
  source?: ShadowNode;
  /** Texts in a text have none. */
  box?: Node;
  /** In its parent. */
  frame: Rect;
  /** How far its content is scrolled. */
  scrolled: { x: number; y: number };
  /** It was disabled, and no state has said since that it isn't. */
  isOff?: boolean;
  /** On the phone's own alerts: React knows nothing of them. */
  press?(): void;
}

export const isModal = ({ name }: View) => name.includes('ModalHostView');
export const isField = ({ name }: View) => name.includes('TextInput');
export const isSwitch = ({ name }: View) => name.includes('Switch');
/** Of a switch, which Android tells in its own way. */
export const isOn = ({ props }: View) => !!(props.value ?? props.on);
export const isText = ({ name }: View) => name === 'RCTText';
export const isScrollView = ({ name }: View) => name.endsWith('ScrollView');

/** From the view itself upwards. */
export const lineOf = (view: View): View[] => {
  const line = [view];
  for (let above = view.parent; above; above = above.parent) line.push(above);
  return line;
};

/** The first that fits, from the view itself upwards. */
export const findUpwards = (view: View | undefined, fits: (view: View) => boolean): View | undefined =>
  !view || fits(view) ? view : findUpwards(view.parent, fits);

export const isWithin = (view: View, ancestor: View) => !!findUpwards(view, (above) => above === ancestor);
