import type { AlertButton, ShowAlert } from './types';

interface ShownAlert {
  title: string;
  message?: string;
  buttons: AlertButton[];
  cancelable: boolean;
}

const shown: ShownAlert[] = [];

const show: ShowAlert = (title, message, buttons = [{ text: 'OK' }], options) =>
  void shown.push({ title, message, buttons, cancelable: options?.cancelable ?? false });

export const alert = Object.assign(show, {
  /** The open alerts, oldest first. */
  shown,
  /** Presses a button of the oldest alert, which closes it. */
  press(text: string) {
    const button = shown[0]?.buttons.find(candidate => candidate.text === text);
    if (!button) throw new Error(`No open alert has the button "${text}"`);
    shown.shift();
    button.onPress?.();
  },
});
