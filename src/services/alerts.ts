import { alert } from '../platform/alert';
import { network } from '../platform/network';
import { errorFacts } from './errorFacts';
import { logError } from './logError';
import { type ErrorContext, getErrorLabel, getLabel } from './translations';

/** Texts are keys of labels. */
interface AlertRequest {
  title?: string;
  /** An empty one leaves the alert without a message. */
  description?: string;
  button?: string;
  onPress?: () => void;
}

/** Who is offline reads that in place of the description. */
export async function callAlert({
  title,
  description = 'sorrySomethingWentWrong',
  button = 'ok',
  onPress,
}: AlertRequest) {
  const { isConnected } = await network.fetch();
  const message = description && getLabel(isConnected ? description : 'unfortunatelyYouAreOffline');
  alert(title ? getLabel(title) : '', message, [{ text: getLabel(button), onPress }]);
}

/** Tells the user what went wrong, and logs it. */
export function callErrorAlert(error: unknown, context?: ErrorContext, options?: AlertRequest) {
  const description = getErrorLabel(error, context);
  const facts = errorFacts(error);
  const { messages = [] }: { messages?: string[] } = Object(error);
  const response = facts.status || facts.code ? `RESPONSE: [${facts.status}, ${facts.code}]` : '';
  logError({
    message: `ErrorAlert: ${description} in '${context}' context. ${response} [${messages.join(', ')}]`,
    stackTrace: JSON.stringify(facts),
  });
  callAlert({ description, ...options });
}
