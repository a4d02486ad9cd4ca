import { crashReporter } from '@/platform/crashReporter';

/** Handles the failure of an SDK call that nothing waits for. */
export const reportFailure = (error: unknown) => crashReporter.captureException(error);
