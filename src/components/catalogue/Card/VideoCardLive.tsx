import { memo } from 'react';
import { getLabel } from '@/services/translations';
import { CardLive, CardStartTime, getStartTime } from './badges';
import { VideoCardBase, type VideoCardBaseProps } from './VideoCardBase';

interface Props extends VideoCardBaseProps {
  /** The event is live now. */
  live?: boolean;
  /** Milliseconds since the epoch. */
  startDate?: number;
}

export const VideoCardLive = memo(function VideoCardLive({
  live = false,
  startDate,
  ...card
}: Props) {
  return (
    <VideoCardBase {...card} badgeLabel={live ? getLabel('live') : getStartTime(startDate)}>
      {live ? (
        <CardLive half={card.half} />
      ) : (
        <CardStartTime startDate={startDate} half={card.half} />
      )}
    </VideoCardBase>
  );
});
