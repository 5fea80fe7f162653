/*
 * Turns a score and its bucket into a band and a marker position for HorizontalGauge.
 */
import { type GaugeOptions, HorizontalGauge } from './gauges/HorizontalGauge';
import {
  getCreditScoreTierPercentage,
  getScoreBand,
  HORIZONTAL_GAUGE_SECTIONS,
  HORIZONTAL_GAUGE_WIDTHS,
} from './gauges/scoreBands';

interface Props extends GaugeOptions {
  creditScore: number;
  creditBucket?: string | null;
}

/** Where a score stands among the four bands. */
export function CreditScoreHorizontalGauge({ creditScore, creditBucket, ...options }: Props) {
  const band = getScoreBand(creditBucket, creditScore);
  const { start, share } = HORIZONTAL_GAUGE_WIDTHS[band];
  // The score's place within its band is scaled to the band's width: start 50, share 20 and a
  // result of 0.5 give 60.
  const markerPosition = start + share * getCreditScoreTierPercentage(band, creditScore);
  return (
    <HorizontalGauge
      {...options}
      sections={HORIZONTAL_GAUGE_SECTIONS}
      creditGaugeData={{ markerPosition, creditScore, creditBucket: band }}
    />
  );
}
