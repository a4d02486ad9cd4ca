import { FlashList } from '@shopify/flash-list';
import { memo } from 'react';
import { View } from 'react-native';
import type { ContentId, EPGChannel } from '@/api/contentModel';
import { Loader } from '@/components/ui/Loader';
import { Touchable } from '@/components/ui/Touchable';
import { EPGTransformers } from '@/store/epg/transformers';
import { ExternalEPGCard, type ProgrammeRow, toRows } from '../ExternalEPGCard';
import { listStyles } from '../listStyles';
import { useNow } from '../useNow';

interface Props {
  channel?: EPGChannel;
  isFetching: boolean;
  navigateToLiveVideo: (eventId: ContentId) => void;
}

/** A channel's programmes. The one on air plays the channel. */
export const EPGProgrammeList = memo(function EPGProgrammeList({
  channel,
  isFetching,
  navigateToLiveVideo,
}: Props) {
  const now = useNow();
  if (!channel) return null;
  const { channelId, eventId } = channel;

  function renderItem({ item }: { item: ProgrammeRow }) {
    const card = <ExternalEPGCard {...item} />;
    if (!item.isLive || !eventId) return card;
    return (
      <Touchable accessibilityRole="button" onPress={() => navigateToLiveVideo(eventId)}>
        {card}
      </Touchable>
    );
  }

  return (
    <View style={listStyles.list}>
      {isFetching ? (
        <Loader />
      ) : (
        <FlashList
          key={channelId}
          data={toRows(EPGTransformers.transformChannelToExternalEPGList(channel), now, true)}
          keyExtractor={row => row.id}
          renderItem={renderItem}
          contentContainerStyle={listStyles.content}
          showsVerticalScrollIndicator={false}
        />
      )}
    </View>
  );
});
