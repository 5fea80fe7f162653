import { formatCurrencyString } from '@/formatters';

/** @public */
export const MINIMUM_ABBREVIATED_NET_WORTH_GRAPH_Y_LABEL = 1000;

/** Labels as short as can be while they differ: a fortune hardly moves within a month. */
export const formatValueTicks = (values: readonly number[]) => {
  const format = (numDecimalPlacesForAbbreviatedValues: number) =>
    values.map((value) =>
      formatCurrencyString(value, {
        minimum: MINIMUM_ABBREVIATED_NET_WORTH_GRAPH_Y_LABEL,
        numDecimalPlacesForAbbreviatedValues,
      }),
    );
  return [1, 2].map(format).find((labels) => new Set(labels).size === labels.length) ?? format(3);
};
