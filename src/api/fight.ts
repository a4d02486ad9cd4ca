import type { ContentId } from './contentModel';

export interface Fighter {
  fighterID: ContentId;
  firstName: string;
  lastName: string;
  nickname?: string;
  /** The code of the weight class. */
  category: string;
  /** "C" marks the champion. */
  rank?: string | number;
  wins: number;
  losses: number;
  draws: number;
  image?: string;
  externalSource: { id: string };
}

/** Pounds and inches; the "Metric" fields are in kilograms and centimetres. */
interface FighterMeasures<Measure> {
  weight: Measure;
  weightMetric: Measure;
  height: Measure;
  heightMetric: Measure;
  armReach: Measure;
  armReachMetric: Measure;
}

export interface FighterProfile<Measure = number> extends Fighter, FighterMeasures<Measure> {
  age: number;
  /** Year, month and day, or the three joined by hyphens. */
  promotionDebut?: [number, number, number] | string;
  fighterGallery: { mediaType: string; imgUrl: string }[];
  significantStrikes?: {
    accuracy: number;
    totalSigStrikesAttempted: number;
    landedPerMin: number;
    absorbedPerMin: number;
  };
  grappling?: {
    takedownAccuracy: number;
    takedownAvg: number;
    defence: number;
    submissionAvg: number;
  };
  records?: {
    winsStreak: number;
    winsByKo: number;
    winsBySubmission: number;
    titlesDefenses: number;
  };
  /** Most recent fight first. */
  fights: {
    date: string;
    endRound: number;
    outcome: string;
    winMethod: string;
    opponent: Pick<Fighter, 'fighterID' | 'firstName' | 'lastName' | 'image'>;
  }[];
}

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
