/*
 * Renders a bucket's channels as a plain list, with a category heading above the first channel of
 * each group. Each row shows the logo, the programme on air and the channel name. Nothing in it
 * reacts to a press, and the bucket is its only input.
 */
import { memo } from 'react';
import { View } from 'react-native';
import { type ContentBucket, type EPGChannelItem, isContentEPG } from '@/api/contentModel';
import { useRealm } from '@/components/contexts/RealmContext';
import { useBucketTitle } from '@/components/contexts/SectionContext';
import { ProgressiveImage } from '@/components/ui/Image';
import { VLKText } from '@/components/ui/VLKText';
import { getLabel } from '@/services/translations';
import { getCategoryInfo } from '../layout';
import { buildStyles, LOGO_WIDTH } from './styles';

/**
 * The end is exclusive, so a programme that ends at this very moment has already given way to its
 * successor. Without a match the row shows the channel name in place of the episode.
 */
const getCurrentProgramme = ({ programmes }: EPGChannelItem, now: number) =>
  programmes.find(({ startDate, endDate }) => startDate <= now && now < endDate);

/** A stand-in for the programme guide grid: it lists the channels and their current programmes. */
export const EPGPlayer = memo(function EPGPlayer({ bucket }: { bucket: ContentBucket }) {
  const title = useBucketTitle(bucket);
  const styles = buildStyles(useRealm().theme);
  const channels = bucket.contentList.filter(isContentEPG);
  // One reading serves all rows, so they agree on the time. No timer runs here: the programmes
  // shown are those of the last render.
  const now = Date.now();

  return (
    <View style={styles.guide}>
      {!!title && (
        <VLKText style={styles.title} accessibilityRole="header">
          {title.toUpperCase()}
        </VLKText>
      )}
      {channels.map((channel, index) => {
        // The index belongs to the filtered list, so that list must be passed along with it, not
        // bucket.contentList. A category without a title is headed as the favourites.
        const category = getCategoryInfo(bucket.categories, channels, index);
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
                  {getCurrentProgramme(channel, now)?.episode ?? channel.name}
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
});
