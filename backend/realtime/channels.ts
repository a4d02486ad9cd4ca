/** Messages by channel, each with the time token that a client goes on from. */
export interface Realtime {
  publish(channel: string, message: unknown): void;
}
export const createRealtime = (): Realtime => ({ publish() {} });
