/*
 * Builds wrappers that log one sentence, then hand the same arguments on and return what the
 * wrapped function returns. The second factory fixes the scope for a group of functions.
 */
import { getLogger } from '@/boot/logging';

const logger = getLogger('@quillhaven/marketplace');

interface Deprecation {
  name?: string;
  scope?: string;
  version?: string;
  /** What to use instead. */
  migration?: string;
}

/** A retired function: it still answers, and warns at every call. */
export const withDeprecationWarning =
  <Args extends unknown[], Result>(retired: (...args: Args) => Result, deprecation: Deprecation = {}) =>
  (...args: Args) => {
    // A function written inline as the argument has an empty `name`, so it needs one here.
    const { name = retired.name, scope, version, migration } = deprecation;
    // Scope `a`, name `b` and version `2` give: "a/b" has been deprecated since v2.
    const warning = `"${scope ? `${scope}/` : ''}${name}" has been deprecated${version ? ` since v${version}` : ''}.`;
    logger.warn(migration ? `${warning} ${migration}` : warning);
    return retired(...args);
  };

export const makeModuleDeprecationDecorator =
  (scope: string) =>
  <Args extends unknown[], Result>(retired: (...args: Args) => Result, deprecation: Omit<Deprecation, 'scope'>) =>
    withDeprecationWarning(retired, { ...deprecation, scope });
