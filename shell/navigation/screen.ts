import type { PassProps, ScreenConfigRecord, ScreenContext, ScreenOptions, ShownTopBar } from './types';

/** Options from one source: the screen's config, or a `ScreenConfig` element inside the screen. */
interface Layer {
  source: string;
  options: Omit<ScreenOptions, 'topBar'>;
  topBar: Partial<ShownTopBar>;
}

/** One shown screen. */
export interface Screen {
  id: string;
  config: ScreenConfigRecord;
  /** The config's own, then later ones, which win. */
  layers: Layer[];
}

/** The name of the layer's own screen for web pages. Callers report its appearance themselves. */
export const WEB_PAGE = 'shell/WebPage';

const withoutMissing = <Fields extends object>(fields: Fields) =>
  Object.fromEntries(Object.entries(fields).filter(([, value]) => value !== undefined)) as Partial<Fields>;

const toLayer = (source: string, { topBar: { rightButton, ...topBar } = {}, ...options }: ScreenOptions): Layer => ({
  source,
  options: withoutMissing(options),
  topBar: withoutMissing({
    ...topBar,
    rightButtons: rightButton ? [rightButton] : rightButton === null ? [] : undefined,
  }),
});

export const createScreen = (id: string, config: ScreenConfigRecord): Screen => ({
  id,
  config,
  layers: [toLayer('config', { topBar: config.topBar })],
});

const shownTopBar = ({ layers }: Screen): ShownTopBar => {
  const shown: ShownTopBar = { rightButtons: [] };
  for (const { topBar } of layers) Object.assign(shown, topBar);
  return shown;
};

export const isHeld = ({ layers }: Screen) => layers.some(({ options }) => options.isHeld);

export const getOverrideBackPress = ({ config, layers }: Screen) =>
  layers.findLast(({ options }) => options.overrideBackPress)?.options.overrideBackPress ?? config.overrideBackPress;

/** The config of a screen as it is shown now, and which buttons of its own the layer adds. */
export const toPayload = (screen: Screen, isFirst: boolean, isModal: boolean): ScreenContext['payload'] => {
  const { id, config, layers } = screen;
  const topBar = shownTopBar(screen);
  const passProps: PassProps = { ...config.passProps };
  if (!topBar.hidden && !isFirst && !topBar.hideBackButton) passProps.backButtonVisible = true;
  if (!topBar.hidden && isFirst && isModal && !topBar.hideDefaultCloseButton && topBar.rightButtons.length === 0) {
    passProps.syntheticCloseButtonVisible = true;
  }
  const payload = { ...config, screenId: id, topBar, passProps };
  for (const { options } of layers) Object.assign(payload, options);
  return payload;
};

export const mergePassProps = (screen: Screen, passProps: PassProps): Screen => ({
  ...screen,
  config: { ...screen.config, passProps: { ...screen.config.passProps, ...passProps } },
});

/** Sets the options of one `ScreenConfig` element, or takes them away. */
export const setOptions = (screen: Screen, source: string, options: ScreenOptions | null): Screen => {
  const isOwn = (layer: Layer) => layer.source === source;
  if (!options) return { ...screen, layers: screen.layers.filter((layer) => !isOwn(layer)) };
  const own = toLayer(source, options);
  const isKnown = screen.layers.some(isOwn);
  return {
    ...screen,
    layers: isKnown ? screen.layers.map((layer) => (isOwn(layer) ? own : layer)) : [...screen.layers, own],
  };
};
