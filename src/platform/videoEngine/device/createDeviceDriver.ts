import { createRef } from 'react';
import { Platform } from 'react-native';
import type { ReactVideoProps, VideoRef } from 'react-native-video';
import { deviceFacts } from '@/platform/deviceFacts';
import type { Driver } from '../driver';
import type { Session } from '../Session';
import { startPlayback } from './playback';
import { isStoppedInBackground } from './systemPauses';
import { toIndexSelection, toTextSelection } from './tracks';

const isAndroid = Platform.OS === 'android';

/** The props of the native view; a new `key` loads it afresh. */
type NativeView = { key: number; props: ReactVideoProps } | null;

/** Drives the native view through its props, which the component subscribes to. */
export function createDeviceDriver(session: Session) {
  const videoRef = createRef<VideoRef>();
  let view: NativeView = null;
  let onViewChange: (() => void) | undefined;
  let loadCount = 0;
  let playback: ReturnType<typeof startPlayback> | undefined;
  const player = {
    getRef: () => videoRef.current,
    setPaused: (paused: boolean) => setProps({ paused }),
    hasServerSideAds: true,
  };

  function setView(next: NativeView) {
    view = next;
    onViewChange?.();
  }

  function setProps(props: ReactVideoProps) {
    if (view) setView({ key: view.key, props: { ...view.props, ...props } });
  }

  const driver: Driver = {
    load(request) {
      playback = startPlayback(session, request, player);
      const paused = session.state.isPaused;
      const selectedTextTrack = toTextSelection();
      setView({ key: ++loadCount, props: { ...playback.props, paused, selectedTextTrack } });
    },
    unload() {
      playback?.stop();
      playback = undefined;
      setView(null);
      // A view that is removed does not report leaving these.
      session.update({ isPictureInPicture: false, isAirPlaying: false });
    },
    setPaused(paused) {
      setProps({ paused });
      // Android updates no props in the background, which includes picture-in-picture. Without the
      // pause, the library would resume the video on return, and take the audio from another app.
      if (isAndroid && paused) videoRef.current?.pause();
      else if (isAndroid && !isStoppedInBackground(session)) videoRef.current?.resume();
      if (!paused) playback?.checkPlaying();
    },
    seek: position => playback?.seek(position),
    selectAudioTrack: id => setProps({ selectedAudioTrack: toIndexSelection(id) }),
    selectInStreamTextTrack(id) {
      const track = session.state.textTracks.find(it => it.id === id);
      setProps({ selectedTextTrack: toTextSelection(track) });
    },
    setPictureInPicture: isActive =>
      isActive
        ? videoRef.current?.enterPictureInPicture()
        : videoRef.current?.exitPictureInPicture(),
  };

  return {
    ...driver,
    videoRef,
    getView: () => view,
    subscribe(listener: () => void) {
      onViewChange = listener;
      return () => {
        onViewChange = undefined;
      };
    },
    async allowPictureInPicture(isAllowed: boolean) {
      const isSupported =
        !isAndroid || (await deviceFacts.hasSystemFeature('android.software.picture_in_picture'));
      session.update({ canUsePictureInPicture: isAllowed && isSupported });
    },
  };
}
