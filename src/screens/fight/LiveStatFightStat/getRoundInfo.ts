import { mapFightStatus, mapWinMethods } from '@/api/fight/fighterUtils';
import type { FightStat } from '@/api/liveStat';
import { getRemainingTime } from '@/services/utilities';

const ROUND_MINUTES = 5;

/** The round, the time left in it, and the label of the fight's status or win method. */
export function getRoundInfo(fight: Omit<FightStat, 'fightId'>, isLive: boolean) {
  const { currentRound, currentRoundTime, status, result } = fight;
  const { round, time, label } = isLive
    ? { round: currentRound, time: currentRoundTime, label: mapFightStatus(status ?? '') }
    : {
        round: result?.endRound,
        time: result?.endTime,
        label: mapWinMethods(result?.method ?? ''),
      };

  if (!round || round < 0) return { round: '-', label };
  return { round, clock: time ? getRemainingTime(time, ROUND_MINUTES) : undefined, label };
}
