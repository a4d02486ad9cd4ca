/*
 * Names the basketball types, nearly all of them inferred from the schemas, so that a field is
 * edited there and the types follow. The imports are type-only and add no runtime dependency. The
 * types fall into request parameters, stored or fetched data, and live messages.
 */
import type { ContentId } from '@/api/contentModel';
import type { ExternalProvider } from '@/api/externalProvider';
import type { Infer } from '@/utils/schema';
import type * as schemas from './schemas';

export interface BasketballGameParams {
  /** The game's id at the feed. */
  id: ContentId;
  provider: ExternalProvider;
}

export interface BasketballPlayByPlayParams extends BasketballGameParams {
  rpp?: number;
  /**
   * The play-by-play request leaves out a falsy value, so null, 0 and an empty string all mean
   * that no cursor is sent. `rpp` and `period` are treated likewise.
   */
  lastSeen?: string | number | null;
  period?: number;
}

export type BasketballGameInformation = Infer<typeof schemas.gameInformation>;
/** Every field is null until the first response. */
export type BasketballTeamInfo = BasketballGameInformation['homeTeam'];

export type BasketballMatchUpData = Infer<typeof schemas.matchUp>;
export type BasketballMatchUpTeam = BasketballMatchUpData['homeTeam'];
export type BasketballPeriodScore = BasketballMatchUpTeam['periods'][number];

export type BasketballBoxScoreData = Infer<typeof schemas.boxScore>;
export type BasketballBoxScorePlayer = BasketballBoxScoreData['homeTeam']['players'][number];

export type BasketballPlayByPlayAction = Infer<typeof schemas.play>;
export type BasketballScheduleGame = Infer<typeof schemas.scoreboardSchema>[number];

export type BasketballLiveGameInformation = Infer<typeof schemas.liveGameInformation>;
export type BasketballLivePlay = Infer<typeof schemas.livePlay>;
export type BasketballLiveMatchUp = Infer<typeof schemas.liveMatchUp>;
/**
 * Either team may be absent from a live match-up, so undefined is removed here. The live box score
 * needs no such step.
 */
export type BasketballLiveTeamStats = NonNullable<BasketballLiveMatchUp['homeTeam']>;
export type BasketballLiveBoxScore = Infer<typeof schemas.liveBoxScore>;
export type BasketballLivePlayerStats = BasketballLiveBoxScore['homeTeam']['players'][number];
export type BasketballLiveStatistics = BasketballLiveTeamStats['statistics'];
export type BasketballLiveMessage = Infer<typeof schemas.basketballPublicationSchema>['message'];
