import { useCallback, useRef, useState } from 'react';
import { showErrorAlert } from '@/services/alerts';
import { AccountActions } from '@/store/account/actions';
import { AccountSelectors } from '@/store/account/selectors';
import { useAppStore } from '@/store/hooks';
import type { EditablePreferences } from './sections';

/** A copy of the user's preferences, which shows each change at once. */
export function useEditablePreferences() {
  const store = useAppStore();
  const [userPreferences, setUserPreferences] = useState((): EditablePreferences => {
    const { data } = AccountSelectors.getUserPreferencesState(store.getState());
    const { language: _language, subTitleLanguage: _subTitleLanguage, ...editable } = data;
    return editable;
  });
  // The whole copy would undo what the user has changed on another device.
  const unsaved = useRef<EditablePreferences>({});
  const isSaving = useRef(false);

  /** Saves one change at a time, because a late response to an older one would undo the newer. */
  const save = useCallback(() => {
    const sent = unsaved.current;
    unsaved.current = {};
    function callback(isSaved: boolean) {
      isSaving.current = false;
      const hasNewChanges = Object.keys(unsaved.current).length > 0;
      if (!isSaved) {
        showErrorAlert('registerConfirm');
        // The screen still shows the failed change, so the next save includes it.
        unsaved.current = { ...sent, ...unsaved.current };
      }
      if (hasNewChanges) save();
    }
    isSaving.current = true;
    store.dispatch(AccountActions.updateUserPreferencesRequest({ ...sent, callback }));
  }, [store]);

  const updatePreference = useCallback(
    (change: EditablePreferences) => {
      unsaved.current = { ...unsaved.current, ...change };
      // The selection screen keeps the callback that it was opened with.
      setUserPreferences(current => ({ ...current, ...change }));
      if (!isSaving.current) save();
    },
    [save],
  );

  return { userPreferences, updatePreference };
}
