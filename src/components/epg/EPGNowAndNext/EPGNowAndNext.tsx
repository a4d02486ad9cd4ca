/*
 * Lets the user pick a channel and shows its current programme, with the following one underneath.
 * The selection lives in EPGNowAndNext, which resolves it to a channel object of the latest list
 * before passing it to the strip and to NowAndNext. NowAndNext finds the programme on air by the
 * time from useNow, and both of its touch targets lead to the channel's live stream.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { EContentType, type EPGChannel } from '@/api/contentModel';
import { CardImage, getCardPlaceholder } from '@/components/catalogue/Card';
import { useRealm } from '@/components/contexts/RealmContext';
import { Touchable } from '@/components/ui/Touchable';
import { VLKText } from '@/components/ui/VLKText';
import { navigateToVideoIfHasAccess } from '@/routing/accessGate';
import { getTime } from '@/services/dates';
import { getLabel } from '@/services/translations';
import { EPGChannelSelector } from '../EPGChannelSelector';
import { getChannelKey } from '../layout';
import { useNow } from '../useNow';
import { buildStyles, EPG_NOW_AND_NEXT_IMAGE_HEIGHT, EPG_NOW_AND_NEXT_IMAGE_WIDTH } from './styles';

/**
 * componentId is taken out for navigation, and the remaining props go to EPGChannelSelector
 * unchanged.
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
  // Holds the channel object last pressed, of which only the key is used later. If that channel
  // drops out of the list, the first one is shown instead.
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
 * Treats a programme as lasting from its start up to, but not including, its end, so two adjoining
 * programmes never both match. Placeholders are skipped, and no match gives -1.
 */
function findNowIndex({ programmes }: EPGChannel, now: number) {
  return programmes.findIndex(
    ({ startDate, endDate, placeholder }) => !placeholder && startDate <= now && now < endDate,
  );
}

function NowAndNext({ channel, componentId }: { channel: EPGChannel; componentId: string }) {
  const styles = buildStyles(useRealm().theme);
  const nowIndex = findNowIndex(channel, useNow());
  const current = channel.programmes[nowIndex];
  // Depends on the array being in time order. With no match this would read entry 0, but the
  // return below comes before any use of it.
  const next = channel.programmes[nowIndex + 1];
  if (!current) return null;

  // Opens the stream of the channel, not of a single programme, hence the channel's eventId and
  // key. Without an eventId it does nothing.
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
