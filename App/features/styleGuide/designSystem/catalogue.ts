/*
 * Lists the design system's categories and finds a component's sample page by name. A name from a
 * category's list goes to getExample, which appends "Example" and looks the result up in a fixed
 * table.
 */
import type { ComponentType } from 'react';
import { TypographyExample } from './TypographyExample';

export interface Category {
  categoryName: string;
  components: readonly string[];
}

export const CATEGORIES: readonly Category[] = [
  { categoryName: 'Action', components: [] },
  { categoryName: 'Display', components: [] },
  { categoryName: 'Foundation', components: ['Typography'] },
  { categoryName: 'Layout', components: [] },
  { categoryName: 'Navigation', components: [] },
  { categoryName: 'Overlay', components: [] },
];

/**
 * The shorthand makes the imported identifier the key: "Typography" is looked up as
 * "TypographyExample". A name without an entry gives undefined.
 */
const SAMPLE_PAGES: Partial<Record<string, ComponentType>> = { TypographyExample };

/** The sample page of a component, if it has one. */
export const getExample = (componentName: string) => SAMPLE_PAGES[`${componentName}Example`];
