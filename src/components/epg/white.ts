/*
 * Gives the shared white colour at a chosen opacity.
 */
import { withOpacity } from '@/assets/colours';
import { StyleMetrics } from '@/components/ui/StyleMetrics';

export const white = (opacity: number) => withOpacity(StyleMetrics.WHITE_COLOR, opacity);
