/*
 * Renders players as rows with shirt number, name, goal and card marks and substitutions.
 * `getMarks` works out the marks once per row render, and the icons, the substitution lines and
 * the spoken label all use that result, so what is seen and what is read aloud agree. Regular and
 * small rows share the code and differ in sizes and spacing.
 */
import { Fragment, memo } from 'react';
import { Text, View } from 'react-native';
import { useRealm } from '@/components/contexts/RealmContext';
import { StyleMetrics } from '@/components/ui/StyleMetrics';
import { VLKText } from '@/components/ui/VLKText';
import type { PopulatedPlayer } from '@/store/footballLiveStat/types';
import { describePlayer, getMarks, type Mark, MarkIcon, SubstitutionLines } from '../EventMarks';
import { buildStyles } from './styles';

const { FONT_SIZE_SMALL, FONT_SIZE_SMALLER, FONT_SIZE_SMALLEST } = StyleMetrics;
/**
 * Icons have the text's size here; in the small set below it is the arrows that do.
 */
const REGULAR = { text: FONT_SIZE_SMALL, icon: FONT_SIZE_SMALL, arrow: FONT_SIZE_SMALLER };
const SMALL = { text: FONT_SIZE_SMALLEST, icon: FONT_SIZE_SMALLER, arrow: FONT_SIZE_SMALLEST };

interface Options {
  hideSpoilers?: boolean;
  /** The panel's version. */
  isSmall?: boolean;
}

/**
 * `options` goes to the row as separate plain values, so its memo holds as long as the `player`
 * object is the same.
 */
export function PlayerList({ players, ...options }: Options & { players: PopulatedPlayer[] }) {
  const styles = buildStyles(useRealm().theme);
  return (
    <View role="list">
      {players.map((player, index) => (
        <Fragment key={player.id}>
          {index > 0 && <View style={[styles.separator, !options.isSmall && styles.inset]} />}
          <LineUpPlayerRow player={player} {...options} />
        </Fragment>
      ))}
    </View>
  );
}

const LineUpPlayerRow = memo(function LineUpPlayerRow({
  player,
  hideSpoilers,
  isSmall,
}: Options & { player: PopulatedPlayer }) {
  const styles = buildStyles(useRealm().theme);
  // Takes `hideSpoilers` itself, so the rendering below works from the marks alone and has no
  // check of its own.
  const marks = getMarks(player, hideSpoilers);
  const sizes = isSmall ? SMALL : REGULAR;
  const text = [styles.text, isSmall && styles.smallText];

  // The regular row keeps its empty slots, so that the columns of all rows line up.
  const renderSlot = (mark?: Mark) =>
    (mark || !isSmall) && (
      <View style={styles.slot}>{mark && <MarkIcon mark={mark} size={sizes.icon} />}</View>
    );

  // One accessible element, read by its label rather than by its separate texts. In a small row a
  // missing goal or card takes no slot, so the remaining marks close up.
  return (
    <View
      accessible
      role="listitem"
      aria-label={describePlayer(player, marks)}
      style={[styles.row, isSmall ? styles.smallRow : styles.inset]}
    >
      <VLKText style={[text, styles.number]}>{player.shirtNumber}</VLKText>
      <VLKText style={[text, isSmall ? styles.smallName : styles.name]} numberOfLines={1}>
        <Text style={styles.dimmed}>{player.firstName}</Text>
        {`\u00A0\u00A0${player.lastName}`}
      </VLKText>
      <View style={styles.marks}>
        {renderSlot(marks.goal)}
        {renderSlot(marks.card)}
        <View style={[styles.substitutions, !isSmall && styles.substitutionColumn]}>
          <SubstitutionLines
            substitutions={marks.substitutions}
            arrowSize={sizes.arrow}
            fontSize={sizes.text}
          />
        </View>
      </View>
    </View>
  );
});
