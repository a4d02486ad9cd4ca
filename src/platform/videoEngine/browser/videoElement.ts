import type { Session } from '../Session';

export function appendVideo(container: HTMLElement) {
  const video = document.createElement('video');
  video.playsInline = true;
  video.style.cssText = 'position: absolute; inset: 0; width: 100%; height: 100%';
  container.append(video);
  return video;
}

/** An element that is only detached keeps downloading until it is garbage-collected. */
export function removeVideo(video: HTMLVideoElement) {
  video.remove();
  video.removeAttribute('src');
  video.load();
}

export async function waitForMetadata(video: HTMLVideoElement) {
  if (video.readyState >= video.HAVE_METADATA) return;
  await new Promise(resolve => video.addEventListener('loadedmetadata', resolve, { once: true }));
}

export function setVideoPaused(session: Session, video: HTMLVideoElement, isPaused: boolean) {
  if (isPaused) return video.pause();
  // Other rejections are an interrupted `play()`, or errors that the element reports as well.
  video.play().catch((error: Error) => {
    if (error.name === 'NotAllowedError')
      session.update({ isAutoplayBlocked: true, isPaused: true });
  });
}

/** Media keys and the picture-in-picture window pause the element directly. */
export function reportSystemPauses(session: Session, video: HTMLVideoElement, signal: AbortSignal) {
  const report = () => !video.ended && !video.error && session.reportPaused(video.paused);
  video.addEventListener('play', report, { signal });
  video.addEventListener('pause', report, { signal });
}
