/*
 * Draws the two halves of a live match as rows of minute ticks with event icons over them, next to
 * the clubs' names and logos. `getHalves` fixes the start and end of each half, and both the ticks
 * and `getPosition` use that range, so icons and ticks share one scale. Names and events come from
 * the annotation session, while the logos come from the stored match statistics. The rows take a
 * left-to-right style, as the icons are placed from the left edge.
 */
import { memo } from 'react';
import { View } from 'react-native';
import type { ContentId } from '@/api/contentModel';
import { useRealm } from '@/components/contexts/RealmContext';
import { useLeftToRightRow } from '@/components/hooks/useLeftToRightRow';
import { VLKText } from '@/components/ui/VLKText';
import { getLabel } from '@/services/translations';
import { range } from '@/services/utilities';
import { FootballLiveStatSelectors } from '@/store/footballLiveStat/selectors';
import { useAppSelector } from '@/store/hooks';
import type { LiveAnnotationSession } from '@/store/liveAnnotation/types';
import { LogoImage } from '../LogoImage';
import { FootballLiveIcon } from './FootballLiveIcon';
import { getHalves, getPosition, type Half } from './halves';
import { buildStyles, LOGO_SIZE } from './styles';

interface Props {
  session: LiveAnnotationSession;
  matchId: ContentId;
  onSeek: (timestamp: string) => void;
}

/** Both halves minute by minute, with the home club's events above and the away club's below. */
export const Timeline = memo(function Timeline({ session, matchId, onSeek }: Props) {
  const styles = buildStyles(useRealm().theme);
  const leftToRight = useLeftToRightRow();
  const [firstHalf, secondHalf] = getHalves(session);
  // Compared with the team id of each event to choose its side; an event with a different id goes
  // below the ticks.
  const homeId = session.homeTeam?.externalId?.id;

  // Only the ticks take up room in a half. The icons are positioned absolutely over them, so their
  // percentages refer to the width of the half.
  const renderHalf = (half: Half) => (
    <View style={styles.half}>
      <Ticks start={half.start} end={half.end} />
      {half.annotations.map(annotation => {
        // A goal at minute 23 of a half from 0 to 47 sits at 49 percent. Without a usable minute
        // the position is NaN, and the check below leaves the icon out, as it would have no valid
        // place.
        const position = getPosition(half, annotation);
        return (
          Number.isFinite(position) && (
            <FootballLiveIcon
              key={annotation.id}
              annotation={annotation}
              position={position}
              isHome={annotation.metadata.team?.externalId.id === homeId}
              onSeek={onSeek}
            />
          )
        );
      })}
    </View>
  );

  return (
    <View style={[styles.timeline, leftToRight]}>
      <View style={styles.clubs}>
        <Club matchId={matchId} side="homeTeam" name={session.homeTeam?.shortName} />
        <Club matchId={matchId} side="awayTeam" name={session.awayTeam?.shortName} />
      </View>
      <View style={[styles.halves, leftToRight]}>
        {renderHalf(firstHalf)}
        <View style={styles.halfTime}>
          <VLKText style={styles.halfTimeText}>{getLabel('htMarker')}</VLKText>
        </View>
        {renderHalf(secondHalf)}
      </View>
    </View>
  );
});

function Club(props: { matchId: ContentId; side: 'homeTeam' | 'awayTeam'; name?: string }) {
  const styles = buildStyles(useRealm().theme);
  const leftToRight = useLeftToRightRow();
  // The match may not be stored yet, in which case there is no logo. Selecting just the logo
  // spares a rerender when other statistics of the match change.
  const logoUrl = useAppSelector(
    state => FootballLiveStatSelectors.getStoredMatch(state, props.matchId)?.[props.side].logoImage,
  );
  // The logo's box keeps its size while it is empty, so the name does not move when the logo
  // arrives.
  return (
    <View style={[styles.club, leftToRight]}>
      <View style={styles.logo}>
        {!!logoUrl && <LogoImage logoUrl={logoUrl} size={LOGO_SIZE} />}
      </View>
      <VLKText style={styles.text}>{props.name}</VLKText>
    </View>
  );
}

/**
 * Takes two numbers instead of the half, because `getHalves` builds new objects each time, which
 * would defeat the memo. New events thus leave the ticks alone unless they lengthen the half.
 */
const Ticks = memo(function Ticks({ start, end }: Pick<Half, 'start' | 'end'>) {
  const styles = buildStyles(useRealm().theme);
  const leftToRight = useLeftToRightRow();
  // The 1 is added to take in the end minute itself. Minutes divisible by 5 get a longer tick, so
  // 45 and 50 stand out and 47 does not.
  return (
    <View style={[styles.ticks, leftToRight]}>
      {range(start, end + 1).map(minute => (
        <View key={minute} style={[styles.tick, minute % 5 === 0 && styles.longTick]} />
      ))}
    </View>
  );
});
