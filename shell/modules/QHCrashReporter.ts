/*
 * Passes errors, the user's identity and breadcrumbs to `report`, each with its arguments in the
 * declared order.
 */
import { nativeModule } from '../nativeModule';
import { report } from '../reports';

type CrashReportSeverity = 'error' | 'warning' | 'info';

interface QHCrashReporterModule {
  /**
   * Like the other two, it returns nothing to wait for, so it can be called from code that isn't
   * async.
   */
  notify(message: string, error: object, severity: CrashReportSeverity): void;
  setUser(id: string, emailAddress: string, fullName: string): void;
  leaveBreadcrumb(name: string, metadata: Record<string, unknown>): void;
}

export const QHCrashReporter = nativeModule<QHCrashReporterModule>('QHCrashReporter', {
  notify: (...values) => report('QHCrashReporter.notify', ...values),
  setUser: (...values) => report('QHCrashReporter.setUser', ...values),
  leaveBreadcrumb: (...values) => report('QHCrashReporter.leaveBreadcrumb', ...values),
});
