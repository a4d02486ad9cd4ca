import { memo } from 'react';
import { View } from 'react-native';
import { ButtonDownload } from '@/components/downloads/ButtonDownload';
import { useDownloadsEnabled } from '@/components/downloads/useDownloadsEnabled';
import { getDuration } from '@/services/dates';
import { CardDuration, CardProgress, hasProgress } from './badges';
import { styles } from './styles';
import { VideoCardBase, type VideoCardBaseProps } from './VideoCardBase';

interface Props extends VideoCardBaseProps {
  /** `duration` and `watchProgress` are in seconds. */
  duration?: number;
  watchProgress?: number;
  isDownloadable?: boolean;
}

export const VideoCardVod = memo(function VideoCardVod({
  duration = 0,
  watchProgress = 0,
  isDownloadable = false,
  ...card
}: Props) {
  const hasButton = useDownloadsEnabled() && isDownloadable;
  const video = (
    <VideoCardBase
      {...card}
      hasCornerButton={hasButton}
      badgeLabel={duration > 0 ? getDuration(duration, true) : undefined}
    >
      {hasProgress(duration, watchProgress) && (
        <CardProgress duration={duration} watchProgress={watchProgress} />
      )}
      <CardDuration duration={duration} half={card.half} />
    </VideoCardBase>
  );
  // A button cannot contain a button, so the two are siblings.
  return (
    <View>
      {video}
      {hasButton && <ButtonDownload id={card.id} title={card.title} style={styles.download} />}
    </View>
  );
});
