/*
 * Draws the 4K badge as a secondary `CardBadge`, handing on the caller's props.
 */
import { memo } from 'react';
import { type BadgeStyles, CardBadge } from './CardBadge';

interface Props extends BadgeStyles {
  half?: boolean;
}

export const Card4K = memo(function Card4K(props: Props) {
  return <CardBadge {...props} icon="4K" secondaryBadge />;
});
