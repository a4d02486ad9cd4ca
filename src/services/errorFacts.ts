interface ErrorFacts {
  status?: number;
  code?: string;
  message?: string;
}

/** What may leave the device of an error. The rest of it can hold what the user has typed. */
export function errorFacts(error: unknown): ErrorFacts {
  const { status, code, message }: ErrorFacts = Object(error);
  return { status, code, message };
}
