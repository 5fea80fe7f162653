interface Route {
  name: string;
  index?: number;
  children?: Route[];
}

/** The name of the screen that is showing inside a tree of routes. */
export const getRouterActionSceneName = (route: Route): string => {
  const active = route.children?.[route.index ?? 0];
  return active ? getRouterActionSceneName(active) : route.name;
};
