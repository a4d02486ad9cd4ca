import type { Breadcrumb, CrashReporterPort } from './types';

const reports: { message?: string; error?: unknown; extra?: Record<string, unknown> }[] = [];
const breadcrumbs: Breadcrumb[] = [];
const tags: Record<string, string> = {};

export const crashReporter = {
  reports,
  breadcrumbs,
  tags,
  user: null as { id: string } | null,
  init() {},
  setTag(name: string, value: string) {
    tags[name] = value;
  },
  setUser(user: { id: string } | null) {
    crashReporter.user = user;
  },
  addBreadcrumb: (breadcrumb: Breadcrumb) => void breadcrumbs.push(breadcrumb),
  captureMessage: (message, context) => void reports.push({ message, ...context }),
  captureException: (error, context) => void reports.push({ error, ...context }),
} satisfies CrashReporterPort & Record<string, unknown>;
