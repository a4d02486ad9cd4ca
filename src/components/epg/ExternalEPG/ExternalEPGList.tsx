import { FlashList } from '@shopify/flash-list';
import { useMemo } from 'react';
import { View } from 'react-native';
import { ContentLoader } from '@/components/shell/ContentLoader';
import { NextPageFooter } from '@/components/ui/NextPageFooter';
import { ExternalEPGTabs } from '@/store/externalEPG/tabs';
import type { ExternalEPGItem } from '@/store/externalEPG/types';
import { ExternalEPGCard, toRows } from '../ExternalEPGCard';
import { listStyles } from '../listStyles';
import { useNow } from '../useNow';

interface Props {
  activeTab: ExternalEPGTabs;
  data: ExternalEPGItem[];
  isFetching: boolean;
  isFetchingNext: boolean;
  hasNextPageFailed: boolean;
  onEndReached: () => void;
  /** Set when the last request has failed. */
  retry?: () => void;
}

export function ExternalEPGList({
  activeTab,
  data,
  isFetching,
  isFetchingNext,
  hasNextPageFailed,
  onEndReached,
  retry,
}: Props) {
  const now = useNow();
  const rows = useMemo(
    () => toRows(data, now, activeTab !== ExternalEPGTabs.TODAY),
    [data, now, activeTab],
  );
  return (
    <View style={listStyles.fill}>
      <ContentLoader
        data={data}
        isLoading={isFetching}
        noResults={{
          title: 'noResultsExternalEPG',
          description: 'noResultsExternalEPGDescription',
          icon: 'epg',
          isSmall: true,
          hasFailed: Boolean(retry),
          action: retry,
        }}
      >
        <FlashList
          key={activeTab}
          tabIndex={0}
          data={rows}
          keyExtractor={row => row.id}
          renderItem={({ item }) => <ExternalEPGCard {...item} />}
          onEndReached={hasNextPageFailed ? undefined : onEndReached}
          ListFooterComponent={
            <NextPageFooter
              showsLoader={isFetchingNext}
              hasFailed={hasNextPageFailed}
              onRetry={onEndReached}
            />
          }
          contentContainerStyle={listStyles.content}
          showsVerticalScrollIndicator={false}
        />
      </ContentLoader>
    </View>
  );
}
