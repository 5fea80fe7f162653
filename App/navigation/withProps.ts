import type { ComponentProps } from 'react';
import type { PassProps, ScreenConfigRecord } from 'shell/navigation';

type BuiltScreens = typeof import('@/features/screens');

/** What the screen's component asks for. */
type PropsOf<Name extends string> = Name extends keyof BuiltScreens ? ComponentProps<BuiltScreens[Name]> : PassProps;

/** The config of a screen with the properties that its component gets: `withProps(Screens.SignIn, { submit })`. */
export const withProps = <Config extends ScreenConfigRecord>(
  config: Config,
  passProps: PropsOf<Config['componentName']>,
): ScreenConfigRecord => ({ ...config, passProps: passProps as PassProps });
