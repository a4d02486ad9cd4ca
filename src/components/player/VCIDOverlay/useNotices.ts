/*
 * Turns messages on a realtime channel into the state that the overlay draws. Each message passes
 * through acceptNotice; an accepted one shows the id, starts an expiry timer, and either fixes the
 * position or starts an interval that moves it. The connection follows the app: it is dropped when
 * the app leaves the active state and restored on return. One effect owns the subscriber and the
 * timers, and its cleanup ends them.
 */
import { useEffect, useState } from 'react';
import { useStableCallback } from '@/components/hooks/useStableCallback';
import { appState } from '@/platform/appState';
import { type MessageEvent, Subscriber } from '@/services/realtime/Subscriber';
import { pubnubChannels, pubnubVCIDConfig } from '@/store/realtime';
import { acceptNotice, type PlayingItem, VCIDExpiration, VCIDPosition } from './notice';

const MOVE_INTERVAL = 5000;
const POSITIONS = Object.values(VCIDPosition);

interface Stamp {
  isActive: boolean;
  exidFormat?: string;
  position?: string;
}

/** Listens for viewer-id notices, and returns how the id is to be shown. */
export function useNotices(item: PlayingItem) {
  const [stamp, setStamp] = useState<Stamp>({ isActive: false });
  const accept = useStableCallback((message: unknown) => acceptNotice(message, item));

  useEffect(() => {
    const update = (change: Partial<Stamp>) => setStamp(old => ({ ...old, ...change }));
    const expiryTimers = new Set<ReturnType<typeof setTimeout>>();
    let moveTimer: ReturnType<typeof setInterval> | undefined;

    const move = () =>
      update({ position: POSITIONS[Math.floor(Math.random() * POSITIONS.length)] });

    function handler({ message }: MessageEvent) {
      const notice = accept(message);
      if (!notice) return;
      // duration is in seconds: 30 hides the id after 30,000 ms, while 0 or no duration falls back
      // to 10,000 ms.
      const { exidFormat, duration, position } = notice;
      update({ isActive: true, exidFormat });

      // The first notice to expire hides the id, even while a later one is still running.
      const expiry = setTimeout(
        () => {
          expiryTimers.delete(expiry);
          clearInterval(moveTimer);
          update({ isActive: false });
        },
        duration ? duration * 1000 : VCIDExpiration.BASE_EXPIRATION_TIME,
      );
      // Kept so that the cleanup can cancel the timers still pending when the overlay unmounts.
      expiryTimers.add(expiry);

      if (position !== VCIDPosition.DYNAMIC) return update({ position });
      // moveTimer holds a single handle, so the old interval must go before a new one replaces it,
      // or nothing could stop it. The first move comes after 5,000 ms; until then the id keeps its
      // earlier position.
      clearInterval(moveTimer);
      moveTimer = setInterval(move, MOVE_INTERVAL);
    }

    const channel = pubnubChannels.vcid();
    const subscriber = new Subscriber({ pubnubConfig: pubnubVCIDConfig });
    subscriber.subscribe({ channel, handler });
    const stopListening = appState.onChange(state =>
      state === 'active' ? subscriber.reconnect() : subscriber.disconnect(),
    );

    return () => {
      subscriber.unsubscribe({ channel });
      subscriber.disconnect();
      stopListening();
      clearInterval(moveTimer);
      for (const timer of expiryTimers) clearTimeout(timer);
    };
  }, [accept]);

  return stamp;
}
