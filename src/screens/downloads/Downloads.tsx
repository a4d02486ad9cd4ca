import { memo, useCallback, useMemo, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { AccessTypes, type ContentItem, EContentType } from '@/api/contentModel';
import { white } from '@/assets/colours';
import { GRID_COLUMNS } from '@/components/catalogue/Card';
import { SectionListPure } from '@/components/catalogue/SectionList';
import { DetailedCard } from '@/components/collections/DetailedCard';
import { withScreenWrapper } from '@/components/shell/ScreenWrapper';
import { StyleMetrics } from '@/components/ui/StyleMetrics';
import { Screens } from '@/config/screens';
import { navigateToVideo, type ScreenComponentProps } from '@/navigation';
import { isTablet } from '@/services/utilities';
import { DownloadManager } from '@/store/download/DownloadManager';
import { DownloadSelectors } from '@/store/download/selectors';
import { DownloadStates } from '@/store/download/types';
import { useAppSelector, useAppStore } from '@/store/hooks';

const NO_RESULTS = {
  title: 'noResultsDownloads',
  description: 'noResultsDownloadsDescription',
  icon: 'DownloadIcon',
  action: undefined,
  showOffline: false,
  showDownloads: false,
} as const;

const getDownload = DownloadSelectors.makeGetItemById();

type RowProps = Pick<ContentItem, 'id' | 'title' | 'description' | 'duration' | 'thumbnailUrl'> & {
  componentId: string;
  hasSeparator: boolean;
};

const Row = memo(function Row({ componentId, hasSeparator, ...video }: RowProps) {
  const store = useAppStore();
  const { id } = video;

  function play() {
    // An unfinished download has no copy to play yet, so it is streamed.
    const shouldPlayOffline =
      getDownload(store.getState(), id)?.downloadState === DownloadStates.DOWNLOADED;
    const adConfig = { iuLevelFour: Screens.DOWNLOADS };
    navigateToVideo(componentId, { id, type: EContentType.VOD, shouldPlayOffline, adConfig });
  }

  return (
    <View style={styles.row}>
      <DetailedCard {...video} accessLevel={AccessTypes.GRANTED} isDownloadable onPress={play} />
      {hasSeparator && <View style={styles.separator} />}
    </View>
  );
});

/** The videos that are on the device or on their way to it. */
export const Downloads = withScreenWrapper(
  ({ componentId }: ScreenComponentProps<typeof Screens.DOWNLOADS>) => {
    const [getDownloads] = useState(DownloadSelectors.makeGetData);
    const downloads = useAppSelector(getDownloads);
    const isFetching = useAppSelector(state => state.download.isFetching);
    const buckets = useMemo(
      () => [{ contentList: downloads.map(item => ({ ...item, type: EContentType.VOD })) }],
      [downloads],
    );
    // The list's own separator would also underline part of a grid's last row.
    const lastRow = Math.floor((downloads.length - 1) / GRID_COLUMNS);
    const renderItem = useCallback(
      ({ item, index }: { item: ContentItem; index: number }) => (
        <Row
          componentId={componentId}
          hasSeparator={index < lastRow * GRID_COLUMNS}
          id={item.id}
          title={item.title}
          description={item.description}
          duration={item.duration}
          thumbnailUrl={item.thumbnailUrl}
        />
      ),
      [componentId, lastRow],
    );

    return (
      <SectionListPure
        componentId={componentId}
        buckets={buckets}
        fetch={DownloadManager.getAllDownloads}
        isFetching={isFetching}
        enableRefresh
        renderItem={renderItem}
        noResults={NO_RESULTS}
        containerStyle={styles.list}
      />
    );
  },
);

const { CONTENT_PADDING, GUTTER_SMALL } = StyleMetrics;

const styles = StyleSheet.create({
  list: {
    paddingTop: 2 * CONTENT_PADDING,
    paddingBottom: CONTENT_PADDING,
    paddingHorizontal: CONTENT_PADDING,
  },
  row: { paddingEnd: isTablet ? StyleMetrics.GUTTER : 0 },
  separator: {
    height: 1,
    marginVertical: GUTTER_SMALL,
    backgroundColor: white(0.15),
  },
});
