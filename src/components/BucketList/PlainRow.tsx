/*
 * Renders a titled, horizontally scrolling row of video cards. The card size and the placeholder
 * are worked out once for the row, while the kind of card is chosen for each item.
 */
import { FlatList, View } from 'react-native';
import {
  AccessTypes,
  type ContentBucket,
  type ContentItem,
  isContentLive,
  type RowTypeData,
} from '../../api/contentModel';
import type { AdConfig } from '../../store/video/types';
import { getCardDimension, getCardPlaceholder, VideoCardLive, VideoCardVod } from '../Card';
import { StyleMetrics } from '../StyleMetrics';
import { VLKText } from '../VLKText';

interface Props
  extends Pick<
    RowTypeData,
    'background' | 'hideMetadata' | 'playlistImageType' | 'rowCount' | 'rowType'
  > {
  adConfig: AdConfig;
  banner: Pick<
    RowTypeData,
    'title' | 'description' | 'primaryCta' | 'secondaryCta' | 'textAlignment'
  >;
  bucketId: string;
  bucketName?: string;
  canFetchMore: boolean;
  componentId: string;
  contentList: ContentItem[];
  fetchNext: () => void;
  isFetchingNext?: boolean;
  /**
   * Goes into both the card size and the placeholder, so that the two agree.
   */
  isPoster: boolean;
  type: ContentBucket['type'];
}

/** Cards side by side, until rows can do more. */
export function Bucket({ contentList, banner, componentId, type, isPoster, adConfig }: Props) {
  // Depends on the row and not on the item, so live and recorded cards in one row are equally
  // large.
  const { width, height } = getCardDimension({ isHorizontal: true, isPoster, type });
  const placeholder = getCardPlaceholder({ isPoster });
  return (
    <View style={{ marginVertical: 10 }}>
      <VLKText style={{ color: 'white', fontSize: StyleMetrics.FONT_SIZE_TITLE, padding: 20 }}>
        {banner.title?.toUpperCase()}
      </VLKText>
      <FlatList
        horizontal
        data={contentList}
        keyExtractor={item => String(item.id)}
        contentContainerStyle={{ paddingHorizontal: 15 }}
        renderItem={({ item }) => {
          // Chosen per item, so one list can mix both kinds of card.
          const Card = isContentLive(item) ? VideoCardLive : VideoCardVod;
          // The item is spread first, so the props after it win over fields of the same name. An
          // item without an access level is treated as GRANTED.
          return (
            <Card
              {...item}
              accessLevel={item.accessLevel ?? AccessTypes.GRANTED}
              adConfig={adConfig}
              componentId={componentId}
              cardWidth={width}
              cardHeight={height}
              placeholder={placeholder}
            />
          );
        }}
      />
    </View>
  );
}
