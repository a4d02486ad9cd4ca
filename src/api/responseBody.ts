import { crashReporter } from '@/platform/crashReporter';
import type { HttpResult } from '@/services/http';
import * as s from '@/utils/schema';

/** The unchecked body of a response. Use `parseBody` for any body that the app reads. */
export const getBody = async <Data>(request: Promise<HttpResult<Data>>) =>
  (await request).parsedData;

const reportedMessages = new Set<string>();

/**
 * Returns the valid part of a response, or throws a `SchemaError` if its required shape is wrong.
 * Each distinct error is reported once per app run, because polling and retries would repeat it.
 */
export function parseResponseData<T>(schema: s.Schema<T>, data: unknown, subject: string): T {
  try {
    return s.parse(schema, data, `${subject} response`);
  } catch (error) {
    const message = String(error);
    if (!reportedMessages.has(message)) crashReporter.captureException(error);
    reportedMessages.add(message);
    throw error;
  }
}

/**
 * The checked body of a response. A malformed response rejects like a failed request.
 *
 *   parseBody(menusSchema, http().get('/navigation/menu'), 'menu')
 */
export const parseBody = async <T>(
  schema: s.Schema<T>,
  request: Promise<HttpResult>,
  subject: string,
) => parseResponseData(schema, await getBody(request), subject);
