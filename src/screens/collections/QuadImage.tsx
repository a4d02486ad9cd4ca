import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { useRealm } from '@/components/contexts/RealmContext';
import { useStyleMetrics } from '@/components/hooks/useStyleMetrics';
import { Gradient } from '@/components/ui/Gradient';
import { ProgressiveImage } from '@/components/ui/Image';

interface Props {
  /** Image URLs; the first four are shown. */
  images?: readonly string[];
  /** The size of a page's cover instead of a card's. */
  isCover?: boolean;
}

const ROWS = [
  [0, 1],
  [2, 3],
];

/** A two by two mosaic that fades into the background. */
export const QuadImage = memo(function QuadImage({ images = [], isCover = false }: Props) {
  const { background } = useRealm().theme.colors;
  const metrics = useStyleMetrics();
  const width = isCover ? metrics.DEVICE_WIDTH : metrics.CARD_WIDTH;
  const height = isCover ? metrics.PARALLAX_IMAGE_HEIGHT : metrics.CARD_HEIGHT;

  return (
    <View style={{ width, height }}>
      {ROWS.map(slots => (
        <View key={slots[0]} style={styles.row}>
          {slots.map(slot => (
            <ProgressiveImage
              key={slot}
              source={{ uri: images[slot] ?? '' }}
              width={width / 2}
              height={height / 2}
              resizeMode="contain"
            />
          ))}
        </View>
      ))}
      <View style={styles.fade}>
        <Gradient colors={['rgba(0,0,0,0)', background]} />
      </View>
    </View>
  );
});

const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  fade: { position: 'absolute', bottom: 0, width: '100%', height: '75%' },
});
