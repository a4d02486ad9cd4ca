import { memo } from 'react';
import { getLabel } from '@/services/translations';
import { type BadgeProps, CardBadge } from './CardBadge';

interface Props extends BadgeProps {
  vodCount?: number;
}

/** Returns a label such as "12 videos", or false for an empty playlist. */
export const getVideoCount = (vodCount = 0) =>
  vodCount > 0 &&
  getLabel(vodCount > 1 ? 'videoCountPlural' : 'videoCount', { vodCount: String(vodCount) });

export const CardVideoCount = memo(function CardVideoCount({ vodCount, ...props }: Props) {
  const text = getVideoCount(vodCount);
  return text && <CardBadge {...props} icon={text.toUpperCase()} />;
});
