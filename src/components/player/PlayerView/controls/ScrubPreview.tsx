/*
 * Draws the bubble that floats above the track during a drag: an optional chapter picture, a
 * caption and the time at the dragged position. Position, chapters and geometry arrive as props,
 * while the live flag and the progress are read from the playback state at each render. A
 * chapter's thumbnail URL goes through `parseSprite`, after which `Thumbnail` shows either the
 * whole image or one tile cut out of a larger sheet.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { AppImage, useImageSize } from '@/components/ui/Image';
import { dates } from '@/platform/dates';
import { getTime } from '@/services/dates';
import { getImageHeight } from '@/services/utilities';
import type { ChapterMark } from '@/store/video/types';
import { clamp } from '@/utils/clamp';
import { colors, TOUCH_TARGET } from '../design';
import { formatTime, formatTimeLeft } from '../formatTime';
import { usePlayer } from '../PlayerContext';
import { PlayerText } from '../PlayerText';
import { getChapterAt, positionToDate } from '../playback/timeline';

/** How far the preview may reach beyond the ends of the track, over the times beside it. */
const OVERHANG = 36;

interface Props {
  /**
   * In seconds on the media's own timeline, the same scale as `progress.seekable.end`, not a
   * distance from the start of the track.
   */
  position: number;
  chapters: readonly ChapterMark[];
  /** The thumb's distance from the left end of the track. */
  x: number;
  trackWidth: number;
}

/** The time and the chapter under the finger. */
export function ScrubPreview({ position, chapters, x, trackWidth }: Props) {
  const { playback, translations, isCompact } = usePlayer();
  // A plain read is enough: the parent subscribes to the progress and renders this component again
  // with it.
  const { isLive, progress } = playback.getState();
  const chapter = getChapterAt(chapters, position);
  const width = isCompact ? 128 : 192;
  // Centres the preview on the thumb until it would reach too far out. With a width of 128 on a
  // track of 300, x = 150 gives 86, x = 0 gives -36 instead of -64, and x = 300 gives 208 instead
  // of 236.
  const translateX = clamp(x - width / 2, -OVERHANG, trackWidth - width + OVERHANG);

  const date = isLive ? positionToDate(progress, position) : undefined;
  const timeFormat = translations.player_time_format;
  const clockTime = date && (timeFormat ? dates.format(date, timeFormat) : getTime(date));
  // A chapter's name wins over the clock time. A recording without a chapter here has neither, so
  // it shows the time alone.
  const caption = chapter?.name ?? clockTime;

  return (
    <View style={[styles.preview, { width, transform: [{ translateX }] }]}>
      {!!chapter?.thumbnail && <Thumbnail url={chapter.thumbnail} width={width} />}
      <View style={styles.label}>
        {!!caption && (
          <PlayerText variant="caption" numberOfLines={1}>
            {caption}
          </PlayerText>
        )}
        <PlayerText style={styles.time}>
          {isLive ? formatTimeLeft(progress.seekable.end - position) : formatTime(position)}
        </PlayerText>
      </View>
    </View>
  );
}

/** A URL that ends in "#xywh=x,y,width,height" names one tile of a sprite sheet. */
function parseSprite(url: string) {
  // Without a match the array is empty, so `uri` falls back to the full URL and no numbers remain.
  // "a.jpg#xywh=160,90,160,90" gives "a.jpg" and a tile at 160, 90.
  const [, uri = url, ...numbers] =
    /^(.*)#xywh=(?:pixel:)?(\d+),(\d+),(\d+),(\d+)$/.exec(url) ?? [];
  // A missing or zero size yields no tile, which also keeps the scale below from dividing by zero.
  const [x = 0, y = 0, width, height] = numbers.map(Number);
  return { uri, tile: width && height ? { x, y, width, height } : undefined };
}

/**
 * Its props stay equal while the finger moves within one chapter, so `memo` spares the image a
 * render for each movement.
 */
const Thumbnail = memo(function Thumbnail({ url, width }: { url: string; width: number }) {
  const { uri, tile } = parseSprite(url);
  // The hook runs on each render, but gets a URL only for a sprite. Until the sheet's size is
  // known, just the empty panel shows, already at its final height.
  const sheet = useImageSize(tile && uri);
  // The whole sheet is scaled and shifted so that the tile fills the clipped box. A 160x90 tile at
  // x = 320 in a preview of 192 gives a scale of 1.2, a height of 108 and a left offset of -384.
  const scale = tile ? width / tile.width : 1;
  const height = tile ? tile.height * scale : getImageHeight(width);

  return (
    <View style={[styles.thumbnail, { width, height }]} testID="chapterThumbnail">
      {!tile && <AppImage source={uri} style={StyleSheet.absoluteFill} />}
      {tile && sheet && (
        <AppImage
          source={uri}
          style={{
            position: 'absolute',
            left: -tile.x * scale,
            top: -tile.y * scale,
            width: sheet.width * scale,
            height: sheet.height * scale,
          }}
        />
      )}
      <View style={styles.outline} />
    </View>
  );
});

const styles = StyleSheet.create({
  preview: {
    position: 'absolute',
    left: 0,
    bottom: TOUCH_TARGET - 6,
    alignItems: 'center',
    gap: 4,
  },
  thumbnail: { borderRadius: 6, overflow: 'hidden', backgroundColor: colors.panel },
  outline: {
    ...StyleSheet.absoluteFill,
    borderRadius: 6,
    borderWidth: 1.5,
    borderColor: colors.text,
  },
  label: {
    maxWidth: '100%',
    alignItems: 'center',
    paddingHorizontal: 10,
    paddingVertical: 3,
    borderRadius: 6,
    backgroundColor: colors.chip,
  },
  time: { fontVariant: ['tabular-nums'] },
});
