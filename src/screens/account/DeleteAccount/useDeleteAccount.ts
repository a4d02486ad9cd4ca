import { useRef, useState } from 'react';
import { auth } from '@/auth';
import { dismissModal } from '@/navigation';
import { showErrorAlert } from '@/services/alerts';
import { Analytics, AnalyticsEvents } from '@/services/analytics';
import { AccountActions } from '@/store/account/actions';
import { downloadManagerChunk } from '@/store/download/lazyManager';
import { useAppDispatch } from '@/store/hooks';

/** Deletes the account, then closes the modal and signs the user out. */
export function useDeleteAccount(componentId: string) {
  const dispatch = useAppDispatch();
  const [isDeleting, setIsDeleting] = useState(false);
  // A second press can arrive before the button has re-rendered as loading.
  const hasStarted = useRef(false);

  function handleResponse(isDeleted: boolean) {
    if (isDeleted) {
      dismissModal(componentId);
      auth().logOut();
      Analytics.track(AnalyticsEvents.AccountEvents.DELETE_CONFIRMED);
    } else {
      hasStarted.current = false;
      setIsDeleting(false);
      showErrorAlert('sorrySomethingWentWrong');
    }
  }

  async function confirm() {
    if (hasStarted.current) return;
    hasStarted.current = true;
    setIsDeleting(true);
    // The store lists downloads only after the manager has loaded.
    await downloadManagerChunk.current?.DownloadManager.deleteAll();
    dispatch(AccountActions.deleteAccountRequest({ callback: handleResponse }));
  }

  return { confirm, isDeleting };
}
