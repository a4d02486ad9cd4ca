import { useEffect, useState } from 'react';
import { type StyleProp, Text, View, type ViewStyle } from 'react-native';
import { systemMonitor } from '@/platform/systemMonitor';
import { styles } from './styles';

interface Props {
  /** What is to be measured is on screen. */
  ready?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** Says in a corner how long the app took to get here. */
export function StartupTime({ ready = true, style }: Props) {
  const [isLaidOut, setIsLaidOut] = useState(false);
  const [time, setTime] = useState<number>();

  useEffect(() => {
    if (ready && isLaidOut) systemMonitor.getTimeSinceStartup().then(setTime, () => {});
  }, [ready, isLaidOut]);

  return (
    <View style={[styles.box, style]} onLayout={() => setIsLaidOut(true)}>
      <Text>{`startup time: ${time ?? ''} ms`}</Text>
    </View>
  );
}
