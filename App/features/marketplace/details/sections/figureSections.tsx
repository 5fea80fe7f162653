/*
 * Turns lists of an offer's figures into titled sections. Both sections render their rows through
 * the same helper, which takes a key for each row from withRowKeys and hands the cell its index.
 * With an empty list a section evaluates to false, which React renders as nothing, so no title is
 * left standing over an empty space.
 */
import type { ProductType } from 'marketplace/entityConstants';
import { t } from '@/i18n';
import type { ProductOverviewInfo } from '../../offers/offerShapes';
import { withRowKeys } from '../../offers/withRowKeys';
import { HighlightCell } from './HighlightCell';
import { HighlightsSection, OverviewSection } from './OverviewSection';

type Rows = readonly ProductOverviewInfo[];

const Cells = ({ rows, productType }: { rows: Rows; productType: ProductType }) =>
  withRowKeys(rows).map(({ key, row, index }) => (
    <HighlightCell key={key} {...row} index={index} productType={productType} largeSpacing largeFontText />
  ));

interface DriversProps {
  drivers: Rows;
  productType: ProductType;
  /**
   * A default parameter fills in only for undefined, so the translated heading appears when a
   * caller leaves this out.
   */
  title?: string;
}

/** The figures that speak for the offer, if it has any. */
export const DriversSection = ({
  drivers,
  productType,
  title = t('marketBankingDetailsHighlightsTitle'),
}: DriversProps) =>
  drivers.length > 0 && (
    <HighlightsSection title={title}>
      <Cells rows={drivers} productType={productType} />
    </HighlightsSection>
  );

/** What the offer costs, if anything is known of that. */
export const FeesSection = ({ fees, productType }: { fees: Rows; productType: ProductType }) =>
  fees.length > 0 && (
    <OverviewSection automationNodeName="FeesSection" title={t('marketBankingDetailsFeesTitle')}>
      <Cells rows={fees} productType={productType} />
    </OverviewSection>
  );
