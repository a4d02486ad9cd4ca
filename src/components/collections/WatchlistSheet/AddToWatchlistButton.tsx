import type { StyleProp, ViewStyle } from 'react-native';
import type { ContentId } from '@/api/contentModel';
import { useStableCallback } from '@/components/hooks/useStableCallback';
import { ButtonIcon } from '@/components/ui/ButtonIcon';
import { TestIDs } from '@/config/testIDs';
import { SupportedFeatures } from '@/services/features';
import { getLabel } from '@/services/translations';
import { showWatchlistSheet } from './showWatchlistSheet';

interface Props {
  contentId: ContentId;
  style?: StyleProp<ViewStyle>;
}

/** Renders nothing in a realm without watchlists. */
export function AddToWatchlistButton({ contentId, style }: Props) {
  // A stable handler spares the icon a re-render when a list recycles its row.
  const open = useStableCallback(() => showWatchlistSheet(contentId));
  if (!SupportedFeatures.config.enableWatchlist) return null;
  return (
    <ButtonIcon
      icon="AddToWatchlist"
      width={32}
      height={32}
      label={getLabel('addToWatchlist')}
      onPress={open}
      style={style}
      testID={TestIDs.ADD_TO_WATCHLIST_BUTTON}
    />
  );
}
