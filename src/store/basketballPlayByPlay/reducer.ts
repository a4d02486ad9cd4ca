import type { BasketballLivePlay, BasketballPlayByPlayAction } from '@/api/basketball';
import type { PagingInfo } from '@/api/contentModel';
import { getClockSeconds } from '@/services/dates';
import { getOwn } from '@/utils/merge';
import {
  type BasketballPlayByPlayReduxAction,
  BasketballPlayByPlayActionTypes as Types,
} from './actions';

export interface BasketballPlayByPlayState {
  /** By game id. */
  data: Record<string, BasketballPlayByPlayAction[]>;
  paging: PagingInfo;
  isFetching: boolean;
  isFetchingNext: boolean;
  error: boolean;
}

const initialState: BasketballPlayByPlayState = {
  data: {},
  paging: { moreDataAvailable: false, lastSeen: 0 },
  isFetching: true,
  isFetchingNext: false,
  error: false,
};

const idle = { isFetching: false, isFetchingNext: false, error: false };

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

/** The game clock runs down. Plays of the same moment have the order of their numbers. */
const byTime = (one: Play, other: Play) =>
  one.period - other.period ||
  getClockSeconds(other.clock) - getClockSeconds(one.clock) ||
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

export function basketballPlayByPlayReducer(
  state = initialState,
  action: BasketballPlayByPlayReduxAction,
): BasketballPlayByPlayState {
  switch (action.type) {
    case Types.FETCH_BY_ID_REQUEST:
      return { ...state, ...idle, isFetching: true };
    case Types.FETCH_NEXT_BY_ID_REQUEST:
      return { ...state, ...idle, isFetchingNext: true };
    case Types.FETCH_BY_ID_SUCCESS: {
      const { id, data, paging } = action.payload;
      return { ...idle, paging, data: { ...state.data, [id]: data } };
    }
    case Types.FETCH_NEXT_BY_ID_SUCCESS: {
      const { id, data, paging } = action.payload;
      const plays = [...(getOwn(state.data, id) ?? []), ...data];
      return { ...idle, paging, data: { ...state.data, [id]: plays } };
    }
    case Types.FETCH_BY_ID_FAILURE:
    case Types.FETCH_NEXT_BY_ID_FAILURE:
      return { ...state, ...idle, error: true };
    case Types.UPDATE_LIVE_STAT: {
      const { id, data } = action.payload;
      const { moreDataAvailable } = state.paging;
      const plays = addPlay(getOwn(state.data, id) ?? [], toEntry(data), moreDataAvailable);
      return { ...state, data: { ...state.data, [id]: plays } };
    }
    default:
      return state;
  }
}
