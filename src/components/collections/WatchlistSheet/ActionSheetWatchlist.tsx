/*
 * Hosts two routes in one sheet: choosing a watchlist for a video and naming a new one. The
 * opening action sets the first route, and local state then switches between them without closing
 * the sheet. Errors of both routes come from the same store slice and appear in one animated line
 * below the content. The same text goes to the announcement hook.
 */
import { useState } from 'react';
import { Pressable } from 'react-native';
import type { ContentId } from '@/api/contentModel';
import { useRealm } from '@/components/contexts/RealmContext';
import { ActionSheetTextInput } from '@/components/shell/ActionSheet';
import { useAnnouncement } from '@/components/ui/Announcement';
import { SizeAnimation } from '@/components/ui/SizeAnimation';
import { VLKText } from '@/components/ui/VLKText';
import type { ActionSheetContentProps } from '@/navigation';
import { getLabel, getServerLabel, hasServerLabel } from '@/services/translations';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { WatchlistActions } from '@/store/watchlist/actions';
import { WatchlistSelectors } from '@/store/watchlist/selectors';
import type { WatchlistError } from '@/store/watchlist/types';
import { ActionSheetAddToWatchlist } from './ActionSheetAddToWatchlist';
import { buildStyles } from './styles';

export const MAX_NAME_LENGTH = 60;

interface Props extends Pick<ActionSheetContentProps, 'onPressClose'> {
  /** The route that the sheet opens on. */
  action: 'add' | 'create';
  contentId?: ContentId;
}

/**
 * Prefers the first server message if a label exists for it; otherwise the status decides. Without
 * messages, 409 gives the duplicate text and 500 the general one.
 */
function getErrorText({ messages, status }: WatchlistError) {
  const message = messages?.[0];
  if (message && hasServerLabel(message)) return getServerLabel(message);
  return getLabel(status === 409 ? 'duplicatedItemMessage' : 'sorrySomethingWentWrong');
}

export function ActionSheetWatchlist({ action, contentId, onPressClose }: Props) {
  const styles = buildStyles(useRealm().theme);
  const dispatch = useAppDispatch();
  const { isCreating, ...slice } = useAppSelector(WatchlistSelectors.getNormalizedState);
  // Keeps the error that the store held when the sheet opened. The comparison is by identity, so
  // that old error stays hidden, while a new error object shows even if its content is the same.
  const [earlierError] = useState(slice.error);
  const error = slice.error === earlierError ? undefined : slice.error;
  // Only the route changes later. The action still tells how the sheet was opened, which decides
  // whether there is a way back and whether creating refetches the list.
  const [route, setRoute] = useState(action);
  const errorText = error && getErrorText(error);
  useAnnouncement(errorText);

  function create(name: string) {
    // The add route fetches the watchlists itself when it is shown again.
    const callback = () => action === 'create' && dispatch(WatchlistActions.fetchRequest());
    dispatch(WatchlistActions.createRequest({ name, callback }));
  }

  return (
    // This Pressable swallows taps between the controls, which would close the sheet.
    <Pressable accessible={false} tabIndex={-1} style={styles.sheet}>
      {route === 'add' ? (
        <ActionSheetAddToWatchlist
          contentId={contentId}
          dismiss={onPressClose}
          navigate={setRoute}
        />
      ) : (
        <ActionSheetTextInput
          title={getLabel('createWatchlist')}
          buttonText={getLabel('create')}
          maxLength={MAX_NAME_LENGTH}
          isLoading={isCreating}
          error={error}
          back={action === 'add' ? () => setRoute('add') : undefined}
          dismiss={onPressClose}
          onButtonPress={create}
        />
      )}
      <SizeAnimation y={40} visible={error !== undefined}>
        {errorText && (
          <VLKText role="alert" numberOfLines={2} style={styles.error}>
            {errorText}
          </VLKText>
        )}
      </SizeAnimation>
    </Pressable>
  );
}
