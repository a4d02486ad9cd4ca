import { stripUrlQueries } from '@/utils/stripUrlQueries';
import { isResponse } from './http/HttpError';

interface ErrorFields {
  status?: number;
  code?: string;
  message?: string;
}

/** Picks the fields that analytics events may carry. The others can contain user input. */
export function getErrorFields(error: unknown): ErrorFields {
  const { status, code, message }: ErrorFields = Object(error);
  return { status, code, message };
}

/** For logs, which also need the response: an error body may say nothing. */
export function summarizeError(error: unknown) {
  const { response }: { response?: unknown } = Object(error);
  return {
    ...getErrorFields(error),
    response: isResponse(response)
      ? { status: response.status, url: stripUrlQueries(response.url) }
      : undefined,
  };
}
