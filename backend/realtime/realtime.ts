/*
 * Answers the subscribe, presence and time requests of the real-time client and lets tests
 * publish. A first subscribe only hands out a time token; later ones wait for newer messages in
 * the shared buffers, which a publish fills before it wakes the waiting polls.
 */
import type { Domain } from '../domain';

const LONG_POLL_TIMEOUT = 270_000;

/** The publish/subscribe service, in the protocol of its client: long polling with time tokens. */
export const realtime: Domain = ({ realtime }) => ({
  root(app) {
    const closing = new AbortController();
    // A close waits for open requests, so without this a waiting poll could delay it, and a reset
    // with it, until the long-poll timeout.
    app.addHook('preClose', async () => closing.abort());

    app.get<{ Params: { channels: string }; Querystring: { tt?: string } }>(
      '/v2/subscribe/:subscribeKey/:channels/0',
      async ({ params, query, socket }) => {
        const after = query.tt ?? '0';
        // A new subscriber gets the current time and no messages, so it sees only what is
        // published afterwards.
        if (after === '0') return { t: { t: realtime.now(), r: 1 }, m: [] };

        const disconnected = new AbortController();
        const onClose = () => disconnected.abort();
        socket.once('close', onClose);
        const signal = AbortSignal.any([
          closing.signal,
          disconnected.signal,
          AbortSignal.timeout(LONG_POLL_TIMEOUT),
        ]);
        const messages = await realtime.next(params.channels.split(','), after, signal);
        // A kept-alive socket carries many polls, and each would otherwise leave a listener
        // behind.
        socket.off('close', onClose);
        return {
          t: { t: messages.at(-1)?.timetoken ?? after, r: 1 },
          m: messages.map(({ channel, payload, timetoken }) => ({
            a: '0',
            f: 0,
            i: 'backend',
            c: channel,
            d: payload,
            p: { t: timetoken, r: 1 },
          })),
        };
      },
    );

    const presence = async () => ({ status: 200, message: 'OK', service: 'Presence' });
    app.get('/v2/presence/sub-key/:subscribeKey/channel/:channels/heartbeat', presence);
    app.get('/v2/presence/sub-key/:subscribeKey/channel/:channels/leave', presence);
    // Above 2^53, yet exact: the last four digits are zeros, so the number is a multiple of 16.
    app.get('/time/0', async () => [Number(realtime.now())]);

    app.post<{ Body: { channel: string; message: unknown } }>(
      '/__dev/publish',
      async ({ body }) => {
        realtime.publish(body.channel, body.message);
        return {};
      },
    );
  },
});
