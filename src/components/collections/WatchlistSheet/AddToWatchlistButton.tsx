import type { StyleProp, ViewStyle } from 'react-native';
import type { ContentId } from '@/api/contentModel';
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
export const AddToWatchlistButton = ({ contentId, style }: Props) =>
  SupportedFeatures.config.enableWatchlist && (
    <ButtonIcon
      icon="AddToWatchlist"
      width={32}
      height={32}
      label={getLabel('addToWatchlist')}
      onPress={() => showWatchlistSheet(contentId)}
      style={style}
      testID={TestIDs.ADD_TO_WATCHLIST_BUTTON}
    />
  );
