import type { RefObject } from 'react';
import { View } from 'react-native';
import {
  type ContentBucket,
  type ContentItem,
  type EPGChannelItem,
  isContentEPG,
} from '@/api/contentModel';
import { useRealm } from '@/components/contexts/RealmContext';
import type { EmbeddedPlayer } from '@/components/player/VideoEmbed';
import { ProgressiveImage } from '@/components/ui/Image';
import { VLKText } from '@/components/ui/VLKText';
import { getLabel } from '@/services/translations';
import type { AdConfig } from '@/store/video/types';
import { getCategoryInfo } from '../layout';
import { buildStyles, LOGO_WIDTH } from './styles';

interface Props {
  adConfig?: AdConfig;
  bucketId: string;
  bucketTitle: string;
  bucketType: string;
  categories?: ContentBucket['categories'];
  channels: ContentItem[];
  componentId: string;
  fetchNext: () => void;
  isBucketEPG: boolean;
  isFetching?: boolean;
  isFetchingNext?: boolean;
  /** Milliseconds. */
  maxProgrammeWindow?: number;
  moreDataAvailable?: boolean;
  playerRef?: RefObject<EmbeddedPlayer | null>;
}

const getProgramme = ({ programmes }: EPGChannelItem, now: number) =>
  programmes.find(({ startDate, endDate }) => startDate <= now && now < endDate);

/** The place of a section's programme guide: its channels with what is on, until there is a grid. */
export function EPGPlayer({ bucketTitle, categories, channels }: Props) {
  const styles = buildStyles(useRealm().theme);
  const shown = channels.filter(isContentEPG);
  const now = Date.now();

  return (
    <View style={styles.guide}>
      {!!bucketTitle && (
        <VLKText style={styles.title} accessibilityRole="header">
          {bucketTitle.toUpperCase()}
        </VLKText>
      )}
      {shown.map((channel, index) => {
        const category = getCategoryInfo(categories, shown, index);
        return (
          <View key={channel.id}>
            {category.isFirst && (
              <VLKText style={styles.category}>{category.title || getLabel('favourites')}</VLKText>
            )}
            <View style={styles.channel}>
              <ProgressiveImage
                source={{ uri: channel.logoUrl ?? '' }}
                width={LOGO_WIDTH}
                height={LOGO_WIDTH / 2}
                resizeMode="contain"
              />
              <View style={styles.texts}>
                <VLKText numberOfLines={1} style={styles.programme}>
                  {getProgramme(channel, now)?.episode ?? channel.name}
                </VLKText>
                <VLKText numberOfLines={1} style={styles.name}>
                  {channel.name}
                </VLKText>
              </View>
            </View>
          </View>
        );
      })}
    </View>
  );
}
