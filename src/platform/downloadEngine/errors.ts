/** The backend is unreachable, so the download pauses instead of failing. */
export class UnreachableError extends Error {}

/** Another attempt would end in the same way. */
export class PermanentError extends Error {}
