import { memo } from 'react';
import { getDuration } from '@/services/dates';
import { CardDuration, CardProgress } from './badges';
import { VideoCardBase, type VideoCardBaseProps } from './VideoCardBase';

interface Props extends VideoCardBaseProps {
  /** `duration` and `watchProgress` are in seconds. */
  duration?: number;
  watchProgress?: number;
}

export const VideoCardVod = memo(function VideoCardVod({
  duration = 0,
  watchProgress = 0,
  ...card
}: Props) {
  return (
    <VideoCardBase {...card} badgeLabel={duration > 0 ? getDuration(duration, true) : undefined}>
      {duration > 0 && watchProgress > 0 && (
        <CardProgress duration={duration} watchProgress={watchProgress} />
      )}
      <CardDuration duration={duration} half={card.half} />
    </VideoCardBase>
  );
});
