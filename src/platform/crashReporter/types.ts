export interface Breadcrumb {
  category: string;
  message: string;
  level?: 'debug' | 'info' | 'warning' | 'error';
  data?: Record<string, unknown>;
}

export interface CrashReporterPort {
  init(options: { dsn: string; enableAutoSessionTracking: boolean; maxValueLength: number }): void;
  setTag(name: string, value: string): void;
  setUser(user: { id: string } | null): void;
  addBreadcrumb(breadcrumb: Breadcrumb): void;
  captureMessage(message: string, context?: { extra?: Record<string, unknown> }): void;
  captureException(error: unknown, context?: { extra?: Record<string, unknown> }): void;
}
