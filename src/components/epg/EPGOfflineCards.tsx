/*
 * Draws one "no programme" card per channel row, at the same `top` as the row. The cards sit in an
 * absolutely placed column that starts below the time bar and beside the sidebar, ignores touches
 * and is hidden from screen readers.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { white } from '@/assets/colours';
import { useRealm } from '@/components/contexts/RealmContext';
import { StyleMetrics } from '@/components/ui/StyleMetrics';
import { VLKText } from '@/components/ui/VLKText';
import { getLabel } from '@/services/translations';
import {
  type ChannelRow,
  EPG_CHANNEL_HEIGHT,
  EPG_SIDEBAR_SEPARATOR_WIDTH,
  EPG_SIDEBAR_WIDTH,
  EPG_TIMEBAR_HEIGHT,
} from './layout';

/** Rendered behind the programmes, so that "Offline" shows wherever a row has no cell. */
export const EPGOfflineCards = memo(function EPGOfflineCards({ rows }: { rows: ChannelRow[] }) {
  return (
    <View style={styles.column} aria-hidden>
      {rows.map(({ key, top }) => (
        <OfflineCard key={key} top={top} />
      ))}
    </View>
  );
});

/**
 * Its only prop is a number, so a rebuilt rows array with unchanged positions does not render the
 * cards again.
 */
const OfflineCard = memo(function OfflineCard({ top }: { top: number }) {
  // The font depends on the theme, so it is added at render time to styles that are created once
  // for the module.
  const { fonts } = useRealm().theme;
  return (
    <View style={[styles.card, { top }]}>
      <VLKText style={[styles.text, { fontFamily: fonts.secondaryName }]}>
        {getLabel('noProgrammeAvailable')}
      </VLKText>
    </View>
  );
});

// The opacity is part of the colours, because a translucent view is rendered off screen.
const OPACITY = 0.4;

/**
 * The card background works out at 0.05 * 0.4 = 0.02 opacity and the text at 0.4. `top` in a card
 * counts from the column, which already leaves out the time bar.
 */
const styles = StyleSheet.create({
  column: {
    position: 'absolute',
    top: EPG_TIMEBAR_HEIGHT,
    bottom: 0,
    start: EPG_SIDEBAR_WIDTH - EPG_SIDEBAR_SEPARATOR_WIDTH,
    end: 0,
    pointerEvents: 'none',
  },
  card: {
    position: 'absolute',
    width: '100%',
    height: EPG_CHANNEL_HEIGHT,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: white(0.05 * OPACITY),
  },
  text: { color: white(OPACITY), fontSize: StyleMetrics.FONT_SIZE_SMALL },
});
