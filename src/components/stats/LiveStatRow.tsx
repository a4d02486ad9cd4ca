/*
 * Draws one statistic for two sides: a value, a translated label and the other value on one line,
 * with a thin gradient bar beneath. The two raw values take separate paths. formatStatValue turns
 * them into the printed text, while toNumber and getLeader reduce them to 'left', 'right' or
 * 'none', which picks both the colour and the position of the bar. Hiding spoilers masks the
 * numbers and also drops the bar, since its lean alone would give away the leader.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { white, withOpacity } from '@/assets/colours';
import { useRealm } from '@/components/contexts/RealmContext';
import { AnimatedText } from '@/components/ui/AnimatedText';
import { Gradient } from '@/components/ui/Gradient';
import { perTheme } from '@/components/ui/perTheme';
import { StyleMetrics } from '@/components/ui/StyleMetrics';
import { VLKText } from '@/components/ui/VLKText';
import { getLabel, type LabelKey } from '@/services/translations';
import { isTablet } from '@/services/utilities';

/** A count, or a duration such as "2:05". */
type StatValue = number | string;

interface Props {
  label: LabelKey;
  /** The home team or the red corner. */
  leftValue?: StatValue;
  rightValue?: StatValue;
  homeTeamColour?: string;
  awayTeamColour?: string;
  isPercentage?: boolean;
  hideSpoilers?: boolean;
}

/**
 * A missing value, an empty string and 0 print as "0", or as "0 %" for a percentage. The spoiler
 * check comes first, so the mask never carries a percent sign.
 */
export function formatStatValue(
  value: StatValue | undefined,
  { isPercentage, hideSpoilers }: Pick<Props, 'isPercentage' | 'hideSpoilers'>,
) {
  if (hideSpoilers) return ' - ';
  return isPercentage ? `${value || 0} %` : `${value || 0}`;
}

/**
 * Folds the parts in base 60, so that durations compare as numbers: "2:05" gives 2, then 2 * 60 +
 * 5 = 125. A plain count has a single part and comes out unchanged. A missing value is read as the
 * text "undefined" and gives NaN.
 */
const toNumber = (value: StatValue | undefined) =>
  String(value)
    .split(':')
    .reduce((total, part) => total * 60 + Number(part), 0);

/**
 * Equal values give 'none'. So does a NaN on either side, because both comparisons are then false.
 */
function getLeader(left: number, right: number) {
  if (left > right) return 'left';
  return right > left ? 'right' : 'none';
}

/** One statistic of two sides, above a bar that leans towards the leading side. */
export const LiveStatRow = memo(function LiveStatRow(props: Props) {
  // props also stays whole, because formatStatValue reads its two flags from it.
  const { label, leftValue, rightValue, homeTeamColour, awayTeamColour, hideSpoilers } = props;
  const { theme } = useRealm();
  const styles = buildStyles(theme);

  const leader = getLeader(toNumber(leftValue), toNumber(rightValue));
  // The team colours count only as a pair. If either is missing, the theme's primary colour is
  // used whoever leads.
  const colour =
    homeTeamColour && awayTeamColour
      ? { left: homeTeamColour, right: awayTeamColour, none: StyleMetrics.MEDIUM_GREY_COLOR }[
          leader
        ]
      : theme.colors.primary;
  const faded = withOpacity(colour, 0);

  return (
    <View style={styles.row} accessible>
      <View style={styles.line}>
        <View style={styles.left}>
          <AnimatedText style={styles.value}>{formatStatValue(leftValue, props)}</AnimatedText>
        </View>
        <VLKText style={styles.label}>{getLabel(label)}</VLKText>
        <View style={styles.right}>
          <AnimatedText style={styles.value}>{formatStatValue(rightValue, props)}</AnimatedText>
        </View>
      </View>
      {!hideSpoilers && (
        <View style={styles.track}>
          <View style={[styles.bar, barPositions[leader]]}>
            <Gradient horizontal colors={[faded, colour, colour, colour, faded]} />
          </View>
        </View>
      )}
    </View>
  );
});

const { GUTTER, GUTTER_X_SMALL, WHITE_COLOR } = StyleMetrics;

/**
 * The keys must match the results of getLeader. With a bar 60% wide, the offsets make it span -12%
 * to 48%, 20% to 80% or 52% to 112% of the track, whose hidden overflow cuts off what sticks out.
 */
const barPositions = StyleSheet.create({
  left: { start: '-12%' },
  none: { start: '20%' },
  right: { start: '52%' },
});

/**
 * left and right have equal flex, which keeps the label centred however wide the values are.
 * Tabular digits stop a changing number from shifting.
 */
const buildStyles = perTheme(({ fonts }) =>
  StyleSheet.create({
    row: { paddingVertical: GUTTER_X_SMALL },
    line: { flexDirection: 'row', alignItems: 'center', paddingBottom: GUTTER_X_SMALL },
    left: { flex: 1, alignItems: 'flex-end' },
    right: { flex: 1, alignItems: 'flex-start' },
    value: {
      color: WHITE_COLOR,
      fontFamily: fonts.secondaryBoldName,
      fontSize: StyleMetrics.FONT_SIZE,
      fontVariant: ['tabular-nums'],
    },
    label: {
      width: isTablet ? '50%' : 200,
      color: WHITE_COLOR,
      fontFamily: fonts.secondaryName,
      fontSize: StyleMetrics.FONT_SIZE_SMALL,
      textAlign: 'center',
      opacity: 0.7,
    },
    track: {
      height: 1,
      marginHorizontal: GUTTER,
      overflow: 'hidden',
      backgroundColor: white(0.1),
    },
    bar: { position: 'absolute', width: '60%', height: 1 },
  }),
);
