import { memo } from 'react';
import { getDuration } from '@/services/dates';
import { type BadgeProps, CardBadge } from './CardBadge';

interface Props extends BadgeProps {
  /** Seconds. */
  duration?: number;
}

export const CardDuration = memo(function CardDuration({ duration = 0, ...props }: Props) {
  return <CardBadge {...props} icon={getDuration(duration)} />;
});
