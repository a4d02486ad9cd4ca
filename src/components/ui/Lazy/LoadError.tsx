/*
 * Shows a translated error message with a Retry button and, when a handler is given, a Back
 * button. Both buttons go through one outlined `Pressable`, so they share its look and
 * accessibility role. The message and the buttons each read the realm's theme and build their
 * styles from it while rendering.
 */
import { Pressable, StyleSheet, View } from 'react-native';
import { useRealm } from '@/components/contexts/RealmContext';
import type { RealmTheme } from '@/services/realm';
import { getLabel } from '@/services/translations';
import { StyleMetrics } from '../StyleMetrics';
import { VLKText } from '../VLKText';

interface Props {
  onRetry: () => void;
  /**
   * Without this handler the Back button is left out.
   */
  onBack?: () => void;
  /**
   * When true, the view grows to fill its parent and paints a black background.
   */
  fullScreen?: boolean;
}

/** Replaces content that failed to load. It avoids `Button`, which is itself in a lazy chunk. */
export function LoadError({ onRetry, onBack, fullScreen = false }: Props) {
  const styles = buildStyles(useRealm().theme);
  return (
    <View style={[styles.container, fullScreen && styles.fullScreen]}>
      <VLKText style={styles.text} accessibilityRole="alert">
        {getLabel('sorrySomethingWentWrong')}
      </VLKText>
      <RetryButton onPress={onRetry} />
      {onBack && <OutlineButton label={getLabel('back')} onPress={onBack} />}
    </View>
  );
}

/**
 * Exported separately for places that need Retry without the message, such as the end of a
 * recycling list.
 */
export const RetryButton = ({ onPress }: { onPress: () => void }) => (
  <OutlineButton label={getLabel('retryButton')} onPress={onPress} />
);

function OutlineButton({ label, onPress }: { label: string; onPress: () => void }) {
  const styles = buildStyles(useRealm().theme);
  return (
    <Pressable accessibilityRole="button" onPress={onPress} style={styles.button}>
      <VLKText style={styles.text}>{label}</VLKText>
    </Pressable>
  );
}

/**
 * A function rather than a constant, because the font name comes from the theme, which is known
 * only during rendering.
 */
const buildStyles = ({ fonts }: RealmTheme) =>
  StyleSheet.create({
    container: {
      alignItems: 'center',
      justifyContent: 'center',
      gap: StyleMetrics.GUTTER_SMALL,
      padding: StyleMetrics.PADDING,
    },
    // Overlays and the drawer have no dark background of their own.
    fullScreen: { flex: 1, backgroundColor: StyleMetrics.BLACK_COLOR },
    text: {
      color: StyleMetrics.WHITE_COLOR,
      fontFamily: fonts.secondaryName,
      fontSize: StyleMetrics.FONT_SIZE,
      textAlign: 'center',
    },
    button: {
      minWidth: 120,
      minHeight: 44,
      justifyContent: 'center',
      paddingHorizontal: StyleMetrics.PADDING,
      borderWidth: 1,
      borderRadius: 4,
      borderColor: StyleMetrics.WHITE_COLOR,
    },
  });
