/*
 * Draws a channel logo over the picture once the content has started, and hides it during ads.
 * `Watermark` decides whether there is anything to show, and `Logo` then works out size and corner
 * from the player's current size, so both follow a resize or rotation.
 */
import { StyleSheet, View } from 'react-native';
import { AppImage, useImageSize } from '@/components/ui/Image';
import type { PlayerSource, WatermarkMetadata } from '@/services/player';
import { getBlackBars, getEdgeMargin, TOUCH_TARGET } from '../design';
import { usePlaybackState, usePlayer } from '../PlayerContext';

/** The distance from the corner, as a share of the player's height. */
const MARGIN = 0.04;

const hasLogo = (metadata: PlayerSource['metadata']): metadata is WatermarkMetadata =>
  Boolean(metadata?.logoUrl);

/** `isInset` moves the logo clear of the top and bottom bars. */
export function Watermark({ isInset }: { isInset: boolean }) {
  const metadata = usePlayer().source?.metadata;
  const isShown = usePlaybackState(state => state.hasStarted && !state.ad);
  return isShown && hasLogo(metadata) ? <Logo watermark={metadata} isInset={isInset} /> : null;
}

function Logo({ watermark, isInset }: { watermark: WatermarkMetadata; isInset: boolean }) {
  const { logoUrl, logoPosition, logoStaticDimension, logoPlayerSizeRatio } = watermark;
  const { size, safeArea, isCompact, choices } = usePlayer();
  const image = useImageSize(logoUrl);
  // The scale below divides by the image's own size, so nothing is drawn until that is known.
  if (!image) return null;

  // One side sets the scale for both: at a ratio of 0.1, an 800 wide player shows a 400 by 100
  // image at 80 by 20.
  const scale = (size[logoStaticDimension] * logoPlayerSizeRatio) / image[logoStaticDimension];
  const vertical = logoPosition.startsWith('BOTTOM') ? 'bottom' : 'top';
  const horizontal = logoPosition.endsWith('LEFT') ? 'left' : 'right';
  const margin = size.height * MARGIN;
  const barHeight = isInset ? safeArea[vertical] + getEdgeMargin(isCompact) + TOUCH_TARGET : 0;
  // Unless the picture is zoomed, the offsets count from its edge, not from the black bars around
  // it.
  const bars = choices.isZoomed ? { x: 0, y: 0 } : getBlackBars(size);
  const frame = {
    width: image.width * scale,
    height: image.height * scale,
    [vertical]: Math.max(Math.max(safeArea[vertical], bars.y) + margin, barHeight),
    [horizontal]: Math.max(safeArea[horizontal], bars.x) + margin,
  };
  return (
    <View style={[styles.logo, frame]} testID="watermark">
      <AppImage source={logoUrl} resizeMode="contain" style={StyleSheet.absoluteFill} />
    </View>
  );
}

const styles = StyleSheet.create({ logo: { position: 'absolute', pointerEvents: 'none' } });
