/*
 * Builds the box-score reducer from the shared games reducer, with empty teams standing in for
 * those a first response lacks.
 */
import { createGamesReducer } from '@/store/basketballGames';
import { BasketballBoxScoreActionTypes } from './actions';
import { BasketballBoxScoreTransformers } from './transformers';

const emptyTeam = { players: [] };

export const basketballBoxScoreReducer = createGamesReducer(
  BasketballBoxScoreActionTypes,
  { homeTeam: emptyTeam, awayTeam: emptyTeam },
  BasketballBoxScoreTransformers.normalizeLiveResponse,
);
