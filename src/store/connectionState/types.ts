export interface ConnectionState {
  isOffline: boolean;
  /** As last reported; `type` is "wifi", "cellular" and the like. */
  network: { type?: string };
}
