/*
 * Lists the playlist's items and lets the user jump to one. The player context supplies the items
 * and the playing index, and a press goes to useAdjacentVideos before onDone closes the menu.
 * Reaching the end of the list only emits an event asking for more items.
 */
import { FlatList, StyleSheet, View } from 'react-native';
import { Touchable } from '@/components/ui/Touchable';
import { getLabel } from '@/services/translations';
import { colors } from '../design';
import { formatTime } from '../formatTime';
import { ItemThumbnail } from '../ItemThumbnail';
import { usePlayer } from '../PlayerContext';
import { PlayerText } from '../PlayerText';
import type { PlaylistItem } from '../types';
import { useAdjacentVideos } from '../useAdjacentVideos';

const ROW_HEIGHT = 70;

/**
 * Lets the list open at a distant row without measuring the ones before it: index 3 starts at 210.
 * It holds only while rows are exactly ROW_HEIGHT high with no gap or separator between them.
 */
const getItemLayout = (_: unknown, index: number) => ({
  index,
  length: ROW_HEIGHT,
  offset: ROW_HEIGHT * index,
});

export function PlaylistPage({ onDone }: { onDone(): void }) {
  const { playlist, size, emit } = usePlayer();
  // Without a playlist, the list is empty and the index of -1 matches no row.
  const { items = [], headIndex = -1 } = playlist ?? {};
  const { request } = useAdjacentVideos();
  // The list opens at the playing item, or as near to it as it can scroll.
  const lastFirstIndex = items.length - Math.floor(size.height / ROW_HEIGHT);

  function renderItem({ item, index }: { item: PlaylistItem; index: number }) {
    const isPlaying = index === headIndex;
    const length = item.duration ? formatTime(item.duration) : undefined;

    function select() {
      // Pressing the playing row only closes the menu. Rows are compared by index, so an item
      // listed twice is marked once.
      if (!isPlaying) request(item, index < headIndex ? 'previous' : 'next');
      onDone();
    }

    return (
      <Touchable
        accessibilityRole="button"
        onPress={select}
        style={[styles.row, isPlaying && styles.playing]}
      >
        <ItemThumbnail item={item} width={96} />
        <View style={styles.texts}>
          <PlayerText numberOfLines={2} style={styles.title}>
            {item.title}
          </PlayerText>
          <PlayerText variant="caption">{isPlaying ? getLabel('nowPlaying') : length}</PlayerText>
        </View>
      </Touchable>
    );
  }

  return (
    <FlatList
      data={items}
      renderItem={renderItem}
      keyExtractor={({ id }, index) => `${index} ${id}`}
      getItemLayout={getItemLayout}
      initialScrollIndex={Math.max(0, Math.min(headIndex, lastFirstIndex + 1, items.length - 1))}
      onEndReached={() => emit('onRequestPlaylistNextPage')}
      nestedScrollEnabled
    />
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    height: ROW_HEIGHT,
    paddingHorizontal: 16,
  },
  playing: { backgroundColor: colors.highlight },
  texts: { flex: 1, alignItems: 'flex-start' },
  title: { fontSize: 14, lineHeight: 18 },
});
