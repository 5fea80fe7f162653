import { isAvailable } from './fallbacks';
import type { PlacementDriver, ProductOverviewInfo } from './offerShapes';

/** By character code, so capitals come first. Rows without a label come last. */
const byLabel = ({ label: a }: ProductOverviewInfo, { label: b }: ProductOverviewInfo) =>
  Number(!a) - Number(!b) || Number(a > b) - Number(a < b);

const isFee = ({ label }: PlacementDriver) => !!label?.toLowerCase().endsWith('fee');

/** The figures of an offer as rows. A screen with a section of its own for fees has them left out. */
export const transformEntityPlacementDrivers = (
  drivers: readonly (PlacementDriver | null | undefined)[] | null | undefined,
  hideFees = false,
): ProductOverviewInfo[] =>
  (drivers ?? [])
    .flatMap((driver) => {
      if (!driver || !isAvailable(driver.value) || (hideFees && isFee(driver))) return [];
      const label = driver.label ?? '';
      const tooltip = driver.valueTooltip ? { title: label, text: driver.valueTooltip } : undefined;
      return { label, value: driver.value, tooltip };
    })
    .sort(byLabel);
