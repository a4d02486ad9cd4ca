/*
 * Draws the Live badge; the caller's `containerStyle` comes last and so wins over the badge's own.
 */
import { memo } from 'react';
import { type BadgeStyles, CardBadge } from './CardBadge';
import { styles } from './styles';

interface Props extends BadgeStyles {
  half?: boolean;
}

export const CardLive = memo(function CardLive({ containerStyle, ...props }: Props) {
  return <CardBadge {...props} icon="Live" containerStyle={[styles.live, containerStyle]} />;
});
