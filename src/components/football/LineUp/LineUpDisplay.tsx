/*
 * Stacks one side's line-up: the pitch with its starters, the manager and the list of substitutes,
 * leaving out a part that has no data. The outer view is measured through `usePitchWidth`, and the
 * width goes down to the pitch. Switching sides changes just the props, so the measured width is
 * kept.
 */
import { memo, useState } from 'react';
import { type LayoutChangeEvent, View } from 'react-native';
import { useRealm } from '@/components/contexts/RealmContext';
import { StyleMetrics } from '@/components/ui/StyleMetrics';
import { VLKText } from '@/components/ui/VLKText';
import { getLabel } from '@/services/translations';
import type { PopulatedPlayer } from '@/store/footballLiveStat/types';
import { Pitch } from '../Pitch';
import { PlayerList } from './PlayerList';
import { buildStyles } from './styles';

interface Props {
  formation?: string;
  hideSpoilers?: boolean;
  highlight: string;
  lineup: PopulatedPlayer[];
  logoImage?: string;
  manager?: string;
  substitutes: PopulatedPlayer[];
}

/** One side's pitch, manager and substitutes. */
export const LineUpDisplay = memo(function LineUpDisplay(props: Props) {
  // What is left in `pitch` is handed whole to `Pitch`, so a new prop on this component reaches it
  // too, unless it is taken out here.
  const { manager, substitutes, ...pitch } = props;
  const styles = buildStyles(useRealm().theme);
  // Measured on the outer view, which is there even without a line-up, so the width is known when
  // the pitch appears.
  const { width, onLayout } = usePitchWidth();

  return (
    <View onLayout={onLayout}>
      {pitch.lineup.length > 0 && (
        <>
          <VLKText style={styles.heading} accessibilityRole="header">
            {getLabel('startingLineup')}
          </VLKText>
          <Pitch {...pitch} style={styles.box} width={width} />
        </>
      )}
      {!!manager && (
        <View style={styles.managerLine} accessible>
          <VLKText style={styles.heading}>{getLabel('manager')}</VLKText>
          <VLKText style={[styles.heading, styles.manager]} numberOfLines={1}>
            {manager}
          </VLKText>
        </View>
      )}
      {substitutes.length > 0 && (
        <>
          <VLKText style={styles.heading} accessibilityRole="header">
            {getLabel('substitutes')}
          </VLKText>
          <View style={styles.box}>
            <PlayerList players={substitutes} hideSpoilers={pitch.hideSpoilers} />
          </View>
        </>
      )}
    </View>
  );
});

/** Starts at the content width, then follows the pane, which may be narrower or may rotate. */
function usePitchWidth() {
  const { CONTENT_PADDING, DEVICE_WIDTH, MAX_TABLET_CONTENT_WIDTH } = StyleMetrics;
  // A first estimate, so that the pitch can be drawn before a layout event: with, say, a device
  // 400 wide, a maximum of 600 and padding of 10, it is 400 - 20 = 380.
  const [width, setWidth] = useState(
    Math.min(DEVICE_WIDTH, MAX_TABLET_CONTENT_WIDTH) - 2 * CONTENT_PADDING,
  );
  const onLayout = ({ nativeEvent: { layout } }: LayoutChangeEvent) => {
    // A pane that the full-screen player hides has no width.
    if (layout.width > 0) setWidth(layout.width);
  };
  return { width, onLayout };
}
