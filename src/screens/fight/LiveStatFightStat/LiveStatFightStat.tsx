/*
 * Shows the statistics of one fight: a header with both corners around the round and clock, then
 * one row per statistic. useLiveFight supplies the fight and its loading state, and the screen
 * passes it down once there is one. getRoundInfo turns the fight into the three values at the
 * centre, reading either the running round or the result, as the screen's isLive prop says.
 */
import { useEffect } from 'react';
import { ScrollView, View } from 'react-native';
import { FighterMediaTypes } from '@/api/fight/enumerations';
import { mapFightStatus, mapWinMethods } from '@/api/fight/fightLabels';
import { type FightStat, LiveStatAthleteStats } from '@/api/liveStat';
import { useRealm } from '@/components/contexts/RealmContext';
import { BelowTopBar } from '@/components/shell/BelowTopBar';
import { ContentLoader } from '@/components/shell/ContentLoader';
import { withScreenWrapper } from '@/components/shell/ScreenWrapper';
import { LiveStatRow } from '@/components/stats/LiveStatRow';
import { AnimatedText } from '@/components/ui/AnimatedText';
import { VLKText } from '@/components/ui/VLKText';
import type { Screens } from '@/config/screens';
import type { ScreenComponentProps } from '@/navigation';
import { keepAwake } from '@/platform/keepAwake';
import { getLabel } from '@/services/translations';
import { getRemainingTime } from '@/services/utilities';
import { LiveNow } from '../Badges';
import { NO_LIVE_STATS } from '../noLiveStats';
import { Corner } from './Corner';
import { buildStyles } from './styles';
import { useLiveFight } from './useLiveFight';

/** The statistics of one fight, which follow it while it is live. */
export const LiveStatFightStat = withScreenWrapper(
  (props: ScreenComponentProps<typeof Screens.LIVE_STAT_FIGHT_STAT>) => {
    // The same fetch is offered as the action when no fight could be shown.
    const { fight, isLoading, fetch } = useLiveFight(props);
    return (
      <BelowTopBar>
        <ContentLoader
          data={fight}
          isLoading={isLoading}
          noResults={{ ...NO_LIVE_STATS, action: fetch }}
        >
          {fight && <FightStatistics fight={fight} isLive={props.isLive} />}
        </ContentLoader>
      </BelowTopBar>
    );
  },
);

/**
 * Kept apart from the screen so that it mounts only when a fight is there. Its effect therefore
 * does not run while the screen is still loading.
 */
function FightStatistics({ fight, isLive }: { fight: FightStat; isLive: boolean }) {
  const styles = buildStyles(useRealm().theme);
  const { red, blue } = fight;
  const { round, clock, label } = getRoundInfo(fight, isLive);
  // The empty dependency list takes the hold once per mount, not on every update of the fight.
  // What hold returns is passed to React as the effect's cleanup.
  useEffect(() => keepAwake.hold(), []);

  // The rows follow the order of LiveStatAthleteStats, with each value serving as key, label and
  // index into the statistics. A missing athlete or statistic counts as 0, so both sides have the
  // same rows.
  return (
    <ScrollView
      tabIndex={0}
      showsVerticalScrollIndicator={false}
      contentContainerStyle={styles.content}
    >
      <View style={styles.header}>
        <Corner athlete={red} mediaType={FighterMediaTypes.RED_CORNER} />
        <View accessible style={styles.centre}>
          {fight.live && <LiveNow style={styles.liveNow} />}
          <VLKText style={styles.caption}>{getLabel('round')}</VLKText>
          <AnimatedText style={styles.round}>{round}</AnimatedText>
          {!!clock && <AnimatedText style={styles.clock}>{clock}</AnimatedText>}
          {label && (
            <AnimatedText style={styles.status}>{getLabel(label).toUpperCase()}</AnimatedText>
          )}
        </View>
        <Corner athlete={blue} mediaType={FighterMediaTypes.BLUE_CORNER} />
      </View>
      {Object.values(LiveStatAthleteStats).map(key => (
        <LiveStatRow
          key={key}
          label={key}
          leftValue={red?.stats?.[key] ?? 0}
          rightValue={blue?.stats?.[key] ?? 0}
        />
      ))}
    </ScrollView>
  );
}

/**
 * The round length given to getRemainingTime, the same for every round and fight.
 */
const ROUND_MINUTES = 5;

/** The round, the time left in it, and the label of the fight's status or win method. */
export function getRoundInfo(fight: Omit<FightStat, 'fightId'>, isLive: boolean) {
  // Needs no fight id, which is why the parameter type leaves it out.
  const { currentRound, currentRoundTime, status, result } = fight;
  // Both branches give the same three names, so the code below need not know the source. A missing
  // status or method is mapped as an empty string.
  const { round, time, label } = isLive
    ? { round: currentRound, time: currentRoundTime, label: mapFightStatus(status ?? '') }
    : {
        round: result?.endRound,
        time: result?.endTime,
        label: mapWinMethods(result?.method ?? ''),
      };

  // A round that is missing, 0 or negative becomes a dash with no clock, but the label is kept. A
  // currentRound of 0 thus gives '-' and the mapped status.
  if (!round || round < 0) return { round: '-', label };
  // Without a time the clock is undefined and its text is not drawn, while the round still shows.
  return { round, clock: time ? getRemainingTime(time, ROUND_MINUTES) : undefined, label };
}
