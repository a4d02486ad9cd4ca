/*
 * Lays out one team on a pitch that scales with the given width. The formation string becomes a
 * list of points, and each player picks a point by formationPlace and is drawn there by Player.
 * Layers follow render order: the drawing of the lines first, then the faint team logo, then the
 * players on top.
 */
import { memo, useMemo } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import Svg, { Ellipse, Path, Rect } from 'react-native-svg';
import { images } from '@/assets/images';
import { ProgressiveImage } from '@/components/ui/Image';
import { StyleMetrics } from '@/components/ui/StyleMetrics';
import type { PopulatedPlayer } from '@/store/footballLiveStat/types';
import { getFormation } from './formations';
import { Player } from './Player';

interface Props {
  formation?: string;
  hideSpoilers?: boolean;
  /** The colour of the players' rings. */
  highlight: string;
  lineup: PopulatedPlayer[];
  /**
   * When this is absent or empty, no logo layer is rendered at all.
   */
  logoImage?: string;
  style?: StyleProp<ViewStyle>;
  /**
   * The other dimensions follow from this: a width of 510 gives a height of 680 and player circles
   * with a radius of 30.
   */
  width: number;
}

/** One team's starters on a half pitch. A starter without a formation place is left out. */
export const Pitch = memo(function Pitch(props: Props) {
  const { formation, hideSpoilers, highlight, lineup, logoImage, style, width } = props;
  const points = useMemo(() => getFormation(formation), [formation]);
  const size = { width, height: (4 * width) / 3 };
  const logoSize = { width: size.width - 2 * LOGO_MARGIN, height: size.height - 2 * LOGO_MARGIN };

  return (
    <View style={[styles.pitch, size, style]}>
      <PitchDrawing {...size} />
      {!!logoImage && (
        <ProgressiveImage
          source={{ uri: logoImage }}
          placeholder={images.footballTeamPlaceholderLogo}
          resizeMode="contain"
          width={2 * logoSize.width}
          style={[styles.logo, logoSize]}
        />
      )}
      {lineup.map(player => {
        // Places count from 1, so place 1 takes points[0]. A place outside the formation, such as
        // 0 or one past the end, yields undefined and the guard below skips the player.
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

/**
 * Taken off both sides of the logo and also used as its offset, which keeps it centred: a pitch of
 * 300 by 400 gets a logo box of 260 by 360. It must stay above the styles, which read it as soon
 * as the module loads.
 */
const LOGO_MARGIN = 20;
const GROUND = '#1A1A1A';
const LINE = '#333333';
/**
 * Shared by the ellipse at the top edge and the one behind the penalty area, so the two differ
 * just in cy.
 */
const CIRCLE = { cx: 187.978, rx: 51.637, ry: 50.34 };
/**
 * Radius of a box's rounded corners. With a top of 414.679 the side line stops at 418.179, and the
 * arc covers the remaining 3.5.
 */
const CORNER = 3.5;

/** A box that is open towards the goal line. */
const area = (left: number, right: number, top: number) =>
  `M${left} 499.5V${top + CORNER}a${CORNER} ${CORNER} 0 0 1 ${CORNER} ${-CORNER}` +
  `H${right - CORNER}a${CORNER} ${CORNER} 0 0 1 ${CORNER} ${CORNER}V499.5`;

/**
 * Coordinates are in viewBox units, not pixels, so the shapes scale with the size. SVG paints in
 * document order: the ground has to come first, and the filled box after the ellipse it covers.
 */
const PitchDrawing = memo(function PitchDrawing(size: { width: number; height: number }) {
  return (
    <Svg {...size} viewBox="0 0 375 499" fill="none">
      <Rect width={375} height={500} rx={StyleMetrics.BORDER_RADIUS} fill={GROUND} />
      <Ellipse {...CIRCLE} cy={0.466} stroke={LINE} />
      <Ellipse cx={187.5} cy={0} rx={7.153} ry={6.963} stroke={LINE} />
      <Ellipse {...CIRCLE} cy={428.638} stroke={LINE} />
      {/* The fill hides the part of the arc that lies inside the penalty area. */}
      <Path d={area(99.033, 275.967, 414.679)} fill={GROUND} stroke={LINE} />
      <Path d={area(136.342, 239.615, 445.463)} stroke={LINE} />
    </Svg>
  );
});

const styles = StyleSheet.create({
  pitch: { borderRadius: StyleMetrics.BORDER_RADIUS },
  logo: { position: 'absolute', top: LOGO_MARGIN, left: LOGO_MARGIN, opacity: 0.2 },
});
