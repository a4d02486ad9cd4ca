/*
 * Turns the live messages of one basketball game into store actions. The handler parses the event
 * text, lets the message's statType choose the section to read, and dispatches the update for the
 * matching slice. A failed parse, a type without a case or an absent section gives no action, and
 * nothing is dispatched.
 */
import type { BasketballLiveMessage } from '@/api/basketball';
import { BasketballMessageType } from '@/api/basketball/enumerations';
import { basketballPublicationSchema } from '@/api/basketball/schemas';
import type { ContentId } from '@/api/contentModel';
import type { MessageHandler } from '@/services/realtime';
import { BasketballBoxScoreActions } from '@/store/basketballBoxScore/slice';
import { BasketballGameInformationActions } from '@/store/basketballGameInfo/slice';
import { BasketballMatchUpActions } from '@/store/basketballMatchUp/slice';
import { BasketballPlayByPlayActions } from '@/store/basketballPlayByPlay/actions';
import * as s from '@/utils/schema';

/**
 * The id is that of the subscribed game and is not read from the message. Game information is the
 * one update that is passed on without it.
 */
function toAction(id: ContentId, message: BasketballLiveMessage) {
  const { statType, gameInformation, playByPlay, boxScore, matchUp } = message;
  switch (statType) {
    case BasketballMessageType.GAME_INFORMATION:
      return gameInformation && BasketballGameInformationActions.updateLiveStat(gameInformation);
    case BasketballMessageType.PLAY_BY_PLAY:
      return playByPlay && BasketballPlayByPlayActions.updateLiveStat({ id, data: playByPlay });
    case BasketballMessageType.BOX_SCORE:
      return boxScore && BasketballBoxScoreActions.updateLiveStat({ id, data: boxScore });
    case BasketballMessageType.MATCH_UP:
      return matchUp && BasketballMatchUpActions.updateLiveStat({ id, data: matchUp });
  }
}

export const createBasketballMessageHandler =
  ({ gameId }: { gameId: ContentId }): MessageHandler =>
  (event, dispatch) => {
    const publication = s.tryParseJson(basketballPublicationSchema, event.message);
    const action = publication && toAction(gameId, publication.message);
    if (action) dispatch(action);
  };
