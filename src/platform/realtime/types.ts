export interface RealtimeMessage {
  channel: string;
  message: unknown;
}

/** One connection to the publish/subscribe service. */
export interface RealtimeClient {
  subscribe(channels: string[]): void;
  unsubscribe(channels: string[]): void;
  reconnect(): void;
  disconnect(): void;
}

export type OpenRealtime = (options: {
  subscribeKey: string;
  /** Overrides the service's default host. */
  url?: string;
  userId: string;
  onMessage: (message: RealtimeMessage) => void;
}) => RealtimeClient;
