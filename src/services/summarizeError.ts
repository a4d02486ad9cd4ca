interface ErrorSummary {
  status?: number;
  code?: string;
  message?: string;
}

/** Picks the fields that are safe to log, because the others can contain user input. */
export function summarizeError(error: unknown): ErrorSummary {
  const { status, code, message }: ErrorSummary = Object(error);
  return { status, code, message };
}
