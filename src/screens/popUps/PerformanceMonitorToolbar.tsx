/*
 * Shows a bar with buttons that take one snapshot, switch repeated snapshots on and off, and open
 * a field for the tag under which the results are saved. The component holds just the state of its
 * controls. The measurements go to `PerformanceMonitor`, which gets the screen's props with each
 * snapshot and the tag at the end.
 */
import { useEffect, useRef, useState } from 'react';
import { StyleSheet, Text, TextInput, View } from 'react-native';
import { useStableCallback } from '@/components/hooks/useStableCallback';
import { getStatusBarHeight } from '@/components/ui/StyleMetrics';
import { Touchable } from '@/components/ui/Touchable';
import { TestIDs } from '@/config/testIDs';
import type { NavigationProps } from '@/navigation';
import { PerformanceMonitor } from '@/services/performance';

/**
 * In milliseconds, so the first automatic snapshot comes a second after the start and not at once.
 */
const MONITORING_INTERVAL = 1000;

/** Lets end-to-end tests take measurements and save them. Its texts are not translated. */
export function PerformanceMonitorToolbar(props: NavigationProps) {
  // The button's text and test ID name what a press will do and not the current state, so they say
  // OFF while this is true.
  const [isMonitoring, setIsMonitoring] = useState(false);
  const [inputVisible, setInputVisible] = useState(false);
  const [text, setText] = useState('');
  useMonitoring(isMonitoring, props);

  // Clears the field, so that the next tag starts empty. Closing the field with the Save button
  // instead keeps what was typed.
  function save() {
    PerformanceMonitor.saveResult(text);
    setText('');
    setInputVisible(false);
  }

  return (
    <View style={[styles.bar, { marginTop: getStatusBarHeight() }]}>
      <BarButton
        text="Snapshot"
        testID={TestIDs.SNAPSHOT_PERFORMANCE}
        onPress={() => PerformanceMonitor.snapshotPerformance(props)}
      />
      <BarButton
        text={`Monitoring ${isMonitoring ? 'OFF' : 'ON'}`}
        testID={
          isMonitoring ? TestIDs.TURN_OFF_PERFORMANCE_MONITOR : TestIDs.TURN_ON_PERFORMANCE_MONITOR
        }
        onPress={() => setIsMonitoring(!isMonitoring)}
      />
      <BarButton
        text="Save"
        testID={TestIDs.SAVE_PERFORMANCE_RESULTS}
        onPress={() => setInputVisible(!inputVisible)}
      />
      {inputVisible && (
        <View style={[StyleSheet.absoluteFill, styles.tagRow]}>
          <TextInput
            value={text}
            onChangeText={setText}
            autoCapitalize="none"
            accessibilityLabel="Tag"
            testID={TestIDs.PERFORMANCE_RESULT_TAG_INPUT}
            style={styles.input}
          />
          <BarButton text="OK" testID={TestIDs.SUBMIT_PERFORMANCE_RESULT_TAG} onPress={save} />
        </View>
      )}
    </View>
  );
}

/** The numbering of the snapshots continues across monitoring periods. */
function useMonitoring(isMonitoring: boolean, params: object) {
  // A ref outlives the timers and causes no render: if monitoring stops after `monitor 3`, it
  // resumes with `monitor 4`.
  const iteration = useRef(0);
  // `type` stands after the spread, so it replaces any `type` in the params. The increment comes
  // before the read, so the count starts at 1.
  const takeSnapshot = useStableCallback(() =>
    PerformanceMonitor.snapshotPerformance({ ...params, type: `monitor ${++iteration.current}` }),
  );
  // The callback has to keep its identity, because `params` is a new object on each render. A
  // changing dependency would restart the interval each time.
  useEffect(() => {
    if (!isMonitoring) return;
    const timer = setInterval(takeSnapshot, MONITORING_INTERVAL);
    // Runs when monitoring is switched off and when the toolbar unmounts, so no timer is left
    // behind.
    return () => clearInterval(timer);
  }, [isMonitoring, takeSnapshot]);
}

const BarButton = ({ text, ...props }: { text: string; testID: string; onPress: () => void }) => (
  <Touchable {...props} accessibilityRole="button" style={styles.button}>
    <Text style={styles.text}>{text}</Text>
  </Touchable>
);

const styles = StyleSheet.create({
  bar: { flexDirection: 'row', height: 30, backgroundColor: 'rgba(255, 255, 255, 0.65)' },
  button: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  text: { color: 'black', fontWeight: 'bold' },
  tagRow: { flexDirection: 'row', backgroundColor: 'red' },
  input: { width: '90%', paddingHorizontal: 8, paddingVertical: 0, color: 'black' },
});
