import { alert } from '@/platform/alert';
import type { AlertButton } from '@/platform/alert/types';
import { network } from '@/platform/network';
import { permissions } from '@/platform/permissions';
import { hasEndedSession } from './http/sessionEnd';
import { LoggerService } from './logger';
import { summarizeError } from './summarizeError';
import {
  type ErrorContext,
  getErrorLabel,
  getLabel,
  getServerLabel,
  type LabelKey,
} from './translations';

interface AlertRequest {
  title?: LabelKey;
  /** An empty string shows the alert without a message. */
  description?: LabelKey;
  button?: LabelKey;
  onPress?: () => void;
}

/** While the device is offline, the offline message replaces the description. */
export const callAlert = (request: AlertRequest) => showAlert(request, 'sorrySomethingWentWrong');

async function showAlert(request: AlertRequest, defaultDescription: string) {
  const { title, description = defaultDescription, button = 'ok', onPress } = request;
  const { isConnected } = await network.fetch();
  const message =
    description &&
    (isConnected ? getServerLabel(description) : getLabel('unfortunatelyYouAreOffline'));
  alert(title ? getLabel(title) : '', message, [{ text: getLabel(button), onPress }]);
}

/** Shows the error's label in an alert, and logs the error. */
export function callErrorAlert(error: unknown, context?: ErrorContext, options?: AlertRequest) {
  const description = getErrorLabel(error, context);
  const summary = summarizeError(error);
  // The backend's `messages` can have any shape.
  const { messages, stack }: { messages?: unknown; stack?: string } = Object(error);
  const response =
    summary.status || summary.code ? `RESPONSE: [${summary.status}, ${summary.code}]` : '';
  LoggerService.logError({
    message: `ErrorAlert: ${description} in '${context}' context. ${response} [${[messages].flat().join(', ')}]`,
    stackTrace: JSON.stringify({ ...summary, stack }),
  });
  showAlert({ ...options }, description);
}

/** For a change that may already look saved. */
export function callNotSavedAlert(error: unknown) {
  if (!hasEndedSession(error)) callErrorAlert(error, undefined, { title: 'lastChoiceNotSaved' });
}

/** Shows an alert that has only a title and an OK button. */
export const showErrorAlert = (title: LabelKey) =>
  alert(getLabel(title), undefined, [{ text: getLabel('ok').toUpperCase() }]);

/** Shows the given button next to Cancel. */
export function callConfirmPrompt(button: AlertButton, title?: LabelKey, message?: LabelKey) {
  alert(title ? getLabel(title) : '', message ? getLabel(message) : undefined, [
    button,
    { text: getLabel('cancel'), style: 'cancel' },
  ]);
}

/** For a permission that only the system settings can grant. The title is not a label key. */
export function callChangePermissionAlert(title: string) {
  alert(title, getLabel('goToSettingsToChangePermission'), [
    { text: getLabel('ok').toUpperCase(), onPress: permissions.openAppSettings },
    { text: getLabel('cancel'), style: 'cancel' },
  ]);
}
