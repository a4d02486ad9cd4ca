/*
 * Shows a progress bar, a failure with a button, or just the footer, depending on the events of
 * theme set-up. ThemeSetup listens for begin, progress and failure and keeps the latest progress
 * and error count; Indicator animates the bar and Failure picks the button. The error count also
 * lives in ThemeSetupManager, which lets a newly mounted splash start from an earlier failure.
 */
import { useEffect, useState } from 'react';
import { Animated, View } from 'react-native';
import { images } from '@/assets/images';
import { getPartitionKey } from '@/auth';
import { useRealm } from '@/components/contexts/RealmContext';
import { Button } from '@/components/ui/Button';
import { VLKText } from '@/components/ui/VLKText';
import { TestIDs } from '@/config/testIDs';
import { EventManager } from '@/platform/events';
import { ThemeSetupEvent } from '@/services/theme';
import { ThemeSetupManager } from '@/services/theme/ThemeSetupManager';
import { getLabel } from '@/services/translations';
import { useAppDispatch, useAppStore } from '@/store/hooks';
import { ThemeActions } from '@/store/theme/slice';
import { Footer } from './Footer';
import { buildStyles } from './styles';

interface Props {
  /** During launch, failures are not shown yet and the progress bar waits for the first file. */
  isLaunching: boolean;
}

/** Shows the progress of theme set-up. After a failure it offers one retry, then to continue. */
export function ThemeSetup({ isLaunching }: Props) {
  const styles = buildStyles(useRealm().theme);
  // The cleanup needs the store's state at the time it runs, not the value from a render, so it
  // uses getState and no selector.
  const { getState } = useAppStore();
  const [progress, setProgress] = useState(0);
  const [errorCount, setErrorCount] = useState(ThemeSetupManager.errorState.errorCount);

  useEffect(() => {
    // Set-up may have failed between the first render and this effect.
    setErrorCount(ThemeSetupManager.errorState.errorCount);
    // Object() turns a null or undefined payload into an empty object, so reading the property
    // cannot throw. The result is then NaN, which is not above 0 and so shows neither a bar nor a
    // failure.
    const listeners = [
      EventManager.addListener(ThemeSetupEvent.BEGIN, () => {
        // A retry starts with an empty bar: progress 0 unmounts Indicator, so the next one grows
        // from zero again.
        setProgress(0);
        setErrorCount(0);
      }),
      EventManager.addListener(ThemeSetupEvent.PROGRESS, payload =>
        setProgress(Number(Object(payload).progress)),
      ),
      EventManager.addListener(ThemeSetupEvent.FAILURE, payload =>
        setErrorCount(Number(Object(payload).errorCount)),
      ),
    ];
    return () => {
      for (const listener of listeners) listener.remove();
      // The error is kept during set-up, because a remounted splash must still show it.
      if (!getState().theme.setupInProgress) ThemeSetupManager.clearErrorState();
    };
  }, [getState]);

  // While launching, a failure or a progress of 0 shows the plain footer. Outside launch the track
  // and its text appear at once, even at 0.
  if (isLaunching && (errorCount > 0 || progress === 0)) return <Footer />;
  return (
    <View style={styles.footer}>
      {errorCount > 0 ? (
        <Failure isFirst={errorCount === 1} />
      ) : (
        <>
          <View style={styles.track}>{progress > 0 && <Indicator progress={progress} />}</View>
          <VLKText style={styles.text}>{getLabel('themeSetupText')}</VLKText>
        </>
      )}
    </View>
  );
}

function Indicator({ progress }: { progress: number }) {
  const styles = buildStyles(useRealm().theme);
  // Kept across renders, so each new progress value continues from the width reached so far
  // instead of from zero.
  const [width] = useState(() => new Animated.Value(0));

  useEffect(() => {
    // The native driver cannot animate width, so this runs in JavaScript.
    Animated.timing(width, { toValue: progress, duration: 200, useNativeDriver: false }).start();
  }, [progress, width]);

  // Progress is a percentage: 45 becomes a width of "45%" of the track.
  const share = width.interpolate({ inputRange: [0, 100], outputRange: ['0%', '100%'] });
  return <Animated.View style={[styles.indicator, { width: share }]} />;
}

/**
 * An error count of 1 offers the retry, which runs set-up again. Any higher count offers only to
 * continue, which dispatches setupFailure and leaves the theme as it is.
 */
function Failure({ isFirst }: { isFirst: boolean }) {
  const styles = buildStyles(useRealm().theme);
  const dispatch = useAppDispatch();
  return isFirst ? (
    <>
      <Button
        primary
        text={getLabel('retryButton')}
        onPress={() => ThemeSetupManager.setup(images, getPartitionKey())}
        testID={TestIDs.RETRY_BUTTON}
      />
      <VLKText style={styles.text}>{getLabel('themeSetupError1')}</VLKText>
    </>
  ) : (
    <>
      <Button
        primary
        text={getLabel('ok')}
        onPress={() => dispatch(ThemeActions.setupFailure())}
        testID={TestIDs.CONTINUE_BUTTON}
      />
      <VLKText style={styles.text}>{getLabel('themeSetupError2')}</VLKText>
      <VLKText style={styles.text}>TS-001</VLKText>
    </>
  );
}
