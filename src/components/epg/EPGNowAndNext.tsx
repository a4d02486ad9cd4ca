/*
 * Shows a strip of channels and, below it, what the selected channel is airing and what follows.
 * EPGNowAndNext keeps the selection in state, matches it by key against the channels of the
 * current render and hands the result to both the strip and NowAndNext. NowAndNext compares that
 * channel's programmes with the time from useNow and draws nothing when none is on air. A press on
 * the image or on the current programme opens the channel's live stream through the access gate.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { EContentType, type EPGChannel } from '@/api/contentModel';
import { mix, white } from '@/assets/colours';
import { CardImage, getCardPlaceholder } from '@/components/catalogue/Card';
import { useRealm } from '@/components/contexts/RealmContext';
import { perTheme } from '@/components/ui/perTheme';
import { StyleMetrics } from '@/components/ui/StyleMetrics';
import { Touchable } from '@/components/ui/Touchable';
import { VLKText } from '@/components/ui/VLKText';
import { navigateToVideoIfHasAccess } from '@/routing/accessGate';
import { getTime } from '@/services/dates';
import { getLabel } from '@/services/translations';
import { isTablet } from '@/services/utilities';
import { EPGChannelSelector } from './EPGChannelSelector';
import { getChannelKey } from './layout';
import { useNow } from './useNow';

/**
 * Everything except componentId travels on to EPGChannelSelector through the rest object, so a
 * prop added here reaches the strip as well.
 */
interface Props {
  channels: readonly EPGChannel[];
  componentId: string;
  fetchNext?: () => void;
  moreDataAvailable?: boolean;
}

/** A strip of channels and, for the selected one, the programme on air and the next one. */
export function EPGNowAndNext({ componentId, ...selector }: Props) {
  const { channels } = selector;
  // The initial value counts on the first render only. If the list is empty then, the selection
  // stays undefined, and the fallback below picks the first channel once some arrive.
  const [selected, setSelected] = useState(channels[0]);
  const selectedKey = selected && getChannelKey(selected);
  // Looked up again, because newly fetched programmes come with a new channel object.
  const activeChannel =
    channels.find(channel => getChannelKey(channel) === selectedKey) ?? channels[0];

  return (
    <>
      <EPGChannelSelector
        {...selector}
        activeChannel={activeChannel}
        onChannelPress={setSelected}
      />
      {activeChannel && <NowAndNext channel={activeChannel} componentId={componentId} />}
    </>
  );
}

/**
 * The start counts as inside and the end as outside: when one programme ends at 20:00 and another
 * starts at 20:00, only the second matches at exactly 20:00. Returns -1 when nothing is on air.
 */
function findNowIndex({ programmes }: EPGChannel, now: number) {
  return programmes.findIndex(
    ({ startDate, endDate, placeholder }) => !placeholder && startDate <= now && now < endDate,
  );
}

function NowAndNext({ channel, componentId }: { channel: EPGChannel; componentId: string }) {
  // The hooks stay above the early return, because React needs the same hooks to run on each
  // render.
  const styles = buildStyles(useRealm().theme);
  const nowIndex = findNowIndex(channel, useNow());
  const current = channel.programmes[nowIndex];
  // This is simply the following array entry, so it relies on the programmes being in time order.
  // It is undefined after the last one, and the lower block is then left out.
  const next = channel.programmes[nowIndex + 1];
  // An index of -1 reads undefined from the array and ends here.
  if (!current) return null;

  // Shared by the image and the text. A channel without an eventId has no stream to open, so the
  // press does nothing.
  function watch() {
    if (!channel.eventId) return;
    navigateToVideoIfHasAccess(componentId, {
      id: channel.eventId,
      type: EContentType.LIVE,
      relatedVideoPayload: { type: 'EPG', id: getChannelKey(channel) },
    });
  }

  return (
    <View style={styles.row}>
      {/* Screen readers get the button beside it. */}
      <Touchable onPress={watch} aria-hidden focusable={false}>
        <CardImage
          width={EPG_NOW_AND_NEXT_IMAGE_WIDTH}
          height={EPG_NOW_AND_NEXT_IMAGE_HEIGHT}
          thumbnailUrl={current.thumbnailUrl}
          placeholder={getCardPlaceholder({ isPoster: false, isPlaylist: false })}
        />
      </Touchable>
      <View style={styles.texts}>
        <Touchable onPress={watch} accessibilityRole="button">
          <VLKText style={[styles.label, styles.now]}>{getLabel('now')}</VLKText>
          <VLKText numberOfLines={1} style={styles.episode}>
            {current.episode}
          </VLKText>
        </Touchable>
        {next && (
          <View accessible>
            <VLKText style={styles.label}>
              {`${getLabel('next')} `}
              <VLKText style={styles.time}>{getTime(next.startDate)}</VLKText>
            </VLKText>
            <VLKText numberOfLines={1} style={styles.episode}>
              {next.episode}
            </VLKText>
          </View>
        )}
      </View>
    </View>
  );
}

/**
 * On a tablet the image becomes 160 * 1.5 = 240 wide and 92 * 1.5 = 138 high.
 */
const SCALE = isTablet ? 1.5 : 1;
const EPG_NOW_AND_NEXT_IMAGE_WIDTH = 160 * SCALE;
const EPG_NOW_AND_NEXT_IMAGE_HEIGHT = 92 * SCALE;

/**
 * Later entries of a style array win, so `now` only has to replace the colour of `label`. The
 * nested `time` text inherits its font from the label around it.
 */
const buildStyles = perTheme(({ colors, fonts }) =>
  StyleSheet.create({
    row: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: StyleMetrics.GUTTER_SMALL,
      paddingTop: StyleMetrics.GUTTER_SMALL,
      paddingHorizontal: StyleMetrics.CONTENT_PADDING,
    },
    texts: { flex: 1, gap: StyleMetrics.GUTTER_X_SMALL * SCALE },
    label: {
      color: white(0.8),
      fontFamily: fonts.secondaryName,
      fontSize: StyleMetrics.FONT_SIZE_SMALLER,
    },
    now: { color: colors.primary },
    time: { color: mix(colors.secondary, StyleMetrics.BLACK_COLOR, 0.2) },
    episode: {
      color: StyleMetrics.WHITE_COLOR,
      fontFamily: fonts.primaryName,
      fontSize: StyleMetrics.FONT_SIZE_SMALL,
      lineHeight: 1.4 * StyleMetrics.FONT_SIZE_SMALL,
    },
  }),
);
