/**
 * Holds the period and message type values that the basketball schemas accept.
 */
export const PeriodInfo = { type: { REGULAR: 'REGULAR', OVERTIME: 'OVERTIME' } } as const;

export const BasketballMessageType = {
  GAME_INFORMATION: 'GAME_INFORMATION',
  PLAY_BY_PLAY: 'PLAY_BY_PLAY',
  BOX_SCORE: 'BOX_SCORE',
  MATCH_UP: 'MATCH_UP',
} as const;
