/*
 * Draws a card of two stacked halves, with text and colours taken from props. The scale context
 * sets the height and font size of both halves, and the type of each text sets its weight and base
 * size. The same halves go into a button when `onPress` is given, and into a plain view otherwise.
 * The total card is this card with fixed colours and no press handler.
 */
import { use } from 'react';
import { StyleSheet, View } from 'react-native';
import { AnimatedText } from '@/components/ui/AnimatedText';
import { Text } from '@/components/ui/Text';
import { Touchable } from '@/components/ui/Touchable';
import { GOLF_COLORS } from './colors';
import { GolfScorecardScaleContext } from './GolfScorecardScaleContext';

type CardText = string | number;

interface Props {
  topText: CardText;
  topTextColor?: string;
  topBackgroundColor?: string;
  topBorderColor?: string;
  bottomText?: CardText;
  bottomTextColor?: string;
  bottomBackgroundColor?: string;
  bottomBorderColor?: string;
  isFirstItem?: boolean;
  /**
   * Used by the pressable form; a plain card is read out by its own texts.
   */
  accessibilityLabel?: string;
  onPress?: (topText: number) => void;
}

export function GolfHoleCard({
  topText,
  bottomText = '',
  isFirstItem,
  accessibilityLabel,
  onPress,
  ...colors
}: Props) {
  const scale = use(GolfScorecardScaleContext);

  // The border falls back to the fill, then to the par grey, so a half with no colours still has a
  // visible outline. The height is a minimum, so larger text can stretch it.
  const getHalfStyle = (backgroundColor?: string, borderColor?: string) => ({
    minHeight: 25 * scale.golfHoleHeightMultiplier,
    backgroundColor,
    borderColor: borderColor ?? backgroundColor ?? GOLF_COLORS.par,
  });
  // Words are bold at base size 12 and numbers are regular at 14: a score of 4 with multiplier 1.5
  // gets 21, while '-' gets 18.
  const getTextStyle = (text: CardText, color: string = GOLF_COLORS.blue) => [
    styles.text,
    typeof text === 'string' && styles.bold,
    { color, fontSize: (typeof text === 'string' ? 12 : 14) * scale.golfHoleFontSizeMultiplier },
  ];

  const style = [
    styles.card,
    !isFirstItem && styles.gap,
    typeof topText === 'string' && styles.wordCard,
  ];
  const halves = (
    <>
      <View style={[styles.top, getHalfStyle(colors.topBackgroundColor, colors.topBorderColor)]}>
        <Text style={getTextStyle(topText, colors.topTextColor)}>{topText}</Text>
      </View>
      <View
        style={[
          styles.bottom,
          getHalfStyle(colors.bottomBackgroundColor, colors.bottomBorderColor),
        ]}
      >
        <AnimatedText style={getTextStyle(bottomText, colors.bottomTextColor)}>
          {bottomText}
        </AnimatedText>
      </View>
    </>
  );

  // `Number` turns a hole number passed as text back into a number. A word would become NaN, but
  // the total card's props leave out `onPress`.
  return onPress ? (
    <Touchable
      onPress={() => onPress(Number(topText))}
      accessibilityRole="button"
      accessibilityLabel={accessibilityLabel}
      style={style}
    >
      {halves}
    </Touchable>
  ) : (
    <View accessible style={style}>
      {halves}
    </View>
  );
}

/** The OUT, IN or TOTAL card. */
export const GolfTotalCard = (props: Pick<Props, 'topText' | 'bottomText' | 'isFirstItem'>) => (
  <GolfHoleCard
    {...props}
    topBorderColor={GOLF_COLORS.blue}
    bottomTextColor={GOLF_COLORS.white}
    bottomBackgroundColor={GOLF_COLORS.blue}
  />
);

const RADIUS = 6;
const half = { alignItems: 'center', justifyContent: 'center', borderWidth: 1 } as const;

const styles = StyleSheet.create({
  card: { flex: 1 },
  // On a small phone an equal share of the line is too narrow for "OUT".
  wordCard: { minWidth: 30 },
  gap: { marginStart: 6 },
  top: { ...half, borderTopLeftRadius: RADIUS, borderTopRightRadius: RADIUS },
  bottom: { ...half, borderBottomLeftRadius: RADIUS, borderBottomRightRadius: RADIUS },
  // A word may use the full width of a narrow card, and a little more, before it breaks.
  text: {
    alignSelf: 'stretch',
    marginHorizontal: -6,
    textAlign: 'center',
    fontVariant: ['tabular-nums'],
  },
  bold: { fontWeight: '700' },
});
