/*
 * Renders the video at both sizes in the same place of the tree, so shrinking it does not remount
 * the player. `useMiniPlayer` supplies the animated position and size along with the actions, and
 * this component turns them into styles. While minimised, a transparent layer over the video takes
 * drags and presses.
 */
import { useEffect } from 'react';
import { Animated, StatusBar, StyleSheet, View } from 'react-native';
import { mix } from '@/assets/colours';
import { useDimensions } from '@/components/contexts/DimensionContext';
import { useRealm } from '@/components/contexts/RealmContext';
import { useIsFullScreen } from '@/components/hooks/useIsFullScreen';
import { BackButton } from '@/components/shell/BackButton';
import { TestIDs } from '@/config/testIDs';
import { navigation } from '@/platform/navigation';
import { getLabel } from '@/services/translations';
import { useAppSelector } from '@/store/hooks';
import { HostedVideo, type HostProps } from './HostedVideo';
import { MINI_PLAYER_HEIGHT, MINI_PLAYER_WIDTH } from './miniPlayerSize';
import { styles } from './styles';
import { useMiniPlayer } from './useMiniPlayer';

/**
 * The action that screen readers can run on the mini player, which maximises it.
 */
const ACTIVATE = [{ name: 'activate' }];

/** Covers the app while a video is at full size, and floats above it as the mini player. */
export function MiniPlayerHost({ componentId, video, isLoading }: HostProps) {
  const { background } = useRealm().theme.colors;
  const window = useDimensions();
  const isFullScreen = useIsFullScreen();
  const isPipActive = useAppSelector(state => state.misc.isAndroidPipActive);
  const { isMinimised, position, shrink, direction, ...player } = useMiniPlayer(video, isLoading);
  // Without a video nothing may block touches, so this is false then too.
  const coversApp = video !== undefined && !isMinimised;
  // A blocking overlay also keeps the keyboard and screen readers from the screens below it.
  useEffect(() => {
    navigation.mergeOptions(componentId, { overlay: { interceptTouchOutside: coversApp } });
  }, [componentId, coversApp]);
  // The return follows the effect, so that the overlay stops intercepting touches once the video
  // is gone.
  if (!video) return null;

  // In a browser, a key press on the mini player arrives as a click without a pointer.
  const keyProps = {
    // A pointer click has a `detail` of at least 1 and is ignored here, because the pan handlers
    // already receive the pointer.
    onClick: ({ detail }: { detail?: number }) => detail === 0 && player.maximise(),
  };

  // `shrink` runs from 0 at full size to 1 at mini size. With a window 400 wide and a mini player
  // of 196, a `shrink` of 0.5 gives 298.
  const between = (full: number, mini: number) =>
    shrink.interpolate({ inputRange: [0, 1], outputRange: [full, mini] });
  // `translateX` moves to the right for positive values in both reading directions, so the
  // horizontal position is multiplied by `direction` first.
  const transform = [
    { translateX: Animated.multiply(position.x, direction) },
    { translateY: position.y },
  ];
  // Only the size follows `shrink`. Colour and padding switch as soon as `isMinimised` changes.
  const frame = {
    width: between(window.width, MINI_PLAYER_WIDTH),
    height: between(window.height, MINI_PLAYER_HEIGHT),
    backgroundColor: isMinimised ? mix(background, '#000000', 0.3) : background,
    // An overlay starts behind Android's status bar; on iOS the player leaves that space itself.
    paddingTop: isMinimised || isFullScreen || isPipActive ? 0 : StatusBar.currentHeight,
  };

  // Later siblings lie on top, so the order matters: the touch layer has to follow the video to
  // keep presses from the player's own controls, and the close button has to follow the layer to
  // stay reachable.
  return (
    <View style={styles.window}>
      <Animated.View style={[styles.floating, { transform }]}>
        <Animated.View style={[styles.frame, isMinimised && styles.miniFrame, frame]}>
          <HostedVideo
            componentId={componentId}
            video={video}
            isLoading={isLoading}
            isMinimised={isMinimised}
            onMinimise={player.minimise}
            onClose={player.close}
          />
          {isMinimised && (
            <>
              <View
                {...player.panHandlers}
                {...keyProps}
                style={StyleSheet.absoluteFill}
                testID={TestIDs.MINI_PLAYER}
                accessible
                accessibilityRole="button"
                accessibilityLabel={getLabel('expandPlayer')}
                accessibilityActions={ACTIVATE}
                onAccessibilityAction={player.maximise}
              />
              <BackButton
                icon="Close"
                iconWidth={14}
                iconHeight={14}
                hitSlop={10}
                style={styles.close}
                onPress={player.close}
              />
            </>
          )}
        </Animated.View>
      </Animated.View>
    </View>
  );
}
