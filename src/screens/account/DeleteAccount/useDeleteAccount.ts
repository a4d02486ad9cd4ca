import { useRef, useState } from 'react';
import { auth } from '@/auth';
import { dismissModal } from '@/navigation';
import { showErrorAlert } from '@/services/alerts';
import { Analytics, AnalyticsEvents } from '@/services/analytics';
import { AccountActions } from '@/store/account/actions';
import { downloadManagerChunk } from '@/store/download/lazyManager';
import { useAppDispatch } from '@/store/hooks';

/** Deletes the account, then its downloads, closes the modal and signs the user out. */
export function useDeleteAccount(componentId: string) {
  const dispatch = useAppDispatch();
  const [isDeleting, setIsDeleting] = useState(false);
  // A second press can arrive before the button has re-rendered as loading.
  const hasStarted = useRef(false);

  async function handleResponse(isDeleted: boolean) {
    if (isDeleted) {
      // Before the log-out, which empties the store's list of them.
      await downloadManagerChunk.current?.DownloadManager.deleteAll();
      dismissModal(componentId);
      auth().logOut();
      Analytics.track(AnalyticsEvents.AccountEvents.DELETE_CONFIRMED);
    } else {
      hasStarted.current = false;
      setIsDeleting(false);
      showErrorAlert('sorrySomethingWentWrong');
    }
  }

  function confirm() {
    if (hasStarted.current) return;
    hasStarted.current = true;
    setIsDeleting(true);
    dispatch(AccountActions.deleteAccountRequest({ callback: handleResponse }));
  }

  return { confirm, isDeleting };
}
