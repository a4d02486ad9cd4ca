import { getStatusBarHeight } from '@/components/ui/StyleMetrics';
import { hasNotch } from '@/platform/window/insets';
import { getImageHeight, isAndroid } from '@/services/utilities';

const PLAYER_SHARE = 0.65;
const STATS_SHARE = 0.35;

export const getSplitViewInset = () => (isAndroid() || hasNotch() ? getStatusBarHeight() : 0);

/** How the stats split view divides a frame between the player and the statistics panel. */
export function getSplitView(frameWidth: number, inset: number) {
  const width = (frameWidth - inset) * PLAYER_SHARE;
  return {
    player: { width, height: getImageHeight(width), marginLeft: inset },
    statsWidth: Math.floor(frameWidth * STATS_SHARE - inset),
  };
}
