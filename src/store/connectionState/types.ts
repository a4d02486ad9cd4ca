export interface ConnectionState {
  isOffline: boolean;
  /** The last reported connection, with a `type` such as "wifi" or "cellular". */
  network: { type?: string };
}
