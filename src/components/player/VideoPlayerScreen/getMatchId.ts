import type { VideoPlayerScreenProps } from './types';

/** The football match that the video was opened for, or else the one that it shows. */
export const getMatchId = ({ matchId, eventInfo }: VideoPlayerScreenProps) =>
  matchId ?? eventInfo.stats?.id;
