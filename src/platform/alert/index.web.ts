import { onBack } from '@/platform/back/handlers';
import { alertStyles } from './browserStyles';
import type { AlertButton, ShowAlert } from './types';

const OK: AlertButton[] = [{ text: 'OK' }];

let queue = Promise.resolve();

/** Alerts are queued, so that none covers another. */
export const alert: ShowAlert = (title, message, buttons = OK, options) => {
  queue = queue.then(() => showDialog(title, message, buttons, options?.cancelable ?? false));
};

/** A modal <dialog> renders above the whole page and traps the focus. */
function showDialog(title: string, message = '', buttons: AlertButton[], cancelable: boolean) {
  return new Promise<void>(resolve => {
    const dialog = document.createElement('dialog');
    dialog.className = 'velk-alert';
    // The dialog is outside the app's frame, so it takes its direction from its text.
    dialog.dir = 'auto';
    dialog.setAttribute('role', 'alertdialog');
    dialog.setAttribute('aria-label', title || message);

    const close = (button?: AlertButton) => {
      removeBackHandler();
      // Closing, unlike removing, returns the focus to what had it before.
      dialog.onclose = null;
      dialog.close();
      dialog.remove();
      resolve();
      button?.onPress?.();
    };

    const controls = buttons.map(button => {
      const control = document.createElement('button');
      control.textContent = button.text;
      control.className = button.style ?? 'default';
      control.onclick = () => close(button);
      return control;
    });

    dialog.append(
      alertStyles(),
      ...[createElement('h2', title), createElement('p', message)].filter(
        ({ textContent }) => textContent,
      ),
      createElement('footer', '', controls),
    );
    const cancel = () => {
      if (cancelable) close(buttons.find(({ style }) => style === 'cancel'));
      return true;
    };
    // A back press must not leave the screen below the alert.
    const removeBackHandler = onBack(cancel);
    dialog.oncancel = event => {
      event.preventDefault();
      cancel();
    };
    // Browsers close a dialog on the second Escape even when the cancel event is prevented.
    dialog.onclose = () => dialog.showModal();
    document.body.append(dialog);
    dialog.showModal();
    // Enter must never trigger a destructive button.
    controls.findLast(({ className }) => className !== 'destructive')?.focus();
  });
}

function createElement(name: string, text: string, children: Node[] = []) {
  const node = document.createElement(name);
  node.append(text, ...children);
  return node;
}
