/*
 * Draws one player as a ringed shirt number with event icons on the upper corners and a name
 * below. The marks are computed once from the player and the spoiler setting, then feed the icons,
 * the substitution lines and the accessible name, so these agree on what is shown. The whole
 * marker is one accessible element, so a screen reader announces the composed label instead of the
 * separate texts.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { useRealm } from '@/components/contexts/RealmContext';
import { perTheme } from '@/components/ui/perTheme';
import { StyleMetrics } from '@/components/ui/StyleMetrics';
import { VLKText } from '@/components/ui/VLKText';
import type { PopulatedPlayer } from '@/store/footballLiveStat/types';
import { describePlayer, getMarks, MarkIcon, SubstitutionLines } from '../EventMarks';
import type { FormationPoint } from './formations';

/**
 * The inherited x and y are percentages of the pitch, while radius is in layout units.
 */
interface Props extends FormationPoint {
  hideSpoilers?: boolean;
  highlight: string;
  player: PopulatedPlayer;
  radius: number;
}

/** A marker whose circle is centred on its point of the pitch. */
export const Player = memo(function Player(props: Props) {
  const { hideSpoilers, highlight, player, radius, x, y } = props;
  const styles = buildStyles(useRealm().theme);
  // Passing hideSpoilers here is what applies the setting to the marker; the code below relies on
  // the returned marks alone.
  const marks = getMarks(player, hideSpoilers);
  // The negative margins below pull this box back by one radius, since left and top place its
  // corner. At x = 50 on a pitch 340 wide with a radius of 20, left is 170 and the box spans 150
  // to 190.
  const size = { width: 2 * radius, height: 2 * radius };

  return (
    <View
      accessible
      role="img"
      aria-label={describePlayer(player, marks)}
      style={[
        styles.marker,
        size,
        { left: `${x}%`, top: `${y}%`, marginLeft: -radius, marginTop: -radius },
      ]}
    >
      <View style={[styles.circle, { borderRadius: radius, borderColor: highlight }]}>
        <VLKText style={styles.number}>{player.shirtNumber}</VLKText>
      </View>
      {marks.goal && <MarkIcon mark={marks.goal} size={10} style={styles.goal} />}
      {marks.card && <MarkIcon mark={marks.card} size={10} style={styles.card} />}
      <View style={styles.caption}>
        <VLKText style={styles.name} numberOfLines={2}>
          {`${player.firstName.charAt(0)}. ${player.lastName}`}
        </VLKText>
        <SubstitutionLines
          substitutions={marks.substitutions}
          arrowSize={8}
          fontSize={StyleMetrics.FONT_SIZE_SMALLEST}
        />
      </View>
    </View>
  );
});

/**
 * Goal, card and caption are positioned absolutely, so they don't push the circle off its point.
 * The caption starts just below the circle and reaches 10 units past it on both sides, leaving
 * more room for the name.
 */
const buildStyles = perTheme(({ fonts }) => {
  const text = { color: StyleMetrics.WHITE_COLOR, textAlign: 'center' } as const;
  return StyleSheet.create({
    marker: { position: 'absolute' },
    circle: {
      flex: 1,
      alignItems: 'center',
      justifyContent: 'center',
      borderWidth: 2,
      backgroundColor: StyleMetrics.MEDIUM_DARK_GREY_COLOR,
    },
    number: {
      ...text,
      fontFamily: fonts.secondaryBoldName,
      fontSize: StyleMetrics.FONT_SIZE_SMALL,
    },
    goal: { position: 'absolute', top: -5, right: -5 },
    card: { position: 'absolute', top: -5, left: -5 },
    caption: { position: 'absolute', top: '110%', left: -10, right: -10, alignItems: 'center' },
    name: {
      ...text,
      fontFamily: fonts.secondaryName,
      fontSize: StyleMetrics.FONT_SIZE_SMALLER,
      lineHeight: 1.1 * StyleMetrics.FONT_SIZE_SMALLER,
    },
  });
});
