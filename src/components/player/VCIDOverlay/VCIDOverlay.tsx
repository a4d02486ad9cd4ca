/*
 * Draws the signed-in user's id over the video while a notice asks for it. The exported component
 * checks the realm's setting and mounts the stamp only when it is enabled, so with the setting off
 * nothing is subscribed to. The stamp hands the playing item to useNotices and gets back whether
 * to show the id, in which format and where. Touches pass through the layer to the player beneath.
 */
import { memo, useState } from 'react';
import { StyleSheet, View, type ViewStyle } from 'react-native';
import { useLayout } from '@/components/contexts/LayoutContext';
import { useRealm } from '@/components/contexts/RealmContext';
import { getStatusBarHeight, StyleMetrics } from '@/components/ui/StyleMetrics';
import { Text } from '@/components/ui/Text';
import { BOLD } from '@/config/boldWeight';
import { isTablet } from '@/services/utilities';
import { useAppSelector } from '@/store/hooks';
import { getActiveSession } from '@/store/session/slice';
import { ExidFormat, type PlayingItem, VCIDPosition } from './notice';
import { useNotices } from './useNotices';

interface Props extends PlayingItem {
  isFullScreen: boolean;
}

/** Stamps the user's id on the video at the platform's request, to trace illegal restreams. */
export const VCIDOverlay = memo(function VCIDOverlay(props: Props) {
  // Read once, as the initial state: a later change of the setting has no effect until the overlay
  // is mounted again.
  const [isEnabled] = useState(useRealm().settings.vcidInjection === 'ENABLED');
  return isEnabled ? <Stamp {...props} /> : null;
});

/** The corners are physical, whatever the reading direction. */
function getAlignment(position: string | undefined, isRTL: boolean): ViewStyle {
  if (position === VCIDPosition.CENTRE) return { justifyContent: 'center', alignItems: 'center' };
  const isRight = position === VCIDPosition.TOP_RIGHT || position === VCIDPosition.BOTTOM_RIGHT;
  const isBottom = position === VCIDPosition.BOTTOM_LEFT || position === VCIDPosition.BOTTOM_RIGHT;
  // flex-start is the left edge in a left-to-right layout and the right edge in RTL, so TOP_RIGHT
  // gives flex-end in the first and flex-start in the second. An unknown or absent position ends
  // up at the top left.
  return {
    justifyContent: isBottom ? 'flex-end' : 'flex-start',
    alignItems: isRight === isRTL ? 'flex-start' : 'flex-end',
  };
}

function Stamp({ id, type, isFullScreen }: Props) {
  const { fonts } = useRealm().theme;
  const { isRTL } = useLayout();
  const { isActive, exidFormat, position } = useNotices({ id, type });
  const subject = useAppSelector(state => getActiveSession(state).user?.sub) ?? '';
  if (!isActive) return null;

  const spacing = isFullScreen
    ? { padding: StyleMetrics.GUTTER_BIG }
    : { padding: StyleMetrics.GUTTER_SMALL, marginTop: getStatusBarHeight() };
  // Formats other than LONG, an absent one included, show what precedes the first '|': 'ab|12'
  // becomes 'ab'.
  return (
    <View style={[styles.layer, spacing, getAlignment(position, isRTL)]} testID="viewerId">
      <Text style={[styles.text, { fontFamily: fonts.primaryName }]}>
        {exidFormat === ExidFormat.LONG ? subject : subject.split('|')[0]}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  layer: { ...StyleSheet.absoluteFill, pointerEvents: 'none' },
  text: {
    color: StyleMetrics.WHITE_COLOR,
    fontWeight: BOLD,
    fontSize: isTablet ? StyleMetrics.FONT_SIZE_BIG : StyleMetrics.FONT_SIZE_TITLE,
  },
});
