/**
 * The module exports nothing and does nothing when it is imported.
 */
export {};
