export interface Report {
  /** "QHAmplitude.trackEvent" */
  operation: string;
  values: unknown[];
  at: Date;
}

const MOST_KEPT = 500;

/** What the app told the phone: analytics, attribution, crash reports. Kept where no phone takes it. */
export const reports: Report[] = [];

export const report = (operation: string, ...values: unknown[]) => {
  reports.push({ operation, values, at: new Date() });
  if (reports.length > MOST_KEPT) reports.shift();
};
