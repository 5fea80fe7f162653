/**
 * Labels a view with a fixed id. Further parts tell apart the items of a list or the pieces of a component.
 * Screen readers don't hear any of it.
 */
export const getLegacyAutomationLabelProps = (
  id: string | undefined,
  ...parts: (string | number)[]
): { testID?: string } => (id ? { testID: [id, ...parts].join('-') } : {});

/** The same for a piece of a component, which got its id as a property. */
export const getLegacyAutomationLabelPropsFromOwnProps = (
  { accessibilityLabel, testID }: { accessibilityLabel?: string; testID?: string },
  ...parts: (string | number)[]
) => getLegacyAutomationLabelProps(accessibilityLabel || testID, ...parts);
