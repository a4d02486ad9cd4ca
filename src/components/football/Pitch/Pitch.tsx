import { memo, useMemo } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { images } from '@/assets/images';
import { ProgressiveImage } from '@/components/ui/Image';
import { StyleMetrics } from '@/components/ui/StyleMetrics';
import type { PopulatedPlayer } from '@/store/footballLiveStat/types';
import { getFormation } from './formations';
import { PitchDrawing } from './PitchDrawing';
import { Player } from './Player';

interface Props {
  formation?: string;
  hideSpoilers?: boolean;
  /** The colour of the players' rings. */
  highlight: string;
  lineup: PopulatedPlayer[];
  logoImage?: string;
  style?: StyleProp<ViewStyle>;
  width: number;
}

/** One team's starters on a half pitch. A starter without a formation place is left out. */
export const Pitch = memo(function Pitch(props: Props) {
  const { formation, hideSpoilers, highlight, lineup, logoImage, style, width } = props;
  const points = useMemo(() => getFormation(formation), [formation]);
  const size = { width, height: (4 * width) / 3 };

  return (
    <View style={[styles.pitch, size, style]}>
      <PitchDrawing {...size} />
      {!!logoImage && (
        <ProgressiveImage
          source={{ uri: logoImage }}
          placeholder={images.footballTeamPlaceholderLogo}
          resizeMode="contain"
          style={styles.logo}
        />
      )}
      {lineup.map(player => {
        const point = points[player.formationPlace - 1];
        return (
          point && (
            <Player
              key={player.id}
              {...point}
              hideSpoilers={hideSpoilers}
              highlight={highlight}
              player={player}
              radius={width / 17}
            />
          )
        );
      })}
    </View>
  );
});

const styles = StyleSheet.create({
  pitch: { borderRadius: StyleMetrics.BORDER_RADIUS },
  logo: { position: 'absolute', top: 20, right: 20, bottom: 20, left: 20, opacity: 0.2 },
});
