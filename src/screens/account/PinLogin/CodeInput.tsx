import { useEffect, useRef, useState } from 'react';
import { Animated, TextInput } from 'react-native';
import { useRealm } from '@/components/contexts/RealmContext';
import { nativeDriver } from '@/components/ui/animation/nativeDriver';
import { isMotionReduced } from '@/components/ui/animation/reducedMotion';
import { MAX_FONT_SCALE } from '@/config/maxFontScale';
import { navigation } from '@/platform/navigation';
import { getLabel } from '@/services/translations';
import { buildStyles } from './styles';

export interface CodeInputProps {
  /** The previous code was refused, so the boxes shake when they appear. */
  hasFailed: boolean;
  /** Called when the last box changes. */
  onSubmit: (pin: string) => void;
}

/** One box for each digit of the code. */
export function CodeInput({ hasFailed, onSubmit }: CodeInputProps) {
  const styles = buildStyles(useRealm().theme);
  const [code, setCode] = useState(EMPTY_CODE);
  const inputs = useRef<(TextInput | null)[]>([]);
  const translateX = useShake(hasFailed);

  // `autoFocus` has no effect in a browser while the screen is still sliding in.
  useEffect(() => {
    const events = navigation.onCommandCompleted(({ commandName }) => {
      if (commandName === 'push') inputs.current[0]?.focus();
    });
    return () => events.remove();
  }, []);

  const clearText = (index: number) =>
    setCode(current => current.map((text, box) => (box === index ? '' : text)));

  function handleChangeText(index: number, text: string) {
    const entered = enterText(code, index, text);
    setCode(entered.code);
    if (entered.next < CODE_LENGTH) return inputs.current[entered.next]?.focus();
    inputs.current[index]?.blur();
    onSubmit(entered.code.join(''));
  }

  function handleKeyPress(index: number, key: string) {
    if (key === 'Backspace' && code[index] === '') inputs.current[index - 1]?.focus();
  }

  return (
    <Animated.View style={[styles.boxes, { transform: [{ translateX }] }]}>
      {code.map((text, index) => (
        <TextInput
          // biome-ignore lint/suspicious/noArrayIndexKey: the boxes never move
          key={index}
          ref={input => {
            inputs.current[index] = input;
          }}
          value={text}
          onChangeText={value => handleChangeText(index, value)}
          onFocus={() => clearText(index)}
          onKeyPress={({ nativeEvent }) => handleKeyPress(index, nativeEvent.key)}
          autoFocus={index === 0}
          autoComplete="off"
          keyboardType="numeric"
          keyboardAppearance="dark"
          maxFontSizeMultiplier={MAX_FONT_SCALE}
          aria-label={`${getLabel('pin')} ${index + 1} / ${CODE_LENGTH}`}
          style={styles.box}
        />
      ))}
    </Animated.View>
  );
}

function useShake(isShaking: boolean) {
  const [offset] = useState(() => new Animated.Value(0));
  useEffect(() => {
    if (!isShaking || isMotionReduced()) return;
    const shake = Animated.sequence(
      [10, -10, 10, 0].map(toValue =>
        Animated.timing(offset, { toValue, duration: 50, useNativeDriver: nativeDriver }),
      ),
    );
    shake.start();
    return () => shake.stop();
  }, [isShaking, offset]);
  return offset;
}

const CODE_LENGTH = 6;

export const EMPTY_CODE: readonly string[] = Array(CODE_LENGTH).fill('');

/**
 * Puts a box's new text into the code, and returns the index of the box that comes next. Pasted
 * text is spread over the boxes, and a whole code replaces all of them.
 */
export function enterText(code: readonly string[], index: number, text: string) {
  const characters = text.length > 1 ? [...text.replaceAll(/[\s-]/g, '')] : [text];
  const start = characters.length >= CODE_LENGTH ? 0 : index;
  return {
    code: code.map((current, box) => characters[box - start] ?? current),
    next: start + characters.length,
  };
}
