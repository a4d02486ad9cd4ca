import type { HttpResult } from '@/services/http';

/** What a request is answered with, for those who need neither its status nor its headers. */
export const bodyOf = async <Data>(request: Promise<HttpResult<Data>>) =>
  (await request).parsedData;
