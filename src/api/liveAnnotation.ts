export interface AnnotatedTeam {
  shortName: string;
  externalId: { id: string };
}

export interface LiveAnnotation {
  id: string;
  /** The stream position that the player seeks to. */
  utcTimestamp: string;
  metadata: {
    type: 'FOOTBALL_GOAL' | 'FOOTBALL_MISSED_PENALTY' | 'FOOTBALL_CARD' | 'FOOTBALL_PERIOD_EVENT';
    event?: string;
    matchTime?: number | string;
    goalType?: 'GOAL' | 'OWN_GOAL' | 'PENALTY';
    cardType?: 'RED' | 'YELLOW' | 'SECOND_YELLOW' | 'STRAIGHT_RED';
    team?: { externalId: { id: string } };
    player?: { name: string };
  };
}
