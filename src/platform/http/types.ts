interface HttpRequest {
  method: string;
  headers: Record<string, string>;
  body?: BodyInit;
  /** In milliseconds. */
  timeout: number;
}

export interface HttpResponse {
  ok: boolean;
  status: number;
  url: string;
  headers: { get(name: string): string | null };
  json(): Promise<unknown>;
  text(): Promise<string>;
}

/** Rejects on a network error or a timeout, but not on an error status. */
export type SendRequest = (url: string, request: HttpRequest) => Promise<HttpResponse>;
