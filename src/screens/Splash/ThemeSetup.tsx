/*
 * Fills the footer of the splash while the theme is set up. Events move the progress bar or make
 * the component copy the error state of `ThemeSetupManager`, and an error swaps the bar for a
 * button. The first failure offers another call of `setup`; after a later one, the button
 * dispatches `setupFailure` instead.
 */
import { useEffect, useState } from 'react';
import { Animated, View } from 'react-native';
import { useDispatch, useStore } from 'react-redux';
import { images } from '../../assets/images';
import { Button } from '../../components/Button';
import { useRealm } from '../../components/RealmContext';
import { VLKText } from '../../components/VLKText';
import { TestIDs } from '../../config/testIDs';
import { getPartitionKey } from '../../navigation/signIn';
import { eventManager } from '../../platform/events';
import { ThemeSetupEvent } from '../../services/theme';
import { ThemeSetupManager } from '../../services/theme/ThemeSetupManager';
import { getLabel } from '../../services/translations';
import type { RootState } from '../../store';
import { ThemeActions } from '../../store/theme/actions';
import { buildStyles } from './styles';

/** How far the realm's theme has come, and the way on when it fails: one retry, then without it. */
export function ThemeSetup() {
  const styles = buildStyles(useRealm().theme);
  // The cleanup below needs the state at the time of unmounting, which a value selected during
  // rendering might no longer match.
  const { getState } = useStore<RootState>();
  const [progress, setProgress] = useState(0);
  // Starts from the manager's state, so a footer that mounts after a failure shows it without
  // waiting for another event.
  const [{ error, errorCount }, setFailure] = useState(ThemeSetupManager.errorState);

  useEffect(() => {
    // The payload is untyped, and `Object` keeps a missing one from throwing. The progress is then
    // NaN, which fails the `progress > 0` test below, so no bar is drawn.
    const listeners = [
      eventManager.addListener(ThemeSetupEvent.PROGRESS, payload =>
        setProgress(Number(Object(payload).progress)),
      ),
      eventManager.addListener(ThemeSetupEvent.FAILURE, () =>
        setFailure(ThemeSetupManager.errorState),
      ),
    ];
    return () => {
      for (const listener of listeners) listener.remove();
      // A splash that is only built anew still has to say what has failed.
      if (!getState().theme.setupInProgress) ThemeSetupManager.clearErrorState();
    };
  }, [getState]);

  return (
    <View style={styles.footer}>
      {error ? (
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
  // Kept for the life of the bar, so each animation goes on from the width reached so far.
  const [width] = useState(() => new Animated.Value(0));

  useEffect(() => {
    // The native driver cannot animate a width, so this runs in JavaScript.
    Animated.timing(width, { toValue: progress, duration: 200, useNativeDriver: false }).start();
  }, [progress, width]);

  // Progress counts from 0 to 100, so 25 becomes a width of "25%".
  const share = width.interpolate({ inputRange: [0, 100], outputRange: ['0%', '100%'] });
  return <Animated.View style={[styles.indicator, { width: share }]} />;
}

function Failure({ isFirst }: { isFirst: boolean }) {
  const styles = buildStyles(useRealm().theme);
  const dispatch = useDispatch();
  const [isRepeating, setRepeating] = useState(false);

  // The button stays disabled while the set-up runs, so a second press cannot start another. A new
  // failure is not read from this promise: it arrives as an event, and the higher error count then
  // switches the view.
  const repeat = async () => {
    setRepeating(true);
    await ThemeSetupManager.setup(images, getPartitionKey());
    setRepeating(false);
  };
  return isFirst ? (
    <>
      <Button
        primary
        text={getLabel('retryButton')}
        disabled={isRepeating}
        onPress={repeat}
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
