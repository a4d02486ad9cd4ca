/*
 * Turns one channel's programmes into cells placed by time: a date less `from`, passed through
 * `toWidth`, is an x on the timeline. The list is deduplicated and sorted once per programme
 * array, then cut down to the cells that touch the given x range, and skeletons fill the space on
 * both sides of it. A press returns through `onPress`, which joins the programme with its channel
 * for the owner.
 */
import { memo, useMemo } from 'react';
import { View } from 'react-native';
import type { EPGProgrammeItem } from '@/api/contentModel';
import { useRealm } from '@/components/contexts/RealmContext';
import { useStableCallback } from '@/components/hooks/useStableCallback';
import { getProgrammeId } from '@/store/content/programmes';
import { uniqueBy } from '@/store/lists';
import { canCatchUp } from '../canCatchUp';
import { EPGProgramme } from '../EPGProgramme';
import {
  type ChannelRow,
  EPG_SIDEBAR_SEPARATOR_WIDTH,
  type EPGTimes,
  getCustomisation,
  isEPGWithinBucket,
  toWidth,
} from '../layout';
import { buildStyles } from './styles';
import type { EPGProps } from './types';

interface Props
  extends Pick<ChannelRow, 'channel' | 'category' | 'top'>,
    Pick<EPGProps, 'onProgrammePress'> {
  times: EPGTimes;
  /** The x range in which cells are rendered. */
  start: number;
  end: number;
  /** The first x that the sidebar does not cover. */
  edge: number;
}

/** Where programmes overlap, the later one is on top, or the shorter of two that start together. */
const getRenderable = (programmes: EPGProgrammeItem[]) =>
  uniqueBy(programmes, getProgrammeId)
    .filter(({ startDate, endDate }) => endDate > startDate)
    .sort((one, other) => one.startDate - other.startDate || other.endDate - one.endDate);

/** The programmes of one channel. */
export const EPGRow = memo(function EPGRow(props: Props) {
  const { channel, category, top, times, start, end, edge } = props;
  const { now, from, toTillMidnight } = times;
  const { highlightLiveCards, showPlayIcon } = getCustomisation();
  const styles = buildStyles(useRealm().theme);
  // The ids serve as React keys below, so duplicates have to be gone by then. `sort` works on the
  // copy that `filter` made, which leaves the channel's own array in its order.
  const programmes = useMemo(() => getRenderable(channel.programmes), [channel.programmes]);
  // What ended before the timeline can never be scrolled out from under the sidebar.
  const firstX = Math.max(start, -EPG_SIDEBAR_SEPARATOR_WIDTH);
  // Touching the range is enough: at 240 an hour and with a timeline from 14:00, a programme from
  // 14:30 to 16:00 spans 120 to 480 and is kept for a range that starts at 400.
  const rendered = programmes.filter(
    ({ startDate, endDate }) =>
      startDate <= toTillMidnight &&
      toWidth(endDate - from) > firstX &&
      toWidth(startDate - from) < end,
  );

  // `isLive` is passed in by the cell and not worked out again here, so the owner gets the value
  // the cell was given.
  const onPress = useStableCallback((programme: EPGProgrammeItem, isLive: boolean) => {
    const { id, startDate, endDate, description, thumbnailUrl, vodId, episode } = programme;
    props.onProgrammePress({
      id,
      startDate,
      endDate,
      description,
      thumbnailUrl,
      vodId,
      title: episode,
      isLive,
      channelId: channel.channelId,
      channelName: channel.name,
      channelLogoUrl: channel.logoUrl,
      eventId: channel.eventId,
      category,
      categoryId: isEPGWithinBucket(channel) ? channel.categoryId : undefined,
    });
  });

  return (
    <View style={[styles.row, { top }]}>
      {start > 0 && <View style={[styles.skeleton, { start: 0, width: start }]} />}
      <View style={[styles.skeleton, { start: end, end: 0 }]} />
      {rendered.map(programme => {
        const { startDate, endDate } = programme;
        // A cell that the edge cuts through receives it; the others get 0, so a new edge leaves
        // their props unchanged. With an edge at 170, a cell from -120 to 240 gets 170 and its
        // neighbour from 240 on gets 0.
        const isAtEdge = toWidth(startDate - from) < edge && edge < toWidth(endDate - from);
        return (
          <EPGProgramme
            key={getProgrammeId(programme)}
            programme={programme}
            channelName={channel.name}
            from={from}
            to={toTillMidnight}
            edge={isAtEdge ? edge : 0}
            isLive={startDate < now && now < endDate}
            highlightLiveCards={highlightLiveCards}
            showPlayIcon={
              showPlayIcon || canCatchUp(startDate, now) || (startDate <= now && now < endDate)
            }
            onPress={onPress}
          />
        );
      })}
    </View>
  );
});
