/*
 * Draws one programme as a cell on the guide's timeline. The parent supplies the programme, the
 * ends of the timeline, the sidebar's edge and whether the programme is live; getCellLayout turns
 * these into position, width and text inset. A placeholder becomes an empty box, and any other
 * programme a button with title, rating, times and, where there is room, an icon. A press hands
 * the programme and its live state back to the parent.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import type { ContentId, EPGChannel, EPGProgrammeItem } from '@/api/contentModel';
import { white } from '@/assets/colours';
import { ContentTag } from '@/components/catalogue/ContentTag';
import { useRealm } from '@/components/contexts/RealmContext';
import { Icons } from '@/components/ui/Icon';
import { perTheme } from '@/components/ui/perTheme';
import { StyleMetrics } from '@/components/ui/StyleMetrics';
import { Touchable } from '@/components/ui/Touchable';
import { VLKText } from '@/components/ui/VLKText';
import { getTime, ONE_DAY } from '@/services/dates';
import {
  EPG_CHANNEL_HEIGHT,
  EPG_MIN_CONTENT_OFFSET,
  EPG_PROGRAMME_SPACING,
  toWidth,
} from './layout';

/**
 * What a press on a programme tells the guide's owner: the programme's own fields plus those of
 * its channel. EPGPlayer decides from isLive, eventId, startDate and vodId what to open.
 */
export interface EPGProgrammePress
  extends Pick<
    EPGProgrammeItem,
    'id' | 'startDate' | 'endDate' | 'description' | 'thumbnailUrl' | 'vodId'
  > {
  title?: string;
  isLive: boolean;
  channelId: EPGChannel['channelId'];
  channelName: string;
  channelLogoUrl?: string;
  eventId?: ContentId;
  /** The title of the channel's category. */
  category?: string;
  /** Set only for the channels of a bucket. */
  categoryId?: ContentId;
}

/**
 * memo compares these one by one with Object.is, so the programme object and onPress must keep
 * their identity between renders, or the cell renders again.
 */
interface Props {
  programme: EPGProgrammeItem;
  channelName: string;
  /** The times at both ends of the timeline. */
  from: number;
  to: number;
  /** The x before which the cell is hidden by the sidebar. */
  edge: number;
  isLive: boolean;
  highlightLiveCards: boolean;
  showPlayIcon: boolean;
  /**
   * Receives the programme as an argument, so one function can serve many cells.
   */
  onPress: (programme: EPGProgrammeItem, isLive: boolean) => void;
}

/** One cell. It takes no clock, so that a minute tick re-renders only the cells that change. */
export const EPGProgramme = memo(function EPGProgramme({
  programme,
  channelName,
  from,
  to,
  edge,
  isLive,
  highlightLiveCards,
  showPlayIcon,
  onPress,
}: Props) {
  const styles = buildStyles(useRealm().theme);
  const { episode, startDate, endDate, contentRating, placeholder } = programme;
  // Runs for placeholders too, since they fill their time span on the timeline like other cells.
  const { x, width, inset, hasRoomForIcon } = getCellLayout(programme, from, to, edge);
  const cellStyle = [styles.cell, { start: x, width }];
  const boxStyle = [styles.box, isLive && highlightLiveCards && styles.live];

  // No button and no text, so there is nothing to press or to read out.
  if (placeholder) {
    return (
      <View style={cellStyle}>
        <View style={boxStyle} />
      </View>
    );
  }

  // Used both as visible text and as the end of the accessibility label, where a missing episode
  // is filtered out together with its comma.
  const times = `${getTime(startDate)} - ${getTime(endDate)}`;
  return (
    <View style={cellStyle}>
      <Touchable
        accessibilityRole="button"
        accessibilityLabel={[episode, channelName, times].filter(Boolean).join(', ')}
        onPress={() => onPress(programme, isLive)}
        style={boxStyle}
      >
        <View style={[styles.content, { start: inset }]}>
          <VLKText numberOfLines={1} style={styles.title}>
            {episode}
          </VLKText>
          <View style={styles.details}>
            {!!contentRating?.rating && (
              <ContentTag
                text={contentRating.rating}
                isLast
                containerStyle={styles.rating}
                textStyle={styles.ratingText}
              />
            )}
            <VLKText numberOfLines={1} style={styles.times}>
              {times}
            </VLKText>
            {showPlayIcon && hasRoomForIcon && (
              <View style={isLive ? styles.playIcon : styles.catchUpIcon}>
                {isLive ? (
                  <Icons.Play width={6} height={6} />
                ) : (
                  <Icons.WatchFromBeginning width={12} height={12} />
                )}
              </View>
            )}
          </View>
        </View>
      </Touchable>
    </View>
  );
});

/**
 * Measured from the text's inset, not from the cell's start, so a long cell loses its icon once
 * most of it has slid under the sidebar.
 */
const MIN_ROOM_FOR_ICON = 100;

/** Places a programme on the timeline between `from`, at x = 0, and `to`. */
export function getCellLayout(
  { startDate, endDate, placeholder }: EPGProgrammeItem,
  from: number,
  to: number,
  edge = 0,
) {
  // A date that is years off must not produce a view that is too wide to render.
  const start = Math.max(startDate, from - ONE_DAY);
  // Subtracts the clamped start, so that the cell still ends at the right place. If a programme
  // began ten days before `from`, its cell starts one day before `from`, and the width counts from
  // there.
  const width = toWidth(Math.min(endDate, to + ONE_DAY) - start);
  // Negative for a programme that began before the timeline does.
  const x = toWidth(start - from);
  // The text of a programme that began before the visible part of the timeline starts at its edge.
  const inset = Math.max(EPG_MIN_CONTENT_OFFSET, placeholder ? 0 : Math.round(edge - x));
  // With x = -40 and edge = 80 the inset is 120: a cell 240 wide has 120 left and shows the icon,
  // one 220 wide has exactly 100 left and does not.
  return { x, width, inset, hasRoomForIcon: width - inset > MIN_ROOM_FOR_ICON };
}

const { FONT_SIZE_SMALLER, FONT_SIZE_SMALLEST, WHITE_COLOR } = StyleMetrics;

/**
 * The radius is half the size, which makes a circle. `as const` keeps values such as 'center' as
 * literal types, which the style types require after the spread.
 */
const icon = {
  width: 16,
  height: 16,
  borderRadius: 8,
  alignItems: 'center',
  justifyContent: 'center',
  opacity: 0.8,
} as const;

/**
 * The cell paints the theme's background beneath its translucent box, covering the offline card
 * behind the row. `live` comes after `box` in the style array and so replaces its colour.
 * `details` is at least as high as the icon, so the row keeps its height when the icon is left
 * out.
 */
const buildStyles = perTheme(({ colors, fonts }) =>
  StyleSheet.create({
    cell: {
      position: 'absolute',
      height: EPG_CHANNEL_HEIGHT,
      padding: EPG_PROGRAMME_SPACING,
      backgroundColor: colors.background,
    },
    box: {
      flex: 1,
      borderRadius: StyleMetrics.BORDER_RADIUS,
      backgroundColor: white(0.15),
      overflow: 'hidden',
    },
    live: { backgroundColor: white(0.3) },
    // Padding would make a short programme wider than its time.
    content: { position: 'absolute', top: 8, bottom: 8, end: 6, gap: 4, alignItems: 'flex-start' },
    title: {
      maxWidth: '100%',
      color: WHITE_COLOR,
      fontFamily: fonts.primaryName,
      fontSize: FONT_SIZE_SMALLER,
      lineHeight: 1.4 * FONT_SIZE_SMALLER,
    },
    details: {
      maxWidth: '100%',
      minHeight: icon.height,
      flexDirection: 'row',
      alignItems: 'center',
      gap: StyleMetrics.GUTTER_X_SMALL,
    },
    rating: { paddingVertical: 1, backgroundColor: white(0.2) },
    ratingText: {
      color: WHITE_COLOR,
      fontSize: FONT_SIZE_SMALLEST,
      lineHeight: 1.4 * FONT_SIZE_SMALLEST,
    },
    times: {
      flexShrink: 1,
      color: white(0.8),
      fontFamily: fonts.secondaryName,
      fontSize: FONT_SIZE_SMALLEST,
    },
    playIcon: { ...icon, borderWidth: StyleSheet.hairlineWidth, borderColor: WHITE_COLOR },
    catchUpIcon: { ...icon, backgroundColor: colors.primary },
  }),
);
