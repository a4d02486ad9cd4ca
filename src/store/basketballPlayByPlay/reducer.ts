import type { BasketballLivePlay, BasketballPlayByPlayAction } from '@/api/basketball';
import type { ContentId, PagingInfo } from '@/api/contentModel';
import { getClockSeconds } from '@/services/dates';
import {
  failPage,
  idleList,
  type ListStatus,
  requestFirstPage,
  requestNextPage,
} from '@/store/paging';
import { getOwn } from '@/utils/merge';
import {
  type BasketballPlayByPlayReduxAction,
  BasketballPlayByPlayActionTypes as Types,
} from './actions';

export interface BasketballPlayByPlayState extends ListStatus {
  /** By game id. */
  data: Record<string, BasketballPlayByPlayAction[]>;
  paging: PagingInfo;
  /** The game and the period whose plays were fetched last; `paging` is theirs. */
  fetched?: { id: ContentId; period?: number };
  /** The latest first page has failed because the backend does not have the game, or not yet. */
  isNotFound?: boolean;
}

const initialState: BasketballPlayByPlayState = {
  ...idleList,
  isFetching: true,
  data: {},
  paging: { moreDataAvailable: false, lastSeen: 0 },
};

const toEntry = (play: BasketballLivePlay): BasketballPlayByPlayAction => ({
  actionNumber: play.actionNumber,
  actionType: play.actionType,
  clock: play.gameClock,
  period: play.period,
  personId: play.playerId,
  scoreAway: String(play.awayTeamScore ?? ''),
  scoreHome: String(play.homeTeamScore ?? ''),
  description: play.description,
  playerName: play.playerName,
  playerProfilePicture: '',
  subType: play.actionSubType,
  teamId: play.teamId,
});

type Play = BasketballPlayByPlayAction;

/**
 * The game clock runs down. Plays of the same moment have the order of their numbers, and so has a play
 * without a clock.
 */
const byTime = (one: Play, other: Play) =>
  one.period - other.period ||
  (one.clock !== '' &&
    other.clock !== '' &&
    getClockSeconds(other.clock) - getClockSeconds(one.clock)) ||
  one.actionNumber - other.actionNumber;

/**
 * Puts a live play in front, or in its place if it comes late. A number that is listed already is a
 * correction, or comes from the messages that the channel repeats after an absence.
 */
function addPlay(plays: Play[], play: Play, hasNextPage: boolean) {
  const listed = plays.find(({ actionNumber }) => actionNumber === play.actionNumber);
  if (listed) {
    const picture = listed.personId === play.personId ? listed.playerProfilePicture : '';
    const corrected = { ...play, playerProfilePicture: picture };
    return plays.map(other => (other === listed ? corrected : other));
  }
  const index = plays.findIndex(other => byTime(other, play) < 0);
  // A play from before all of these comes with a later page.
  if (index < 0) return hasNextPage && plays.length > 0 ? plays : [...plays, play];
  return [...plays.slice(0, index), play, ...plays.slice(index)];
}

/** Whether the stored plays of a game are those of the period. */
export const hasFetched = (
  { fetched }: BasketballPlayByPlayState,
  id: ContentId,
  period: number | undefined,
) => fetched?.id === id && fetched.period === period;

/** After a refresh, the plays of the further pages stay, unless there is a gap before them. */
function getEarlierPlays(
  { data }: BasketballPlayByPlayState,
  id: ContentId,
  firstPage: BasketballPlayByPlayAction[],
) {
  const plays = getOwn(data, id) ?? [];
  const last = plays.findLastIndex(play => play.actionNumber === firstPage.at(-1)?.actionNumber);
  return last < 0 ? [] : plays.slice(last + 1);
}

export function basketballPlayByPlayReducer(
  state = initialState,
  action: BasketballPlayByPlayReduxAction,
): BasketballPlayByPlayState {
  switch (action.type) {
    case Types.FETCH_BY_ID_REQUEST:
      return requestFirstPage(state);
    case Types.FETCH_NEXT_BY_ID_REQUEST:
      return requestNextPage(state);
    case Types.FETCH_BY_ID_SUCCESS: {
      const { id, period, data, paging } = action.payload;
      const earlier = hasFetched(state, id, period) ? getEarlierPlays(state, id, data) : [];
      return {
        ...idleList,
        fetched: { id, period },
        paging: earlier.length > 0 ? state.paging : paging,
        data: { ...state.data, [id]: [...data, ...earlier] },
      };
    }
    case Types.FETCH_NEXT_BY_ID_SUCCESS: {
      const { id, data, paging } = action.payload;
      const plays = [...(getOwn(state.data, id) ?? []), ...data];
      return { ...state, ...idleList, paging, data: { ...state.data, [id]: plays } };
    }
    case Types.FETCH_BY_ID_FAILURE:
      return { ...failPage(state), isNotFound: action.payload.isNotFound };
    case Types.FETCH_NEXT_BY_ID_FAILURE:
      return failPage(state);
    case Types.UPDATE_LIVE_STAT: {
      const { id, data } = action.payload;
      const { fetched, paging } = state;
      // The channel of a game sends the plays of all periods.
      if (fetched?.id === id && fetched.period && fetched.period !== data.period) return state;
      const plays = addPlay(getOwn(state.data, id) ?? [], toEntry(data), paging.moreDataAvailable);
      return { ...state, data: { ...state.data, [id]: plays } };
    }
    default:
      return state;
  }
}
