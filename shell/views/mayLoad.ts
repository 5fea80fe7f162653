interface LoadRules {
  originWhitelist?: readonly string[];
  onShouldStartLoadWithRequest?(request: { url: string }): boolean;
}

const toRegExp = (pattern: string) =>
  new RegExp(`^${pattern.replace(/[.+?^${}()|[\]\\]/g, '\\$&').replaceAll('*', '.*')}$`, 's');

/** May a web view load this? Its screen is asked only about addresses that its list admits. */
export const mayLoad = (url: string, { originWhitelist = ['*'], onShouldStartLoadWithRequest }: LoadRules) =>
  originWhitelist.some((pattern) => toRegExp(pattern).test(url)) && (onShouldStartLoadWithRequest?.({ url }) ?? true);
