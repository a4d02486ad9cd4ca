/*
 * Draws one fight as a pressable row: red athlete's summary, the two portraits side by side, then
 * the blue athlete's summary. What stands under each name comes from getDetails, which is asked
 * once per corner and reads the state of the fight as well as the athlete. A press hands the row's
 * whole props to openFight, which chooses the screen. The component is memoised, so a row is not
 * rendered again by its list while its ids and its fight object stay the same.
 */
import { memo } from 'react';
import { View } from 'react-native';
import { FighterMediaTypes } from '@/api/fight/enumerations';
import { getFighterImage } from '@/api/fight/fighterImage';
import { mapWinMethods } from '@/api/fight/fightLabels';
import type { FightStat, LiveStatAthlete } from '@/api/liveStat';
import { images } from '@/assets/images';
import { useRealm } from '@/components/contexts/RealmContext';
import { PlaceholderImage } from '@/components/ui/Image';
import { StyleMetrics } from '@/components/ui/StyleMetrics';
import { Touchable } from '@/components/ui/Touchable';
import { getLabel } from '@/services/translations';
import { WinnerBadge } from '../Badges';
import { BottomFade } from '../BottomFade';
import { AthleteSummary, describeAthlete } from './AthleteSummary';
import { LiveStatAnimation } from './LiveStatAnimation';
import { type FightProps, openFight } from './openFight';
import { buildStyles } from './styles';

/**
 * The order of the checks matters: a live fight shows no details even if it already carries a
 * result, a fight without a result describes the athlete, and a finished one gives details to the
 * winner only.
 */
function getDetails({ live, result }: FightStat, athlete: LiveStatAthlete) {
  if (live) return [];
  if (!result) return describeAthlete(athlete);
  if (!athlete.winner) return [];
  const method = mapWinMethods(result.method ?? '');
  // Stays falsy without an end round, so the filter below drops it together with the dash. An
  // endTime of "2:31" and an endRound of 3 give "2:31 - ", the upper-cased round label and 3;
  // without the round the line is just "2:31".
  const round = result.endRound && `${getLabel('round').toUpperCase()} ${result.endRound}`;
  return [
    method && getLabel(method).toUpperCase(),
    [result.endTime, round].filter(Boolean).join(' - '),
  ];
}

/** One fight of a card. */
export const LiveEventCard = memo(function LiveEventCard(props: FightProps) {
  const styles = buildStyles(useRealm().theme);
  const { fight } = props;
  const { red, blue } = fight;
  // Both corners are needed from here on. The return stands after the theme hook, so the order of
  // hooks is the same whether or not the athletes are known.
  if (!red || !blue) return null;

  const renderPortrait = (athlete: LiveStatAthlete) => (
    <PlaceholderImage
      source={{ uri: getFighterImage(athlete.images ?? [], FighterMediaTypes.PROFILE_PHOTO) }}
      placeholder={images.headshotPlaceholder}
      requestedImageWidth={150}
      containerStyle={styles.portrait}
    />
  );

  return (
    <Touchable accessibilityRole="button" onPress={() => openFight(props)} style={styles.fight}>
      <AthleteSummary athlete={red} corner="red" details={getDetails(fight, red)} />
      <View style={styles.portraits}>
        {renderPortrait(red)}
        {renderPortrait(blue)}
        <BottomFade height={30} colour={StyleMetrics.BLACK_COLOR} />
        {fight.live && (
          <View style={styles.liveMark}>
            <LiveStatAnimation />
          </View>
        )}
        {red.winner && <WinnerBadge style={styles.redHalf} />}
        {blue.winner && <WinnerBadge style={styles.blueHalf} />}
      </View>
      <AthleteSummary athlete={blue} corner="blue" details={getDetails(fight, blue)} />
    </Touchable>
  );
});
