import { StyleSheet, View } from 'react-native';
import { AppImage, useImageSize } from '@/components/ui/Image';
import type { PlayerSource, WatermarkMetadata } from '@/services/player';
import { usePlaybackState, usePlayer } from '../PlayerContext';

/** The distance from the corner, as a share of the player's height. */
const MARGIN = 0.04;

const hasLogo = (metadata: PlayerSource['metadata']): metadata is WatermarkMetadata =>
  Boolean(metadata?.logoUrl);

export function Watermark() {
  const metadata = usePlayer().source?.metadata;
  const isShown = usePlaybackState(state => state.hasStarted && !state.ad);
  return isShown && hasLogo(metadata) ? <Logo {...metadata} /> : null;
}

function Logo(watermark: WatermarkMetadata) {
  const { logoUrl, logoPosition, logoStaticDimension, logoPlayerSizeRatio } = watermark;
  const { size, safeArea } = usePlayer();
  const image = useImageSize(logoUrl);
  if (!image) return null;

  const scale = (size[logoStaticDimension] * logoPlayerSizeRatio) / image[logoStaticDimension];
  const vertical = logoPosition.startsWith('BOTTOM') ? 'bottom' : 'top';
  const horizontal = logoPosition.endsWith('LEFT') ? 'left' : 'right';
  const margin = size.height * MARGIN;
  const frame = {
    width: image.width * scale,
    height: image.height * scale,
    [vertical]: safeArea[vertical] + margin,
    [horizontal]: safeArea[horizontal] + margin,
  };
  return (
    <View style={[styles.logo, frame]} testID="watermark">
      <AppImage source={logoUrl} resizeMode="contain" style={StyleSheet.absoluteFill} />
    </View>
  );
}

const styles = StyleSheet.create({ logo: { position: 'absolute', pointerEvents: 'none' } });
