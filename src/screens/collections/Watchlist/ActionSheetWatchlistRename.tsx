import { View } from 'react-native';
import { tint } from '@/assets/colours';
import { MAX_NAME_LENGTH } from '@/components/collections/WatchlistSheet';
import { useRealm } from '@/components/contexts/RealmContext';
import { ActionSheetTextInput } from '@/components/shell/ActionSheet';
import { StyleMetrics } from '@/components/ui/StyleMetrics';
import type { ActionSheetContentProps } from '@/navigation';
import { getLabel } from '@/services/translations';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { WatchlistActions } from '@/store/watchlist/actions';
import { WatchlistSelectors } from '@/store/watchlist/selectors';

interface Props extends Pick<ActionSheetContentProps, 'onPressClose'> {
  watchlistExternalId: number;
  /** The current name. */
  name?: string;
}

export function ActionSheetWatchlistRename({ watchlistExternalId, name, onPressClose }: Props) {
  const { background } = useRealm().theme.colors;
  const dispatch = useAppDispatch();
  const { isRenaming, error } = useAppSelector(WatchlistSelectors.getNormalizedState);

  return (
    <View style={{ padding: StyleMetrics.PADDING, backgroundColor: tint(background) }}>
      <ActionSheetTextInput
        title={getLabel('rename')}
        input={name}
        maxLength={MAX_NAME_LENGTH}
        isLoading={isRenaming}
        error={error}
        onButtonPress={text =>
          dispatch(WatchlistActions.renameRequest({ name: text, watchlistExternalId }))
        }
        dismiss={onPressClose}
      />
    </View>
  );
}
