/*
 * Shows the time since start-up, read once the content is ready and this box has been laid out.
 */
import { useEffect, useState } from 'react';
import { type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';
import { systemMonitor } from '@/platform/systemMonitor';

interface Props {
  /** Whether the content to measure has rendered. */
  ready?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** Shows the start-up time in a corner. */
export function StartupTime({ ready = true, style }: Props) {
  const [isLaidOut, setIsLaidOut] = useState(false);
  const [time, setTime] = useState<number>();

  useEffect(() => {
    // Either condition may come true last, as the effect depends on both. Further layouts set the
    // same `true` and trigger no new reading. If the reading fails, the number stays blank.
    if (ready && isLaidOut) systemMonitor.getTimeSinceStartup().then(setTime, () => {});
  }, [ready, isLaidOut]);

  return (
    <View style={[styles.box, style]} onLayout={() => setIsLaidOut(true)}>
      <Text>{`startup time: ${time ?? ''} ms`}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  box: { position: 'absolute', top: 8, right: 8, backgroundColor: '#FFFFFF' },
});
