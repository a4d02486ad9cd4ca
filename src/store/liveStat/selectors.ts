/*
 * Reads the live statistics slice for callers that know an event id and perhaps a fight id. The
 * slice holds a single event and a single fight, so ids are compared first, and a loaded entry
 * with another id gives an empty result. The fight lists and card tabs are derived from
 * getEventById, which makes that check for them. The makeGet functions that derive data pair a
 * plain selector with the part of the slice that it reads.
 */
import type { ContentId } from '@/api/contentModel';
import {
  type FightEventDetails,
  type FightStat,
  LiveStatEventCard,
  LiveStatEventCardLabelMap,
} from '@/api/liveStat';
import { createSharingSelector } from '@/store/createSharingSelector';
import type { RootState } from '@/store/slices';
import type { CardTab, LiveStatState } from './types';

/**
 * Judged by the data and not by isFetching: an event whose refresh failed still counts as loaded,
 * and so does one with an empty list of fights.
 */
export const isLiveStatCurrentEventFetched = (
  event: Partial<FightEventDetails> | null,
): event is FightEventDetails => Boolean(event?.fights);

export const isLiveStatCurrentStatFetched = (
  fight: Partial<FightStat> | null,
): fight is FightStat => Boolean(fight?.red);

/** The backend can send an id once as a number and once as a string. */
export const isSameId = (one: ContentId | undefined, other: ContentId | undefined) =>
  String(one) === String(other);

const getState = (state: RootState) => state.liveStat;
const getCurrentEvent = (state: RootState) => getState(state).currentEvent;
const getCurrentStat = (state: RootState) => getState(state).currentStat;

function getAllEvents(state: RootState) {
  const { eventIds, events } = getState(state);
  // An id without an entry in events is skipped, because flatMap drops the empty array.
  return eventIds.flatMap(id => events[id] ?? []);
}

type ShownEvent = Partial<LiveStatState['currentEvent'] & { featuredFight: FightStat }>;

/** Empty while the slice holds another event. */
function getEventById(state: RootState, eventId: ContentId): ShownEvent {
  const event = getCurrentEvent(state);
  // Without fights there is only a loading or failed state to report, so the flags are returned
  // whichever id was asked for.
  if (!isLiveStatCurrentEventFetched(event)) return event ?? {};
  if (!isSameId(event.eventId, eventId)) return {};
  // The first live fight is featured. If none is live it is the last one listed, and with no
  // fights it is undefined.
  return { ...event, featuredFight: event.fights.find(({ live }) => live) ?? event.fights.at(-1) };
}

const getEventFights = (state: RootState, eventId: ContentId) =>
  getEventById(state, eventId).fights ?? [];

const getEventFightById = (state: RootState, eventId: ContentId, fightId: ContentId) =>
  getEventFights(state, eventId).find(fight => isSameId(fight.fightId, fightId));

/** Last fight first, because the backend lists fights in the order that they take place. */
const getEventFightsByType = (
  state: RootState,
  eventId: ContentId,
  card: LiveStatEventCard | undefined,
) =>
  getEventFights(state, eventId)
    .filter(fight => card && fight.card === card)
    .reverse();

/** Each card has a fixed position, which stays empty when the card has no fights. */
function getEventFightTypes(state: RootState, eventId: ContentId) {
  // With three cards and fights only on the second, positions is [undefined, tab, undefined]. The
  // last true is at index 1, so slice(0, 2) drops the empty end but keeps the gap in front. With
  // no fights at all, lastIndexOf gives -1 and the result is an empty array.
  const positions = Object.values(LiveStatEventCard).map((card): CardTab | undefined => {
    const fights = getEventFightsByType(state, eventId, card);
    if (fights.length === 0) return undefined;
    return {
      card,
      label: LiveStatEventCardLabelMap[card],
      isLive: fights.some(({ live }) => live),
    };
  });
  return positions.slice(0, positions.map(Boolean).lastIndexOf(true) + 1);
}

function getLiveStat(
  state: RootState,
  _eventId: ContentId,
  fightId: ContentId,
): Partial<FightStat> {
  const fight = getCurrentStat(state);
  // A fight that is still loading gives an empty object, so its flags have to be read from the
  // slice itself.
  return isLiveStatCurrentStatFetched(fight) && isSameId(fight.fightId, fightId) ? fight : {};
}

export const LiveStatSelectors = {
  getState,
  getAllEvents,
  getEventById,
  getEventFights,
  getEventFightById,
  getEventFightTypes,
  getEventFightsByType,
  getLiveStat,

  makeGetState: () => getState,
  makeGetAllEvents: () => createSharingSelector(state => getState(state).events, getAllEvents),
  makeGetEventById: () => createSharingSelector(getCurrentEvent, getEventById),
  makeGetEventFights: () => createSharingSelector(getCurrentEvent, getEventFights),
  makeGetEventFightTypes: () => createSharingSelector(getCurrentEvent, getEventFightTypes),
  makeGetEventFightsByType: () => createSharingSelector(getCurrentEvent, getEventFightsByType),
  makeGetLiveStat: () => createSharingSelector(getCurrentStat, getLiveStat),
};
