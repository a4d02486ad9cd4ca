/*
 * Ties one playback session and its driver to the life of a component. Both are made in the first
 * render, started in an effect and released on unmount. The owner's callbacks are looked up
 * through a ref when they are called, so a new callback does not restart playback.
 */
import { useEffect, useImperativeHandle, useLayoutEffect, useRef, useState } from 'react';
import type { Driver } from './driver';
import { monitorQuality } from './qualityAnalytics';
import { Session, type SessionListener } from './Session';
import type { EngineSource, VideoEngineProps } from './types';

/** The React key of the component that calls `useSession`. */
export const getSourceKey = ({ id, uri }: EngineSource) => `${id} ${uri}`;

/** Plays the source of the first render until the component unmounts, and returns the driver. */
export function useSession<D extends Driver>(
  props: VideoEngineProps,
  createDriver: (session: Session) => D,
) {
  const latestProps = useRef(props);
  // Layout effects run before passive ones, so the ref holds the committed props by the time that
  // `start` runs below.
  useLayoutEffect(() => {
    latestProps.current = props;
  });
  const [session] = useState(() => new Session(props.source));
  const [driver] = useState(() => createDriver(session));
  useImperativeHandle(props.ref, () => session.handle, [session]);

  useEffect(() => {
    const { muxData } = session.source;
    const quality = muxData && monitorQuality(session, muxData);
    const owner: SessionListener = {
      onStateChange: state => latestProps.current.onStateChange?.(state),
      onProgress: progress => latestProps.current.onProgress?.(progress),
      onAdProgress: progress => latestProps.current.onAdProgress?.(progress),
      onEvent: event => latestProps.current.onEvent?.(event),
    };
    // Without `muxData`, the owner is the only listener.
    session.start(driver, quality ? [quality.listener, owner] : [owner]);
    return () => {
      session.release();
      quality?.stop();
    };
  }, [session, driver]);

  return driver;
}
