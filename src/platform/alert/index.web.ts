import { alertStyles } from './browserStyles';
import type { AlertButton, ShowAlert } from './types';

const OK: AlertButton[] = [{ text: 'OK' }];

let last = Promise.resolve();

/** Alerts wait for the one before them, so that each is read. */
export const alert: ShowAlert = (title, message, buttons = OK, options) => {
  last = last.then(() => ask(title, message, buttons, options?.cancelable ?? false));
};

/** The browser's own modal layer lies above the whole page and keeps the focus inside. */
function ask(title: string, message = '', buttons: AlertButton[], cancelable: boolean) {
  return new Promise<void>(answered => {
    const dialog = document.createElement('dialog');
    dialog.className = 'velk-alert';
    dialog.setAttribute('role', 'alertdialog');
    dialog.setAttribute('aria-label', title || message);

    const close = (button?: AlertButton) => {
      dialog.remove();
      answered();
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
      ...[element('h2', title), element('p', message)].filter(({ textContent }) => textContent),
      element('footer', '', controls),
    );
    dialog.oncancel = event => {
      event.preventDefault();
      if (cancelable) close(buttons.find(({ style }) => style === 'cancel'));
    };
    // A browser lets the user out at the second Escape, whatever the page says.
    dialog.onclose = () => dialog.showModal();
    document.body.append(dialog);
    dialog.showModal();
    // Enter takes what does no harm.
    controls.findLast(({ className }) => className !== 'destructive')?.focus();
  });
}

function element(name: string, text: string, children: Node[] = []) {
  const made = document.createElement(name);
  made.append(text, ...children);
  return made;
}
