import { useMemo } from 'react';
import { shallowEqual } from 'react-redux';
import type { BasketballTeamInfo } from '@/api/basketball';
import { getBasketballGameInfo } from '@/store/basketballGameInfo/slice';
import { useAppSelector } from '@/store/hooks';

export type GameTeam = Omit<BasketballTeamInfo, 'score'>;
export type GameTeams = Record<'homeTeam' | 'awayTeam', GameTeam>;

const useTeam = (side: keyof GameTeams): GameTeam =>
  useAppSelector(state => {
    const { logo, name, teamId, tricode } = getBasketballGameInfo(state)[side];
    return { logo, name, teamId, tricode };
  }, shallowEqual);

/** The teams of the game header without their scores, so that a basket changes nothing here. */
export function useGameTeams(): GameTeams {
  const homeTeam = useTeam('homeTeam');
  const awayTeam = useTeam('awayTeam');
  return useMemo(() => ({ homeTeam, awayTeam }), [homeTeam, awayTeam]);
}
