import { useCallback, useRef, useState } from 'react';
import { showErrorAlert } from '@/services/alerts';
import { AccountActions } from '@/store/account/actions';
import { AccountSelectors } from '@/store/account/selectors';
import { useAppStore } from '@/store/hooks';
import type { EditablePreferences } from './sections';

/** A copy of the user's preferences, which shows each change at once and is saved as a whole. */
export function useEditablePreferences() {
  const store = useAppStore();
  const [userPreferences, setUserPreferences] = useState((): EditablePreferences => {
    const { data } = AccountSelectors.getUserPreferencesState(store.getState());
    const { language: _language, subTitleLanguage: _subTitleLanguage, ...editable } = data;
    return editable;
  });
  // The selection screen keeps the callback that it was opened with.
  const latest = useRef(userPreferences);
  const isSaving = useRef(false);

  /** Saves one copy at a time, because a late response to an older one would undo the newer. */
  const save = useCallback(() => {
    const sent = latest.current;
    function callback(isSaved: boolean) {
      isSaving.current = false;
      if (!isSaved) showErrorAlert('registerConfirm');
      if (latest.current !== sent) save();
    }
    isSaving.current = true;
    store.dispatch(AccountActions.updateUserPreferencesRequest({ ...sent, callback }));
  }, [store]);

  const updatePreference = useCallback(
    (change: EditablePreferences) => {
      latest.current = { ...latest.current, ...change };
      setUserPreferences(latest.current);
      if (!isSaving.current) save();
    },
    [save],
  );

  return { userPreferences, updatePreference };
}
