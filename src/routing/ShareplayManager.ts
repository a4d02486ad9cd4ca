/*
 * Turns a SharePlay session event from the platform into an opened video: the event is validated,
 * and its id and type then go through the access gate, as they do for a tap on a card. The
 * module-level unsubscribe function holds the current subscription, and subscribing again ends the
 * previous one first.
 */
import { EContentType } from '@/api/contentModel';
import { contentId } from '@/api/contentModel/schemas';
import { NavigationState } from '@/navigation/NavigationState';
import { sharePlay } from '@/platform/sharePlay';
import { isIos } from '@/services/utilities';
import * as s from '@/utils/schema';
import { navigateToVideoIfHasAccess } from './accessGate';

const sessionSchema = s.object({
  groupSessionStreamId: contentId,
  groupSessionStreamType: s.oneOf([EContentType.VOD, EContentType.LIVE]),
});

let unsubscribe: (() => void) | undefined;

/** Plays the stream of each SharePlay session that the device joins. */
export const ShareplayManager = {
  /** Replaces an earlier subscription, so that a session opens once. */
  onNewShareplayGroupSession() {
    if (!isIos()) return;
    ShareplayManager.removeShareplaySessionsListener();
    unsubscribe = sharePlay.onNewSession(openSession);
  },

  removeShareplaySessionsListener() {
    unsubscribe?.();
    unsubscribe = undefined;
  },
};

function openSession(event: unknown) {
  const session = s.tryParse(sessionSchema, event);
  // An event without a valid id, or with a stream type other than VOD or LIVE, is dropped
  // silently.
  if (!session) return;
  const { groupSessionStreamId: id, groupSessionStreamType: type } = session;
  navigateToVideoIfHasAccess(NavigationState.componentId ?? '', { id, type });
}
