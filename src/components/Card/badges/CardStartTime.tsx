/*
 * Draws a `CardBadge` with the formatted start in place of an icon name; a missing start is
 * formatted as 0, the epoch.
 */
import { memo } from 'react';
import { getDateTime } from '../../../services/dates';
import { type BadgeStyles, CardBadge } from './CardBadge';

interface Props extends BadgeStyles {
  /** Milliseconds since the epoch. */
  startDate?: number;
  half?: boolean;
}

export const CardStartTime = memo(function CardStartTime({ startDate = 0, ...props }: Props) {
  return <CardBadge {...props} icon={getDateTime(startDate)} />;
});
