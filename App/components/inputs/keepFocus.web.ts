/** Browsers take the focus from a field as soon as the mouse is down anywhere else. */
export const keepFocus = { onMouseDown: (event: Event) => event.preventDefault() };
