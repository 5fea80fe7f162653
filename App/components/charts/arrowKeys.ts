/** Phones have no arrow keys; their screen readers go from bar to bar by themselves. */
export const arrowKeyProps = {};
