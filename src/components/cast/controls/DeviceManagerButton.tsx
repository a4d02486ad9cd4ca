/*
 * Gives Touchable the defaults of the cast controls; the caller's props come last, so even an
 * explicit undefined, as for hitSlop, replaces one.
 */
import type { ComponentProps } from 'react';
import { StyleMetrics } from '@/components/ui/StyleMetrics';
import { Touchable } from '@/components/ui/Touchable';

export const DeviceManagerButton = (props: ComponentProps<typeof Touchable>) => (
  <Touchable
    accessibilityRole="button"
    activeOpacity={0.6}
    hitSlop={StyleMetrics.HIT_SLOP_BIG}
    disabled={!props.onPress}
    {...props}
  />
);
