import { alert } from '@/platform/alert';
import { crashReporter } from '@/platform/crashReporter';
import { getLabel } from '@/services/translations';

/** Does what the app can go on without. */
export async function attempt(step: () => unknown) {
  try {
    await step();
  } catch (error) {
    crashReporter.captureException(error);
  }
}

/** Does what the app cannot go on without: after a failure, as often as the user asks for it. */
export async function insist(step: () => Promise<unknown>) {
  while (true) {
    try {
      return await step();
    } catch (error) {
      crashReporter.captureException(error);
      await new Promise<void>(onPress =>
        alert(getLabel('sorrySomethingWentWrong'), undefined, [
          { text: getLabel('retryButton'), onPress },
        ]),
      );
    }
  }
}
