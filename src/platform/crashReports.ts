import type { ComponentType } from 'react';
import { journal } from './journal';

export interface Breadcrumb {
  category: string;
  level: 'info' | 'warn' | 'error' | 'log' | 'debug';
  message: string;
}

interface CrashReportOptions {
  dsn: string;
  environment: 'production' | 'development';
  tracesSampleRate: number;
  profilesSampleRate: number;
  enableAppHangTracking: boolean;
  enableAutoPerformanceTracing: boolean;
  enableAppStartTracking: boolean;
  enableStallTracking: boolean;
  /** Decides what a report tells of the way to the crash; nothing leaves the breadcrumb out. */
  beforeBreadcrumb: (breadcrumb: Breadcrumb) => Breadcrumb | null;
}

let options: CrashReportOptions | undefined;

/** The crash-reporting service; it records nothing before it is started. */
export const crashReports = {
  start(given: CrashReportOptions): void {
    options = given;
    journal.write('crashReports', 'start', { ...given, dsn: undefined, beforeBreadcrumb: undefined });
  },
  addBreadcrumb(breadcrumb: Breadcrumb): void {
    const kept = options?.beforeBreadcrumb(breadcrumb);
    if (kept) journal.write('crashReports', 'breadcrumb', kept);
  },
  setContext(name: string, context: Record<string, unknown>): void {
    if (options) journal.write('crashReports', 'context', name, context);
  },
  /** Tells the service where the navigation happens, so that it can time screens. */
  watchNavigation(container: unknown): void {
    if (options && container) journal.write('crashReports', 'watchNavigation');
  },
  wrap: <Props extends object>(Root: ComponentType<Props>): ComponentType<Props> => Root,
};
