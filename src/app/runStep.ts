import { hideNativeSplashScreen } from '@/navigation';
import { alert } from '@/platform/alert';
import { crashReporter } from '@/platform/crashReporter';
import { getLabelOrDefault } from './getLabelOrDefault';

/** Reports the error and shows an alert. Resolves when the user presses Retry. */
export function showRetryAlert(error: unknown) {
  crashReporter.captureException(error);
  // The native splash screen could cover the alert.
  hideNativeSplashScreen();
  return new Promise<void>(onPress =>
    alert(getLabelOrDefault('sorrySomethingWentWrong'), undefined, [
      { text: getLabelOrDefault('retryButton'), onPress },
    ]),
  );
}

/** Runs a step that the app works without: a failure is only reported. */
export async function runOptionalStep(step: () => unknown) {
  try {
    await step();
  } catch (error) {
    crashReporter.captureException(error);
  }
}

/**
 * Runs a step that the app needs: a failure shows an alert, and Retry runs the step again. The step
 * must therefore be repeatable, so it must not register listeners.
 */
export async function runRequiredStep<Result>(step: () => Result) {
  while (true) {
    try {
      return await step();
    } catch (error) {
      await showRetryAlert(error);
    }
  }
}
