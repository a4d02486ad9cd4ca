import { memo } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import type { BasketballGameInformation, BasketballTeamInfo } from '@/api/basketball';
import { useRealm } from '@/components/contexts/RealmContext';
import { ScoreBanner } from '@/components/stats';
import { useLabels } from '@/components/stats/useLabels';
import { getBasketballMatchTime, getClockSeconds } from '@/services/dates';
import { getBasketballGameInfo } from '@/store/basketballGameInfo/slice';
import { useAppSelector } from '@/store/hooks';

interface Props {
  data?: BasketballGameInformation;
  style?: StyleProp<ViewStyle>;
}

const HALF_TIME_PERIOD = 2;
const LAST_QUARTER = 4;

function usePeriodTexts(period = 0, clock: BasketballGameInformation['clock'] = '') {
  const params = { periodNumber: period };
  const labels = useLabels(
    ['basketballPeriod', 'endOfQuarterPeriod', 'halftimePeriod', 'overtimePeriod', 'preGamePeriod'],
    { basketballPeriod: params, endOfQuarterPeriod: params },
  );
  const time = getBasketballMatchTime(clock);

  if (!period) return { time: labels.preGamePeriod.value };
  if (period > LAST_QUARTER) return { period: labels.overtimePeriod.value, time };
  if (getClockSeconds(clock) !== 0) return { period: labels.basketballPeriod.value, time };
  return {
    time: (period === HALF_TIME_PERIOD ? labels.halftimePeriod : labels.endOfQuarterPeriod).value,
  };
}

const toBannerTeam = ({ logo, tricode, score }: BasketballTeamInfo) =>
  logo === null || tricode === null || score === null
    ? undefined
    : { logo, tricode, score: String(score) };

export function BasketballScoreBanner({ data, style }: Props) {
  const { fonts } = useRealm().theme;
  const texts = usePeriodTexts(data?.period, data?.clock);
  const home = data && toBannerTeam(data.homeTeam);
  const away = data && toBannerTeam(data.awayTeam);
  if (!home || !away) return null;

  return (
    <View style={style}>
      <ScoreBanner
        {...texts}
        team1Logo={home.logo}
        team1Name={home.tricode}
        team1Score={home.score}
        team2Logo={away.logo}
        team2Name={away.tricode}
        team2Score={away.score}
        font={fonts.secondaryBoldName}
      />
    </View>
  );
}

/** Reads the game header itself, so that the running clock does not re-render the tab. */
export const LiveScoreBanner = memo(function LiveScoreBanner() {
  return <BasketballScoreBanner data={useAppSelector(getBasketballGameInfo)} />;
});
