import { memo } from 'react';
import { getDateTime } from '@/services/dates';
import { getLabel } from '@/services/translations';
import { CardLive, CardStartTime } from './badges';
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
  // An event can be announced before its date is known.
  const startTime = live || startDate === undefined ? undefined : getDateTime(startDate);
  return (
    <VideoCardBase {...card} badgeLabel={live ? getLabel('live') : startTime}>
      {live && <CardLive half={card.half} />}
      {startTime && <CardStartTime startDate={startDate} half={card.half} />}
    </VideoCardBase>
  );
});
