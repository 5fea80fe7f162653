import type { ComponentType } from 'react';

/** What the style guide's list shows. No two examples share it. */
export const getExampleName = (example: ComponentType) => example.displayName || example.name;
