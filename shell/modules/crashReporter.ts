/*
 * Passes errors, the user's identity and breadcrumbs to `report` with their arguments unchanged.
 */
import { report } from '../reports';
import { nativeModule } from './nativeModule';

type CrashReportSeverity = 'error' | 'warning' | 'info';

interface CrashReporterModule {
  notify(message: string, error: object, severity: CrashReportSeverity): void;
  setUser(id: string, emailAddress: string, fullName: string): void;
  leaveBreadcrumb(name: string, metadata: Record<string, unknown>): void;
}

/**
 * The name given to `nativeModule` and the prefix of the reports differ: these calls are found as
 * `crashReporter.notify`, not as `QHCrashReporter.notify`.
 */
export const crashReporter = nativeModule<CrashReporterModule>('QHCrashReporter', {
  notify: (...values) => report('crashReporter.notify', ...values),
  setUser: (...values) => report('crashReporter.setUser', ...values),
  leaveBreadcrumb: (...values) => report('crashReporter.leaveBreadcrumb', ...values),
});
