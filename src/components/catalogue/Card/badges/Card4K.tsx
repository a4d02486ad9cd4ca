import { memo } from 'react';
import { type BadgeProps, CardBadge } from './CardBadge';

export const Card4K = memo(function Card4K(props: BadgeProps) {
  return <CardBadge {...props} icon="4K" secondaryBadge />;
});
