import { memo } from 'react';
import { type BadgeProps, CardBadge } from './CardBadge';
import { styles } from './styles';

export const CardLive = memo(function CardLive({ containerStyle, ...props }: BadgeProps) {
  return <CardBadge {...props} icon="Live" containerStyle={[styles.live, containerStyle]} />;
});
