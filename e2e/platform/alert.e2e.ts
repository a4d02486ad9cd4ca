/*
 * Checks the order, the focus and the dismissal of alerts. Two alerts are requested over an open
 * modal, and each button writes a word to the harness's log. The final comparison of that log
 * therefore shows which buttons took effect, and in which order.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import { openHarness, page, takeEvents } from '../navigation/harness';

test('alerts appear above everything, one at a time, and trap the focus', async journey => {
  const app = await openHarness(journey);
  await app.getByRole('button', { name: 'Open' }).focus();
  await app.evaluate(async layout => {
    const { alert, log, navigation } = harness;
    await navigation.showModal(layout);
    alert(
      'Remove the download?',
      'You can download it again.',
      [
        { text: 'Keep', style: 'cancel', onPress: () => log.push('kept') },
        { text: 'Remove', style: 'destructive', onPress: () => log.push('removed') },
      ],
      { cancelable: true },
    );
    alert('', 'Your session has ended.', [{ text: 'OK', onPress: () => log.push('read') }]);
    // Drops what opening the modal has logged, so that only the alerts' buttons count.
    log.length = 0;
  }, page('modal'));

  await app.getByRole('alertdialog', { name: 'Remove the download?' }).waitFor();
  assert.equal(await app.getByRole('alertdialog').count(), 1);
  for (let press = 0; press < 4; press++) {
    await app.keyboard.press('Tab');
    const focused = app.locator(':focus');
    // Between the last control and the first, the focus is in the browser's own UI.
    if (await focused.count()) assert.ok(await focused.evaluate(it => it.closest('dialog')));
  }
  // Escape stands for the button with the `cancel` style, hence "kept" in the log.
  await app.keyboard.press('Escape');

  const last = app.getByRole('alertdialog', { name: 'Your session has ended.' });
  await last.waitFor();
  // This alert is not cancelable. One press would prove too little, as Chromium can close a dialog
  // on a repeated Escape even if the page prevented the first.
  for (let press = 0; press < 3; press++) await app.keyboard.press('Escape');
  await last.getByRole('button', { name: 'OK' }).click();
  await last.waitFor({ state: 'detached' });
  assert.deepEqual(await takeEvents(app), ['kept', 'read']);
  await app.waitForFunction(() => document.activeElement?.closest('[data-page]'));
});
