/*
 * Shows a message with a retry button in place of a screen, plus a back button when the caller
 * passes `onBack`. Texts and colors come from the screen's own options, so the replacement matches
 * the screen's title and background.
 */
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { TOUCH_SIZE } from '../dimensions';
import type { Options } from '../types';

interface Props {
  options: Options;
  /** Undefined for a screen with nothing to go back to. */
  onBack?: () => void;
  onRetry: () => void;
}

export function FailedScreen({ options, onBack, onRetry }: Props) {
  // Each text falls back separately, so options with only `retry` set still get the default
  // message and back label.
  const {
    message = 'Sorry, something went wrong',
    back = 'Back',
    retry = 'Retry',
  } = options.failure ?? {};
  // One color serves the message, labels and borders. It follows the top bar's title and is white
  // when the title has none.
  const color = options.topBar?.title?.color ?? '#FFFFFF';
  const renderButton = (label: string, onPress: () => void) => (
    <Pressable
      accessibilityRole="button"
      onPress={onPress}
      style={[styles.button, { borderColor: color }]}
    >
      <Text style={[styles.label, { color }]}>{label}</Text>
    </Pressable>
  );
  return (
    <View style={[styles.screen, { backgroundColor: options.layout?.backgroundColor }]}>
      <Text style={[styles.message, { color }]} accessibilityRole="alert">
        {message}
      </Text>
      <View style={styles.buttons}>
        {onBack && renderButton(back, onBack)}
        {renderButton(retry, onRetry)}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 24, padding: 24 },
  message: { fontSize: 16, lineHeight: 24, textAlign: 'center' },
  buttons: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', gap: 16 },
  button: {
    minHeight: TOUCH_SIZE,
    minWidth: 120,
    paddingHorizontal: 24,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderRadius: 4,
  },
  label: { fontSize: 14, fontWeight: 'bold' },
});
