/** A browser knows the entities by itself. What stands in a text area is never markup. */
export const transformHtmlEntities = <Text extends string | null | undefined>(text: Text): Text => {
  if (!text?.includes('&')) return text;
  const reader = document.createElement('textarea');
  reader.innerHTML = text;
  return reader.value as Text;
};
