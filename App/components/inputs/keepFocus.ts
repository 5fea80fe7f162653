/** For what stands beside a field and can be pressed while the member types: the field keeps the focus. */
export const keepFocus = {};
