/*
 * Shows a round as two lines of hole cards, each closed by a total, with an optional summary,
 * grand total and legend. One hole is selected at a time: the pressed one, or a default worked out
 * from the scores. That hole feeds the summary and gets the highlighted card. The scale values
 * reach the cards, summary and legend through context, not props.
 */
import { type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Text } from '@/components/ui/Text';
import { useLabels } from '../useLabels';
import { GOLF_COLORS } from './colors';
import { GolfHoleCard, GolfTotalCard } from './GolfHoleCard';
import { GolfLegends } from './GolfLegends';
import {
  DEFAULT_SCORECARD_SCALE_VALUES,
  GolfScorecardScaleContext,
} from './GolfScorecardScaleContext';
import { GolfScorecardSummary } from './GolfScorecardSummary';
import {
  type GolfHole,
  getDefaultHole,
  getHoleScore,
  getLegendColor,
  isHoleComplete,
} from './scores';

interface Props {
  /**
   * Compared by identity, so keep the same array while the data is unchanged. A new array, even
   * with equal holes, drops the user's selection.
   */
  holes?: GolfHole[];
  /**
   * Both scores come from the caller and are not checked against the holes. They must be numbers,
   * as the grand total adds them: 20 + 11 = 31.
   */
  outScore: number;
  inScore: number;
  onHolePress?: (hole: GolfHole) => void;
  /** Rendered at the end of the title line. */
  RoundComponent?: ReactNode;
  renderSummary?: boolean;
  renderTotal?: boolean;
  renderLegends?: boolean;
  /** Scales the legend only. */
  fontSizeMultiplier?: number;
  scorecardScaleValues?: typeof DEFAULT_SCORECARD_SCALE_VALUES;
}

const { blue, white } = GOLF_COLORS;

/**
 * A score that differs from par fills the lower half, while par gets just a border: 3 on par 4 is
 * filled, 4 on par '4' is not. An unplayed hole has no colour, so the card falls back to its grey
 * border. The selection is spread last so that its blue border wins, while a fill stays visible.
 */
function getCardColors(hole: GolfHole, isSelected: boolean) {
  const color = getLegendColor(hole.score, hole.par);
  const isFilled = isHoleComplete(hole) && hole.score !== Number(hole.par);
  return {
    topBorderColor: blue,
    ...(isFilled ? { bottomBackgroundColor: color } : { bottomBorderColor: color }),
    ...(isSelected && { topBackgroundColor: blue, topTextColor: white, bottomBorderColor: blue }),
  };
}

/** One round, hole by hole. */
export function GolfScorecard({
  holes,
  outScore,
  inScore,
  onHolePress,
  RoundComponent,
  renderSummary = true,
  renderTotal = true,
  renderLegends = true,
  fontSizeMultiplier,
  scorecardScaleValues = DEFAULT_SCORECARD_SCALE_VALUES,
}: Props) {
  const { golfScorecard, golfHole, golfScore } = useLabels([
    'golfScorecard',
    'golfHole',
    'golfScore',
  ]);
  // The pressed hole is stored with the array it came from, so a stale choice can be detected.
  const [choice, setChoice] = useState<{ holes?: GolfHole[]; hole?: GolfHole }>({ holes });
  // Setting state during render makes React render again before it draws the children, so an old
  // hole is not shown with new data. The condition stops the loop, since the stored array then
  // matches.
  if (choice.holes !== holes) setChoice({ holes });

  // An empty list has no default hole, so nothing is rendered. The return must stay below the
  // hooks, which have to run in the same order on each render.
  const selected = choice.hole ?? getDefaultHole(holes ?? []);
  if (!holes || !selected) return null;

  // Each line maps its own slice, so `index` restarts at 0 and the first card of both lines has no
  // leading gap.
  const renderCard = (hole: GolfHole, index: number) => (
    <GolfHoleCard
      key={hole.holeNumber}
      {...getCardColors(hole, hole.holeNumber === selected.holeNumber)}
      topText={hole.holeNumber}
      bottomText={getHoleScore(hole.score)}
      isFirstItem={index === 0}
      accessibilityLabel={`${golfHole.value} ${hole.holeNumber}${hole.score ? `, ${golfScore.value} ${hole.score}` : ''}`}
      onPress={() => {
        setChoice({ holes, hole });
        onHolePress?.(hole);
      }}
    />
  );
  // The first line takes the extra hole of an odd count: 18 split as 9 and 9, but 3 as 2 and 1.
  // The split follows array position, not the order of play.
  const turn = Math.ceil(holes.length / 2);

  return (
    <GolfScorecardScaleContext value={scorecardScaleValues}>
      <View style={styles.titleLine}>
        <Text accessibilityRole="header" style={styles.title}>
          {golfScorecard.value}
        </Text>
        {RoundComponent}
      </View>
      <View style={styles.row}>
        <View style={styles.main}>
          {renderSummary && <GolfScorecardSummary {...selected} />}
          <View style={styles.row}>
            {holes.slice(0, turn).map(renderCard)}
            <GolfTotalCard topText="OUT" bottomText={outScore} />
          </View>
          <View style={styles.secondRow}>
            {holes.slice(turn).map(renderCard)}
            <GolfTotalCard topText="IN" bottomText={inScore} />
          </View>
        </View>
        {renderTotal && (
          <View style={styles.total}>
            <GolfTotalCard topText="TOTAL" bottomText={inScore + outScore} />
          </View>
        )}
      </View>
      {renderLegends && <GolfLegends fontSizeMultiplier={fontSizeMultiplier} />}
    </GolfScorecardScaleContext>
  );
}

/**
 * The title line's `zIndex` keeps overflow from `RoundComponent` above the cards, and `flex-end`
 * puts the grand total level with the second line.
 */
const styles = StyleSheet.create({
  titleLine: {
    zIndex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
  },
  title: { color: blue, fontSize: 16, fontWeight: '700' },
  row: { flexDirection: 'row' },
  secondRow: { flexDirection: 'row', marginTop: 10 },
  main: { flex: 1 },
  total: { flexBasis: '10%', flexDirection: 'row', alignItems: 'flex-end' },
});
