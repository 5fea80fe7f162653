interface AddressComponent {
  long_name: string;
  short_name: string;
  types: string[];
}

/** The answer to a home goal's question, from a place that an address search found. */
export const parseAddressComponents = (description: string, components: readonly AddressComponent[]) => {
  const byType = new Map(components.flatMap((component) => component.types.map((type) => [type, component] as const)));
  return {
    city: byType.get('locality')?.long_name || byType.get('sublocality')?.long_name,
    state: byType.get('administrative_area_level_1')?.short_name,
    regionsAutocompleted: true,
    regionsAutocompleteValue: description,
  };
};
