/*
 * Shows the facts of an item as lines: the start for a live item, the duration for any other, and
 * the description.
 */
import { ScrollView } from 'react-native';
import { type ContentItem, isContentLive } from '@/api/contentModel';
import { VideoInfoLine } from '@/components/ui/VideoInfoLine';
import { getDateTime, getDuration } from '@/services/dates';
import { styles } from './styles';

export function VideoInformation({ content }: { content: ContentItem }) {
  // A missing or zero start or duration is passed on as null, so neither is formatted as a date or
  // a length. Scrolling is enabled only when there is a description.
  const { startDate, duration, description } = content;
  return (
    <ScrollView
      tabIndex={0}
      scrollEnabled={Boolean(description)}
      contentContainerStyle={styles.information}
    >
      {isContentLive(content) ? (
        <VideoInfoLine label="startDate" value={startDate ? getDateTime(startDate) : null} />
      ) : (
        <VideoInfoLine label="duration" value={duration ? getDuration(duration, true) : null} />
      )}
      <VideoInfoLine label="description" value={description} />
    </ScrollView>
  );
}
