import { useCallback, useState } from 'react';
import { View } from 'react-native';
import type { ContentId, EPGChannel } from '@/api/contentModel';
import { PAGE_SIZES } from '@/api/pageSizes';
import { useOnMount } from '@/components/hooks/useOnMount';
import { CATALOGUE_ABSENCE, useOnReturn } from '@/components/hooks/useOnReturn';
import { ContentLoader } from '@/components/shell/ContentLoader';
import { convertToDay, ONE_DAY } from '@/services/dates';
import { EPGPlayerActions, EPGPlayerSelectors } from '@/store/epgPlayer/slice';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { EPGChannelSelector } from '../EPGChannelSelector';
import { TIMESLOT_DURATION } from '../layout';
import { listStyles } from '../listStyles';
import { EPGProgrammeList } from './EPGProgrammeList';

interface Props {
  /** The channel that is playing. */
  initialChannelId?: ContentId;
  navigateToLiveVideo: (eventId: ContentId) => void;
}

/** From the current half hour to the end of the day after tomorrow. */
function getRequest(now = Date.now()) {
  const midnight = convertToDay(now);
  const from = now - ((now - midnight) % TIMESLOT_DURATION);
  return { from, to: midnight + 3 * ONE_DAY, rpp: PAGE_SIZES.guideInPlayer };
}

/** The guide beside a playing channel: a strip of channels above the selected one's programmes. */
export function EPGVertical({ initialChannelId, navigateToLiveVideo }: Props) {
  const dispatch = useAppDispatch();
  const channels = useAppSelector(EPGPlayerSelectors.getChannelArray);
  const { isFetching, error } = useAppSelector(EPGPlayerSelectors.getState);
  const [selectedId, setSelectedId] = useState<number>();
  const activeId = selectedId ?? Number(initialChannelId);
  const activeChannel = channels.find(({ channelId }) => channelId === activeId);
  const selectChannel = useCallback(({ channelId }: EPGChannel) => setSelectedId(channelId), []);

  function fetchEPGRequest() {
    dispatch(EPGPlayerActions.fetchRequest(getRequest()));
  }
  useOnMount(fetchEPGRequest);
  useOnReturn(fetchEPGRequest, CATALOGUE_ABSENCE);

  return (
    <View style={listStyles.fill}>
      <ContentLoader
        data={channels}
        isLoading={isFetching && channels.length === 0}
        noResults={{
          title: 'noEPGAvailable',
          description: 'noEPGErrorDescription',
          icon: 'epg',
          isSmall: true,
          hasFailed: error,
          action: fetchEPGRequest,
        }}
      >
        <EPGChannelSelector
          activeChannel={activeChannel}
          channels={channels}
          onChannelPress={selectChannel}
        />
        <EPGProgrammeList
          channel={activeChannel}
          isFetching={isFetching}
          navigateToLiveVideo={navigateToLiveVideo}
        />
      </ContentLoader>
    </View>
  );
}
