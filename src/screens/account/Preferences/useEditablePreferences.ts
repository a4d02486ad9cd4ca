import { useCallback, useRef, useState } from 'react';
import { showErrorAlert } from '@/services/alerts';
import { AccountActions } from '@/store/account/actions';
import { AccountSelectors } from '@/store/account/selectors';
import { useAppStore } from '@/store/hooks';
import type { EditablePreferences } from './sections';

function alertOnFailure(isSaved: boolean) {
  if (!isSaved) showErrorAlert('registerConfirm');
}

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

  const updatePreference = useCallback(
    (change: EditablePreferences) => {
      latest.current = { ...latest.current, ...change };
      store.dispatch(
        AccountActions.updateUserPreferencesRequest({
          ...latest.current,
          callback: alertOnFailure,
        }),
      );
      setUserPreferences(latest.current);
    },
    [store],
  );

  return { userPreferences, updatePreference };
}
