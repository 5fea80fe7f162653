import { isRecord, readList } from '@/boot/readPath';
import { DEFAULT_ARTICLE_CATEGORY_CONFIGS } from '@/constants/articles';
import type { MenuItem } from './HorizontalMenuItem';

interface CategoryConfig {
  slug: string;
  title: string;
}

const isCategoryConfig = (value: unknown): value is CategoryConfig =>
  isRecord(value) && typeof value.slug === 'string' && typeof value.title === 'string';

/** The server may have other categories than the app, and another order. */
export const getCategoryConfigs = (flagData: unknown): readonly CategoryConfig[] => {
  const known = readList(flagData, 'category_configs').filter(isCategoryConfig);
  return known.length > 0 ? known : DEFAULT_ARTICLE_CATEGORY_CONFIGS;
};

/** "personal-finance" reads "Personal Finance". */
const toTitle = (slug: string) =>
  slug
    .split(/[-_\s]+|(?<=[a-z])(?=[A-Z])/)
    .map((word) => word.charAt(0).toUpperCase() + word.slice(1))
    .join(' ');

/** The category with which the screen was opened comes first, even if the app doesn't know it. */
export const getHorizontalMenuItems = (configs: readonly CategoryConfig[], initialSlug?: string): MenuItem[] => {
  const items = configs.map(({ slug, title }) => ({ key: slug, label: title }));
  if (!initialSlug) return items;
  const initial = items.find(({ key }) => key === initialSlug) ?? { key: initialSlug, label: toTitle(initialSlug) };
  return [initial, ...items.filter((item) => item !== initial)];
};
