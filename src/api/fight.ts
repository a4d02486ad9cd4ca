/*
 * Describes fight events and their live statistics. An event's details hold its fights, and each
 * fight holds one athlete per corner. These are compile-time types only, so nothing here checks
 * the data.
 */
import type { ContentId } from './contentModel';

export interface FightEvent {
  eventId: ContentId;
  title: string;
  description?: string;
  live: boolean;
}

export interface LiveStatAthlete {
  fighterId: ContentId;
  firstName: string;
  lastName: string;
  description?: string;
  record?: { wins: number; losses: number; draws: number };
  images?: { mediaType: 'RED_CORNER' | 'BLUE_CORNER' | 'PROFILE_PHOTO'; imgUrl: string }[];
  winner?: boolean;
  stats?: Record<string, string | number>;
}

export interface FightStat {
  fightId: ContentId;
  fightRef: { id: string };
  card: 'MAIN' | 'PRELIMS1' | 'PRELIMS2' | 'PRELIMS3' | 'UNKNOWN';
  title?: string;
  live?: boolean;
  hasFinalStats?: boolean;
  /**
   * A plain string, so a value without a label is possible; `mapFightStatus` returns undefined for
   * it.
   */
  status: string;
  currentRound?: number;
  currentRoundTime?: string;
  result?: { method: string; endTime: string; endRound: number };
  red: LiveStatAthlete;
  blue: LiveStatAthlete;
}

export interface FightEventDetails {
  eventId: ContentId;
  venue?: { name: string; city: string; country: string };
  fights: FightStat[];
}
