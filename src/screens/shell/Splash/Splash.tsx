/*
 * Shows the logo, still or animated, above a footer or the theme set-up progress. useSequence owns
 * the two animated values: opacity drives the whole screen and progress drives SplashAnimation. An
 * overlay chains its steps through completion callbacks and finally dismisses itself, whereas a
 * root starts no animation. ThemeSetup is loaded on demand; until it arrives the plain footer
 * stands in, and a failed load offers a retry only outside launch.
 */
import { useEffect, useState } from 'react';
import { Animated } from 'react-native';
import { useRealm } from '@/components/contexts/RealmContext';
import { nativeDriver } from '@/components/ui/animation/nativeDriver';
import { LoadError, lazyComponent } from '@/components/ui/Lazy';
import { Logo } from '@/components/ui/Logo';
import { AvailabilityState } from '@/config/realm';
import type { Screens } from '@/config/screens';
import { TestIDs } from '@/config/testIDs';
import {
  NavigationWrapper,
  type ScreenComponentProps,
  STATUS_BAR_BEHIND,
  TOP_BAR_HIDDEN,
} from '@/navigation';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { ProfileActions } from '@/store/profile/slice';
import { lazyModule } from '@/utils/lazyModule';
import { Footer } from './Footer';
import { SplashAnimation, splashAnimation } from './SplashAnimation';
import { buildStyles } from './styles';

// Most launches set up no theme.
const ThemeSetup = lazyComponent(
  lazyModule(() => import('./ThemeSetup')),
  module => module.ThemeSetup,
  ({ hasFailed, retry }, { isLaunching }) =>
    hasFailed && !isLaunching ? <LoadError onRetry={retry} /> : <Footer />,
);

type Props = ScreenComponentProps<typeof Screens.SPLASH>;

/** Covers the app at launch, and briefly when the user or the language changes. */
export function Splash(props: Props) {
  const { theme, settings } = useRealm();
  // The realm must enable the animation and the caller must ask for it. A positive frame rate is
  // also required because the duration is divided by it.
  const isPlaying =
    settings.animateSplashScreen === AvailabilityState.ENABLED &&
    splashAnimation.fr > 0 &&
    props.showInitialAnimation === true;
  // The first root splash mounts before the app state is watched, so it reads the store itself.
  const isSettingUp = useAppSelector(state => state.theme.setupInProgress);
  const { opacity, progress } = useSequence(props, isPlaying);
  const styles = buildStyles(theme);

  return (
    <Animated.View style={[styles.screen, { opacity }]} testID={TestIDs.SPLASH_SCREEN}>
      {isPlaying ? <SplashAnimation progress={progress} /> : <Logo large style={styles.logo} />}
      {props.showThemeSetup || isSettingUp ? (
        <ThemeSetup isLaunching={!props.showThemeSetup} />
      ) : (
        <Footer />
      )}
    </Animated.View>
  );
}

Splash.options = { statusBar: STATUS_BAR_BEHIND, topBar: TOP_BAR_HIDDEN };

/** An overlay fades in, plays its animation or waits, and fades out; a root is static. */
function useSequence(
  { componentId, navigationType, delay = 600, showThemeSetup = false }: Props,
  isPlaying: boolean,
) {
  const isOverlay = navigationType === 'overlay';
  const dispatch = useAppDispatch();
  // Created once and kept across renders. A root starts opaque because nothing will fade it in.
  const [opacity] = useState(() => new Animated.Value(isOverlay ? 0 : 1));
  const [progress] = useState(() => new Animated.Value(0));

  useEffect(() => {
    if (!isOverlay) return;
    // The next step runs only if the animation finished. Stopping it in the cleanup reports
    // finished as false, so an unmounted splash neither continues the chain nor dismisses
    // anything.
    const run = (
      value: Animated.Value,
      toValue: number,
      duration: number,
      wait: number,
      next: () => void,
    ) =>
      Animated.timing(value, {
        toValue,
        duration,
        delay: wait,
        useNativeDriver: nativeDriver,
      }).start(({ finished }) => finished && next());

    const leave = (wait: number) => {
      // Recorded before the fade-out starts, so the profile is already updated while the splash is
      // still visible.
      dispatch(ProfileActions.update({ showInitialSplashscreen: false }));
      // With theme set-up on screen the overlay stays up; this hook does not dismiss it.
      if (showThemeSetup) return;
      run(opacity, 0, 600, wait, () => NavigationWrapper.dismissOverlay(componentId));
    };

    run(opacity, 1, 200, 0, () => {
      const { fr, op } = splashAnimation;
      // 90 frames at 60 per second take 1500 ms. An animated overlay thus lasts 200 + 200 + 1500 +
      // 600 = 2500 ms, and a still one with the default delay 200 + 600 + 600 = 1400 ms.
      if (isPlaying) run(progress, 1, (op / fr) * 1000, 200, () => leave(0));
      else if (!showThemeSetup) leave(delay);
    });
    return () => {
      opacity.stopAnimation();
      progress.stopAnimation();
    };
  }, [isOverlay, isPlaying, showThemeSetup, delay, componentId, dispatch, opacity, progress]);

  return { opacity, progress };
}
