/*
 * Builds the match-up reducer with the shared games factory.
 */
import { createGamesReducer } from '@/store/basketballGames';
import { BasketballMatchUpActionTypes } from './actions';
import { BasketballMatchUpTransformers } from './transformers';

/**
 * Both teams share this object, so it must be replaced, never changed in place.
 */
const emptyTeam = { periods: [] };

export const basketballMatchUpReducer = createGamesReducer(
  BasketballMatchUpActionTypes,
  { homeTeam: emptyTeam, awayTeam: emptyTeam },
  BasketballMatchUpTransformers.normalizeLiveResponse,
);
