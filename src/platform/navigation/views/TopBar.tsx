/*
 * Draws a screen's top bar: buttons at the start, a title or a custom component in the middle, and
 * buttons at the end. The button groups report their widths after layout, and a second render uses
 * these to centre the title. The title's colour is passed on as the default for the buttons.
 * Presses on the back button close the owning screen.
 */
import { memo, type ReactNode, useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { MAX_FONT_SCALE } from '@/config/maxFontScale';
import { TOP_BAR_HEIGHT } from '../dimensions';
import { closeScreen } from '../goBack';
import { getBarNode } from '../resolveOptions';
import type { ComponentNode } from '../tree';
import type { TopBarOptions } from '../types';
import { BackButton, Button } from './BarButtons';
import { ComponentView } from './ComponentView';

interface Props {
  owner: ComponentNode;
  options: TopBarOptions;
  /**
   * May exceed `TOP_BAR_HEIGHT`; the controls are aligned to the bottom, so the surplus lies above
   * them.
   */
  height: number;
  hasBackButton: boolean;
  isRtl: boolean;
}

export const TopBar = memo(function TopBar({ owner, options, height, ...props }: Props) {
  const { title = {}, leftButtons = [], rightButtons = [], backButton = {}, background } = options;
  // Also the colour of the buttons, unless a button's own options, which are spread after it, name
  // another.
  const color = title.color ?? '#FFFFFF';
  // Any left button replaces the back button, even if `backButton.visible` is true.
  const hasBackButton =
    props.hasBackButton && backButton.visible !== false && leftButtons.length === 0;
  // A filling component takes all the spare width, so the sides keep their natural size and are
  // not balanced.
  const isFilled = title.component?.alignment === 'fill';

  // Both sides take the wider side's width, which centres the title.
  const [widths, setWidths] = useState({ start: 0, end: 0 });
  // With 48 at the start and 96 at the end, both sides begin at 96 and the title is centred. A
  // long title makes the start side shrink first, down to its own 48, which `minWidth` guarantees;
  // the title then moves off centre before it is cut. Until the first layout both widths are 0.
  const flexBasis = Math.max(widths.start, widths.end);
  // The inner view is measured, not the side around it. The side is stretched to `flexBasis`, so
  // its width would feed back into the calculation. The updater form of `setWidths` keeps the
  // other side's value when both report before the next render.
  const renderSide = (side: keyof typeof widths, buttons: ReactNode) => (
    <View
      style={[
        styles.side,
        side === 'end' && styles.end,
        !isFilled && [styles.balanced, { flexBasis, minWidth: widths[side] }],
      ]}
    >
      <View
        style={styles.buttons}
        onLayout={({ nativeEvent: { layout } }) =>
          setWidths(others => ({ ...others, [side]: layout.width }))
        }
      >
        {buttons}
      </View>
    </View>
  );

  // The start and end positions follow the reading direction, so the sides swap in a right-to-left
  // layout.
  return (
    <View style={[styles.bar, { height, backgroundColor: background?.color }]}>
      {renderSide(
        'start',
        <>
          {hasBackButton && (
            <BackButton
              options={{ color, ...backButton }}
              isRtl={props.isRtl}
              onPress={() => closeScreen(owner.id)}
            />
          )}
          {leftButtons.map(button => (
            <Button key={button.id} owner={owner} button={{ color, ...button }} />
          ))}
        </>,
      )}
      <View style={[styles.middle, isFilled && styles.filled]}>
        {title.component ? (
          <ComponentView node={getBarNode(owner, 'title', title.component)} />
        ) : (
          <Titles options={options} color={color} />
        )}
      </View>
      {renderSide(
        'end',
        rightButtons.map(button => (
          <Button key={button.id} owner={owner} button={{ color, ...button }} />
        )),
      )}
    </View>
  );
});

function Titles({ options, color }: { options: TopBarOptions; color: string }) {
  const { title, subtitle, testID } = options;
  // A subtitle without a title is not shown either.
  if (!title?.text) return null;
  // `text` and `component` are taken out because what remains is used as a text style.
  const { text, component: _, ...titleStyle } = title;
  return (
    <View testID={testID}>
      <Text
        maxFontSizeMultiplier={MAX_FONT_SCALE}
        accessibilityRole="header"
        numberOfLines={1}
        style={[styles.title, { color }, titleStyle]}
      >
        {text}
      </Text>
      {!!subtitle?.text && (
        <Text
          maxFontSizeMultiplier={MAX_FONT_SCALE}
          numberOfLines={1}
          style={[styles.subtitle, { color }]}
        >
          {subtitle.text}
        </Text>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  bar: {
    position: 'absolute',
    top: 0,
    start: 0,
    end: 0,
    zIndex: 1,
    flexDirection: 'row',
    alignItems: 'flex-end',
    paddingHorizontal: 4,
    // Touches between the bar's controls reach the content below.
    pointerEvents: 'box-none',
  },
  side: { flexDirection: 'row', flexShrink: 0, pointerEvents: 'box-none' },
  // The sides give up spare width before a long title is truncated.
  balanced: { flexGrow: 1, flexShrink: 1000 },
  end: { justifyContent: 'flex-end' },
  buttons: {
    flexDirection: 'row',
    flexShrink: 0,
    alignItems: 'center',
    height: TOP_BAR_HEIGHT,
  },
  middle: {
    flexShrink: 1,
    height: TOP_BAR_HEIGHT,
    justifyContent: 'center',
    marginHorizontal: 4,
    pointerEvents: 'box-none',
  },
  filled: { flexGrow: 1 },
  title: { fontSize: 16, textAlign: 'center' },
  subtitle: { fontSize: 12, textAlign: 'center', opacity: 0.8 },
});
