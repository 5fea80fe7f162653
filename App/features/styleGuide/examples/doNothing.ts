/** For what looks pressable and leads nowhere. */
export const doNothing = () => {};
