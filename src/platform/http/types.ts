export interface HttpRequest {
  method: string;
  headers: Record<string, string>;
  body?: BodyInit;
  /** Milliseconds after which the request is given up. */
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

/** Rejects when there is no whole answer: no network, no server, or not in time. */
export type SendRequest = (url: string, request: HttpRequest) => Promise<HttpResponse>;
