import type { JSXElementConstructor } from 'react';
import type { PassProps, ScreenConfigRecord } from 'shell/navigation';
import type { Feature, ScreensOf } from '@/assembly/screens/featureScripts';

/** What the screen's component asks for. */
type PropsOf<Config> = Config extends { feature: infer Owner extends Feature; componentName: infer Name }
  ? ScreensOf<Owner> extends Record<Name & string, infer Screen extends JSXElementConstructor<never>>
    ? Screen extends JSXElementConstructor<infer Props>
      ? Props
      : never
    : PassProps
  : PassProps;

/**
 * The config of a screen with the properties that its component gets: `withProps(Screens.SignIn, { submit })`. Open
 * every screen that way, not with `passProps`: then the compiler compares them with what the component asks for. Of a
 * config that is typed as a mere `ScreenConfigRecord` it doesn't know the component, and takes any.
 */
export const withProps = <Config extends ScreenConfigRecord>(
  config: Config,
  passProps: PropsOf<Config>,
): ScreenConfigRecord => ({ ...config, passProps: passProps as PassProps });
