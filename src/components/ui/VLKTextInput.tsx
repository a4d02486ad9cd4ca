/*
 * Renders a text field that keeps its own text, with an optional clear button and letter counter.
 * Typing and clearing both go through `change`, which stores the text and then tells the caller. A
 * `value` from outside enters through `useInputText` and is not reported back.
 */
import { useEffect, useRef, useState } from 'react';
import {
  type StyleProp,
  StyleSheet,
  TextInput,
  type TextInputProps,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';
import { tint } from '@/assets/colours';
import { useLayout } from '@/components/contexts/LayoutContext';
import { useRealm } from '@/components/contexts/RealmContext';
import { MAX_FONT_SCALE } from '@/config/maxFontScale';
import { TestIDs } from '@/config/testIDs';
import type { RealmTheme } from '@/services/realm';
import { getLabel } from '@/services/translations';
import { afterInteractions } from './animation/interactions';
import { Icons } from './Icon';
import { StyleMetrics } from './StyleMetrics';
import { Touchable } from './Touchable';
import { VLKText } from './VLKText';

interface Props
  extends Pick<
    TextInputProps,
    'accessibilityLabel' | 'onSubmitEditing' | 'returnKeyType' | 'testID'
  > {
  /** The initial value; a later one is applied only while the field is empty. */
  value?: string;
  /**
   * Called for typing and for the clear button, but not when a new `value` fills the field.
   */
  onChangeText?: (text: string) => void;
  /** When set, the counter shows the remaining characters. */
  maxLength?: number;
  /**
   * The button appears only while there is text to clear.
   */
  showClearButton?: boolean;
  /**
   * Without `maxLength`, the counter shows the number of characters entered.
   */
  showLetterCount?: boolean;
  /** Focuses the field once the screen or sheet has finished opening. */
  autoFocus?: boolean;
  /**
   * Its color is also used for the clear icon and, through `tint`, for the counter.
   */
  style?: StyleProp<TextStyle>;
  /**
   * Applies to the row with the field and the button; the counter lies outside it.
   */
  containerStyle?: StyleProp<ViewStyle>;
}

export function VLKTextInput({
  value = '',
  onChangeText,
  maxLength,
  showClearButton = false,
  showLetterCount = false,
  autoFocus = false,
  style,
  containerStyle,
  ...input
}: Props) {
  const styles = buildStyles(useRealm().theme);
  const [text, setText] = useInputText(value);
  const { isRTL } = useLayout();
  const field = useRef<TextInput>(null);
  // Flattened in the same order as on the field, so a color in `style` replaces the default white.
  const color = String(StyleSheet.flatten([styles.field, style]).color);

  useEffect(() => {
    // The result of `afterInteractions` serves as the effect's cleanup. The field may not be
    // mounted when the callback runs, hence the `?.`.
    if (autoFocus) return afterInteractions(() => field.current?.focus());
  }, [autoFocus]);

  const change = (changed: string) => {
    setText(changed);
    onChangeText?.(changed);
  };

  return (
    <View style={styles.container}>
      <View style={[styles.row, containerStyle]}>
        <TextInput
          {...input}
          ref={field}
          value={text}
          onChangeText={change}
          maxLength={maxLength}
          maxFontSizeMultiplier={MAX_FONT_SCALE}
          style={[styles.field, isRTL && styles.rightToLeft, style]}
        />
        {showClearButton && !!text && (
          <Touchable
            onPress={() => change('')}
            hitSlop={13}
            testID={TestIDs.ERASE_TEXT_BUTTON}
            accessibilityRole="button"
            accessibilityLabel={getLabel('delete')}
            style={styles.clear}
          >
            <Icons.Clear fill={color} width={18} height={18} />
          </Touchable>
        )}
      </View>
      {showLetterCount && (
        <VLKText style={[styles.counter, { color: tint(color) }]}>
          {maxLength === undefined ? text.length : maxLength - text.length}
        </VLKText>
      )}
    </View>
  );
}

/** A new `value` never overwrites what the user has typed. */
function useInputText(value: string) {
  const [text, setText] = useState(value);
  // Remembers the last `value` received, so that a change can be told apart from a render with the
  // same one.
  const [previousValue, setPreviousValue] = useState(value);
  // Setting state while rendering makes React render again at once, without first showing the old
  // text. The comparison ends the loop, because the second pass finds both values equal.
  if (value !== previousValue) {
    // Recorded even if the text stays. A value that was skipped because the user had typed
    // something therefore does not turn up when the field is cleared later.
    setPreviousValue(value);
    if (!text) setText(value);
  }
  return [text, setText] as const;
}

/**
 * Copying these once is enough although `StyleMetrics` is updated in place: they are constants or
 * depend only on the start window.
 */
const { FONT_SIZE, GUTTER_X_SMALL, PADDING, WHITE_COLOR } = StyleMetrics;

/**
 * At a font size of 16 the padding is 20, so the field keeps 30 points free at its end. The clear
 * icon needs 24 of them: 18 for its width and 6 for its offset.
 */
const buildStyles = ({ fonts }: RealmTheme) =>
  StyleSheet.create({
    container: { flexGrow: 1, flexShrink: 1, flexDirection: 'row', alignItems: 'center' },
    row: { flex: 1, justifyContent: 'center' },
    field: {
      width: '100%',
      // Keeps the text clear of the button.
      paddingEnd: 1.5 * PADDING,
      color: WHITE_COLOR,
      fontFamily: fonts.secondaryName,
      fontSize: FONT_SIZE,
    },
    rightToLeft: { textAlign: 'right' },
    clear: { position: 'absolute', end: GUTTER_X_SMALL },
    counter: {
      margin: GUTTER_X_SMALL,
      // The minimum keeps the field from resizing when the counter loses a digit.
      minWidth: 1.5 * FONT_SIZE,
      fontFamily: fonts.secondaryName,
      textAlign: 'center',
    },
  });
