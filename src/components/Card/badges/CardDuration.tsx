/*
 * Draws a `CardBadge` with the formatted duration in place of an icon name; a missing duration
 * counts as 0 seconds.
 */
import { memo } from 'react';
import { getDuration } from '../../../services/dates';
import { type BadgeStyles, CardBadge } from './CardBadge';

interface Props extends BadgeStyles {
  /** Seconds. */
  duration?: number;
  half?: boolean;
}

export const CardDuration = memo(function CardDuration({ duration = 0, ...props }: Props) {
  return <CardBadge {...props} icon={getDuration(duration)} />;
});
