/*
 * Draws the statistics of one team's players as a table with a fixed player column. The list of
 * columns drives both the header and the cells, giving each its field, label, format and width.
 * The players are read from the store and mapped twice, once for the fixed column and once for the
 * scrolling rows, so both halves must keep the same order and row colours.
 */
import { memo } from 'react';
import { View } from 'react-native';
import type { BasketballBoxScoreData, BasketballBoxScorePlayer } from '@/api/basketball';
import type { ContentId } from '@/api/contentModel';
import { withOpacity } from '@/assets/colours';
import { images } from '@/assets/images';
import { useLayout } from '@/components/contexts/LayoutContext';
import { useRealm } from '@/components/contexts/RealmContext';
import { Gradient } from '@/components/ui/Gradient';
import { ProgressiveImage } from '@/components/ui/Image';
import { Text } from '@/components/ui/Text';
import { VLKText } from '@/components/ui/VLKText';
import { getBasketballMatchTime } from '@/services/dates';
import { getLabel, type LabelKey } from '@/services/translations';
import { BasketballBoxScoreSelectors } from '@/store/basketballBoxScore/slice';
import { useAppSelector } from '@/store/hooks';
import { formatRatio, MISSING } from '../formats';
import { FixedColumnTable } from './FixedColumnTable';
import { buildStyles, getRowColour, PHOTO_SIZE } from './styles';

/** Sharp on the densest screens. */
const REQUESTED_PHOTO_SIZE = PHOTO_SIZE * 3;

type Value = number | string | undefined;

/**
 * Describes one statistic: the player's field it reads, the label used for heading and speech, and
 * how the value becomes text.
 */
interface Column {
  field: keyof BasketballBoxScorePlayer;
  label: LabelKey;
  format: (value: Value) => string;
  width: number;
}

/**
 * Only null and undefined become the missing sign; a 0 is a real figure and is shown as such.
 */
const formatValue = (value: Value) => String(value ?? MISSING);

/**
 * Fills in the plain format and a width of 50, so that only exceptions need spelling out, such as
 * the playing time with its own format and a width of 60.
 */
const column = (
  field: Column['field'],
  label: LabelKey,
  format = formatValue,
  width = 50,
): Column => ({ field, label, format, width });

/** The columns that scroll beneath the player column. */
const boxScoreColumns = [
  column('position', 'basketballStatsPosition'),
  column('timePlayed', 'basketballStatsMinute', time => getBasketballMatchTime(time ?? ''), 60),
  column('points', 'basketballStatsPoints'),
  column('totalRebounds', 'basketballStatsTotalRebounds'),
  column('assists', 'basketballStatsAssists'),
  column('steals', 'basketballStatsSteals'),
  column('blocks', 'basketballStatsBlocks'),
  column('blocksReceived', 'basketballStatsBlocksReceived'),
  column('fieldGoalsMade', 'basketballStatsFieldGoalsMade'),
  column('fieldGoalsAttempted', 'basketballStatsFieldGoalsAttempted'),
  column('fieldGoalsPercentage', 'basketballStatsFieldGoalsPercentage', formatRatio),
  column('threePointersMade', 'basketballStatsThreePointersMade'),
  column('threePointersAttempted', 'basketballStatsThreePointersAttempted'),
  column('threePointersPercentage', 'basketballStatsThreePointersPercentage', formatRatio),
  column('freeThrowsMade', 'basketballStatsFreeThrowsMade'),
  column('freeThrowsAttempted', 'basketballStatsFreeThrowsAttempted'),
  column('freeThrowsPercentage', 'basketballStatsFreeThrowsPercentage', formatRatio),
  column('offensiveRebounds', 'basketballStatsOffensiveRebounds'),
  column('defensiveRebounds', 'basketballStatsDefensiveRebounds'),
  column('turnovers', 'basketballStatsTurnovers'),
  column('personalFouls', 'basketballStatsPersonalFouls'),
  column('plusMinusPoints', 'basketballStatsPlusMinusPoints'),
];

interface Props {
  gameId: ContentId;
  /**
   * Doubles as the key under which the box score holds the team, so it can index the data
   * directly.
   */
  side: keyof BasketballBoxScoreData;
}

export function BoxScoreTable({ gameId, side }: Props) {
  const { theme } = useRealm();
  const players = useAppSelector(
    state => BasketballBoxScoreSelectors.getBasketballBoxScoreById(state, gameId)?.[side].players,
  );
  // Nothing is drawn until the box score of this game is in the store.
  if (!players) return null;

  // Rows alternate from index 0, so 0 and 2 share one colour and 1 and 3 the other. Both halves of
  // a row call this with the same index, or their colours would not meet.
  const getColour = (index: number) => getRowColour(theme.colors.background, index % 2 === 0);

  return (
    <FixedColumnTable
      corner={<PlayerHeader />}
      column={players.map(({ playerId, playerName, playerProfile }, index) => (
        <PlayerCell
          key={playerId}
          name={playerName}
          photo={playerProfile}
          colour={getColour(index)}
        />
      ))}
      header={<HeaderRow />}
      rows={players.map((player, index) => (
        <StatisticsRow key={player.playerId} player={player} colour={getColour(index)} />
      ))}
    />
  );
}

/**
 * Takes no props, so a render of the table leaves it alone; it still follows the theme, which it
 * reads through a hook.
 */
const PlayerHeader = memo(function PlayerHeader() {
  const { theme } = useRealm();
  const styles = buildStyles(theme);
  return (
    <View style={[styles.header, styles.player]}>
      <VLKText style={styles.heading}>{getLabel('basketballStatsPlayer').toUpperCase()}</VLKText>
      <Fade colour={theme.colors.background} />
    </View>
  );
});

/**
 * Takes its widths from the same columns as the cells below, which keeps headings and figures in
 * line.
 */
const HeaderRow = memo(function HeaderRow() {
  const styles = buildStyles(useRealm().theme);
  return (
    <View style={[styles.header, styles.statistics]}>
      {boxScoreColumns.map(({ field, label, width }) => (
        <Text key={field} numberOfLines={1} style={[styles.heading, styles.centred, { width }]}>
          {getLabel(label).toUpperCase()}
        </Text>
      ))}
    </View>
  );
});

interface RowProps {
  player: BasketballBoxScorePlayer;
  colour: string;
}

const StatisticsRow = memo(function StatisticsRow({ player, colour }: RowProps) {
  const styles = buildStyles(useRealm().theme);
  // Formats each value once, for both the visible cell and the spoken text, so the two cannot
  // differ.
  const cells = boxScoreColumns.map(column => ({
    ...column,
    text: column.format(player[column.field]),
  }));
  // A screen reader cannot relate a figure to its column and its player by itself.
  const spoken = [
    player.playerName,
    ...cells.map(({ label, text }) => `${getLabel(label)} ${text}`),
  ];

  // The whole row is one element for a screen reader, read as the player's name followed by pairs
  // of label and figure, such as "Points 12".
  return (
    <View
      accessible
      role="group"
      aria-label={spoken.join(', ')}
      style={[styles.row, styles.statistics, { backgroundColor: colour }]}
    >
      {cells.map(({ field, text, width }) => (
        <Cell key={field} text={text} width={width} />
      ))}
    </View>
  );
});

/**
 * Gets its text ready formatted. Text and width are plain values, so `memo` skips a cell whose
 * figure has not changed.
 */
const Cell = memo(function Cell({ text, width }: { text: string; width: number }) {
  const styles = buildStyles(useRealm().theme);
  return (
    <Text numberOfLines={1} style={[styles.value, { width }]}>
      {text}
    </Text>
  );
});

interface PlayerCellProps {
  name: string;
  photo?: string;
  colour: string;
}

/**
 * The left-out half of a statistics row: name and photo stay in the fixed column. The photo is
 * requested at three times its drawn size, and the row's colour is used for the fade as well.
 */
const PlayerCell = memo(function PlayerCell({ name, photo = '', colour }: PlayerCellProps) {
  const styles = buildStyles(useRealm().theme);
  return (
    <View style={[styles.row, styles.player, { backgroundColor: colour }]}>
      <ProgressiveImage
        source={{ uri: photo }}
        placeholder={images.headshotPlaceholder}
        width={REQUESTED_PHOTO_SIZE}
        height={REQUESTED_PHOTO_SIZE}
        style={styles.photo}
      />
      <VLKText numberOfLines={2} style={styles.name}>
        {name}
      </VLKText>
      <Fade colour={colour} />
    </View>
  );
});

/**
 * Blends from the given colour into nothing, so the caller has to pass the background it lies on
 * or an edge would show.
 */
function Fade({ colour }: { colour: string }) {
  const styles = buildStyles(useRealm().theme);
  // The same colour at opacity 0, so that only the opacity changes along the gradient and not the
  // hue.
  const clear = withOpacity(colour, 0);
  const { isRTL } = useLayout();
  // The gradient runs horizontally, so its two ends are swapped for right-to-left languages.
  return (
    <View style={styles.fade}>
      <Gradient horizontal colors={isRTL ? [clear, colour] : [colour, clear]} />
    </View>
  );
}
