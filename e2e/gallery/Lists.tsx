/*
 * Renders a long list of video cards and, separately, the notices for empty and offline states.
 * The address steers the list: its query sets the number of items, the columns and the fetching
 * flags. It is parsed once as the module loads, so other values need a reload. A refresh fetches
 * nothing and only sets a global flag, which can be read from outside the page.
 */
import { View } from 'react-native';
import { AccessTypes, EContentType } from '@/api/contentModel';
import { getCardDimension, getCardPlaceholder, VideoCardVod } from '@/components/catalogue/Card';
import { useDimensions } from '@/components/contexts/DimensionContext';
import { EnhancedFlatList } from '@/components/shell/EnhancedFlatList';
import { NoResults } from '@/components/shell/NoResults';
import { getImageUrl } from './getImageUrl';

const query = new URLSearchParams(location.search);
const kinds = ['mountains', 'sea', 'forest', 'city', 'stadium', 'arena', 'golf', 'stage'];

/**
 * There are 1000 items unless the query says otherwise, and length=0 gives an empty list. The
 * images repeat after 40 items. Every third item has a progress that stays below its duration: the
 * one at index 3 has 60 of 171.
 */
const items = Array.from({ length: Number(query.get('length') ?? 1000) }, (_, index) => ({
  id: index,
  type: EContentType.VOD,
  title: `Video ${index + 1}, which has a title of its own`,
  duration: 60 + 37 * index,
  watchProgress: index % 3 === 0 ? 20 * index : 0,
  thumbnailUrl: getImageUrl(kinds[index % kinds.length] ?? '', index % 40),
}));

/**
 * Computed once for all cards, so the size does not depend on the number of columns.
 */
const { width, height } = getCardDimension({});
const placeholder = getCardPlaceholder({});
/**
 * Only the exact value tablet counts; anything else gives one column without side margins.
 */
const isTablet = query.get('device') === 'tablet';

/** Query parameters such as `&length=0&isFetching=1` show the list's other states. */
export function List() {
  // The 32 makes up for a padding of 16 above and below. A virtualised list needs a bounded height
  // to scroll within itself and to render only a part of its items.
  return (
    <View style={{ height: useDimensions().height - 32, marginHorizontal: isTablet ? 24 : 0 }}>
      <EnhancedFlatList
        data={items}
        numColumns={isTablet ? 3 : 1}
        keyExtractor={item => String(item.id)}
        renderItem={({ item }) => (
          <VideoCardVod
            {...item}
            componentId="gallery"
            accessLevel={AccessTypes.GRANTED}
            cardWidth={width}
            cardHeight={height}
            placeholder={placeholder}
          />
        )}
        onRefresh={() => Object.assign(globalThis, { hasRefreshed: true })}
        isFetching={query.has('isFetching')}
        canFetchMore={query.has('canFetchMore')}
      />
    </View>
  );
}

/**
 * Varies the action: the first notice has a handler but no text for it, the second has neither,
 * and the third has both.
 */
export const EmptyStates = () => (
  <>
    <NoResults description="offlineDescription" icon="search" action={() => {}} />
    <NoResults icon="Disconnected" title="youAreOffline" isSmall description="offlineDescription" />
    <NoResults
      icon="Disconnected"
      title="youAreOffline"
      description="offlineDescriptionWithDownloads"
      actionText="goToDownloads"
      action={() => {}}
    />
  </>
);
