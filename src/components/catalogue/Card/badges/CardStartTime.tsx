import { memo } from 'react';
import { getDateTime } from '@/services/dates';
import { type BadgeProps, CardBadge } from './CardBadge';

interface Props extends BadgeProps {
  /** Milliseconds since the epoch. */
  startDate?: number;
}

export const CardStartTime = memo(function CardStartTime({ startDate = 0, ...props }: Props) {
  return <CardBadge {...props} icon={getDateTime(startDate)} />;
});
