interface ErrorSummary {
  status?: number;
  code?: string;
  message?: string;
}

/** What may leave the device of an error. The rest of it can hold what the user has typed. */
export function summarizeError(error: unknown): ErrorSummary {
  const { status, code, message }: ErrorSummary = Object(error);
  return { status, code, message };
}
