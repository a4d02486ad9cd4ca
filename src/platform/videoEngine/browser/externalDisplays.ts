/*
 * Keeps the session's picture-in-picture and AirPlay state in step with the video element. Events
 * of the element and changed permissions lead to the same report, which reads the current values
 * again. When the signal aborts, picture-in-picture is left and both active states are reset.
 */
import type { Session } from '../Session';

/** Safari's additions for AirPlay. */
interface AirPlayVideo extends HTMLVideoElement {
  webkitShowPlaybackTargetPicker?: () => void;
  webkitCurrentPlaybackTargetIsWireless?: boolean;
}

/** Picture-in-picture and AirPlay, where the browser has them. */
export function watchExternalDisplays(session: Session, video: AirPlayVideo, signal: AbortSignal) {
  // The picker is offered when the app allows AirPlay and Safari has also announced an available
  // target.
  let allowsAirPlay = false;
  let hasAirPlayTarget = false;

  // The video's width is 0 until its metadata is known, so the `resize` event is what makes
  // picture-in-picture available.
  const report = () =>
    session.update({
      canUsePictureInPicture:
        document.pictureInPictureEnabled && !video.disablePictureInPicture && video.videoWidth > 0,
      isPictureInPicture: document.pictureInPictureElement === video,
      canPickAirPlay: allowsAirPlay && hasAirPlayTarget,
      isAirPlaying: video.webkitCurrentPlaybackTargetIsWireless === true,
    });

  for (const type of [
    'resize',
    'enterpictureinpicture',
    'leavepictureinpicture',
    'webkitcurrentplaybacktargetiswirelesschanged',
  ]) {
    video.addEventListener(type, report, { signal });
  }
  video.addEventListener(
    'webkitplaybacktargetavailabilitychanged',
    event => {
      hasAirPlayTarget = 'availability' in event && event.availability === 'available';
      report();
    },
    { signal },
  );

  function setPictureInPicture(isActive: boolean) {
    if (!document.pictureInPictureEnabled) return;
    // This also leaves another video's picture-in-picture alone when this one is told to exit.
    if (isActive === (document.pictureInPictureElement === video)) return;
    const change = isActive ? video.requestPictureInPicture() : document.exitPictureInPicture();
    // The browser refuses without a user gesture, and the state then stays as it is.
    change.catch(() => {});
  }

  // The same signal removes the listeners above, so the state has to be reset here.
  signal.addEventListener('abort', () => {
    setPictureInPicture(false);
    session.update({ isPictureInPicture: false, isAirPlaying: false });
  });

  return {
    setPictureInPicture,
    showAirPlayPicker: () => video.webkitShowPlaybackTargetPicker?.(),
    allow(pictureInPicture: boolean, airPlay: boolean) {
      allowsAirPlay = airPlay;
      video.disablePictureInPicture = !pictureInPicture;
      video.setAttribute('x-webkit-airplay', airPlay ? 'allow' : 'deny');
      report();
    },
  };
}
