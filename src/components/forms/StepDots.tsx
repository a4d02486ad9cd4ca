/*
 * Draws a row of numbered dots joined by lines, where steps before the active one show a tick
 * instead of their number. The component keeps no state: the parent owns `activeIndex` and moves
 * it in response to `onPress`. Every index is counted from 0 internally, and 1 is added just for
 * the visible number and the accessibility label. Because the component is memoised, a parent that
 * passes a new `onPress` or `isEnabled` function on each render makes it render again.
 */
import { Fragment, memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { useRealm } from '@/components/contexts/RealmContext';
import { Icons } from '@/components/ui/Icon';
import { StyleMetrics } from '@/components/ui/StyleMetrics';
import { Touchable } from '@/components/ui/Touchable';
import { VLKText } from '@/components/ui/VLKText';
import { TestIDs } from '@/config/testIDs';
import type { RealmTheme } from '@/services/realm';

interface Props {
  count: number;
  /** Counted from 0, like the indexes that the callbacks receive. */
  activeIndex: number;
  onPress: (index: number) => void;
  /** By default, every dot but the active one can be pressed. */
  isEnabled?: (index: number) => boolean;
  /** The number in the first dot's test id. */
  firstTestIndex?: number;
}

/** The numbered progress dots of a form with several steps. */
export const StepDots = memo(function StepDots({
  count,
  activeIndex,
  onPress,
  isEnabled = index => index !== activeIndex,
  firstTestIndex = 0,
}: Props) {
  // The hook inside must run before the early return, since React needs the same hooks on every
  // render.
  const styles = buildStyles(useRealm().theme);
  // A form with a single step has no progress to show.
  if (count <= 1) return null;

  // With a count of 4 and an active index of 2, dots 0 and 1 show ticks, dot 2 is highlighted and
  // dot 3 is plain. Dot 0 is labelled "1 / 4", and with a `firstTestIndex` of 1 its test id ends
  // in "_1".
  const renderDot = (index: number) => {
    const isActive = index === activeIndex;
    const isPassed = index < activeIndex;
    return (
      <Fragment key={index}>
        {index > 0 && <View style={styles.line} />}
        <Touchable
          onPress={() => onPress(index)}
          disabled={!isEnabled(index)}
          hitSlop={12}
          accessibilityRole="button"
          accessibilityLabel={`${index + 1} / ${count}`}
          style={[styles.dot, isActive && styles.active, isPassed && styles.passed]}
          testID={`${TestIDs.FORM_SECTION_ITEM}_${index + firstTestIndex}`}
        >
          {isPassed ? (
            <Icons.Tick width={10} height={10} />
          ) : (
            <VLKText style={[styles.number, isActive && styles.activeNumber]}>{index + 1}</VLKText>
          )}
        </Touchable>
      </Fragment>
    );
  };

  return <View style={styles.row}>{Array.from({ length: count }, (_, i) => renderDot(i))}</View>;
});

/**
 * These constants and `buildStyles` may stand below the component because they are read when it
 * renders, after the whole module has been evaluated.
 */
const { PADDING, WHITE_COLOR } = StyleMetrics;
const HALF_WHITE = 'rgba(255, 255, 255, 0.5)';

const buildStyles = ({ colors, fonts }: RealmTheme) =>
  StyleSheet.create({
    row: {
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'center',
      marginVertical: StyleMetrics.GUTTER_SMALL,
    },
    line: { width: 24, height: 1, backgroundColor: HALF_WHITE },
    dot: {
      width: PADDING,
      height: PADDING,
      alignItems: 'center',
      justifyContent: 'center',
      borderWidth: 1,
      borderRadius: PADDING / 2,
      borderColor: HALF_WHITE,
    },
    active: { backgroundColor: WHITE_COLOR },
    passed: { backgroundColor: colors.primary },
    number: {
      color: HALF_WHITE,
      fontFamily: fonts.secondaryBoldName,
      fontSize: StyleMetrics.FONT_SIZE_SMALLER,
    },
    activeNumber: { color: colors.primary },
  });
