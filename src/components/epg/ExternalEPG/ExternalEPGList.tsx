import { FlashList } from '@shopify/flash-list';
import { useMemo } from 'react';
import { View } from 'react-native';
import { type Paging, useNextPage } from '@/components/hooks/useNextPage';
import { ContentLoader } from '@/components/shell/ContentLoader';
import { NextPageFooter } from '@/components/ui/NextPageFooter';
import { ExternalEPGTabs } from '@/store/externalEPG/tabs';
import type { ExternalEPGItem } from '@/store/externalEPG/types';
import { ExternalEPGCard, toRows } from '../ExternalEPGCard';
import { listStyles } from '../listStyles';

interface Props extends Required<Paging> {
  activeTab: ExternalEPGTabs;
  now: number;
  data: ExternalEPGItem[];
  /** Set when the last request has failed. */
  retry?: () => void;
}

export function ExternalEPGList({ activeTab, now, data, retry, ...paging }: Props) {
  const rows = useMemo(
    () => toRows(data, now, activeTab !== ExternalEPGTabs.TODAY),
    [data, now, activeTab],
  );
  const nextPageProps = useNextPage(rows, paging);
  return (
    <View style={listStyles.fill}>
      <ContentLoader
        key={activeTab}
        data={data}
        isLoading={paging.isFetching}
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
          tabIndex={0}
          {...nextPageProps}
          keyExtractor={row => row.id}
          renderItem={({ item }) => <ExternalEPGCard {...item} />}
          ListFooterComponent={
            <NextPageFooter
              showsLoader={paging.isFetchingNext}
              hasFailed={paging.hasNextPageFailed}
              onRetry={paging.onEndReached}
            />
          }
          contentContainerStyle={listStyles.content}
          showsVerticalScrollIndicator={false}
        />
      </ContentLoader>
    </View>
  );
}
