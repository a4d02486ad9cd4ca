/*
 * Checks the bars around a screen as a user meets them: what the top bar and tabs show, how they
 * react to touch and keyboard, and when the side menu opens. Each test starts a fresh harness with
 * the usual three tabs, sends commands from inside the browser, and then looks at the rendered
 * result.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import { openHarness, page } from './harness';

test('options merge in order: defaults, component, layout, mergeOptions', async journey => {
  const app = await openHarness(journey);
  await app.evaluate(() =>
    harness.navigation.push('home', {
      component: {
        name: 'titled',
        id: 'titled',
        passProps: { heading: 'From props' },
        options: { bottomTabs: { visible: false } },
      },
    }),
  );
  // This title comes from the component's own options, which computed it from passProps. The
  // hidden tabs come from the layout.
  await app.getByRole('heading', { name: 'From props' }).waitFor();
  await app.getByRole('tab', { name: 'HOME' }).waitFor({ state: 'hidden' });
  await app.evaluate(() =>
    harness.navigation.mergeOptions('titled', { topBar: { title: { text: 'Merged' } } }),
  );
  await app.getByRole('heading', { name: 'Merged' }).waitFor();
  // The merge named only the title, so the subtitle beside it has to survive.
  await app.getByText('From the component').waitFor();
});

test('controls have touch-sized targets, labels and keyboard access', async journey => {
  const app = await openHarness(journey);
  const controls = [
    app.getByRole('button', { name: 'Menu' }),
    ...(await app.getByRole('tab').all()),
  ];
  for (const control of controls) {
    const box = await control.boundingBox();
    assert.ok(box && box.width >= 44 && box.height >= 44);
    // The whole target responds, also where it touches the edge of the screen.
    await control.click({ position: { x: 4, y: box.height / 2 }, trial: true });
  }
  assert.equal(await app.getByRole('tab', { selected: true }).innerText(), 'HOME');
  await app.getByRole('button', { name: 'Open' }).focus();
  await app.keyboard.press('Enter');
  // The back button exists only once the push is done, so focusing it has to wait.
  await app.waitForFunction(() => harness.log.includes('done push'));
  await app.getByTestId('BACK').focus();
  await app.keyboard.press('Enter');
  // Going back returns the focus to the button that opened the page, so keyboard users keep their
  // place.
  await app.waitForFunction(() => document.activeElement?.textContent === 'Open');

  const last = app.getByRole('tab').last();
  await last.focus();
  await app.keyboard.press('Space');
  assert.equal(await last.getAttribute('aria-selected'), 'true');
  // The arrow only moves the focus to the neighbouring tab. Enter then selects that one, which
  // deselects the last.
  await app.keyboard.press('ArrowLeft');
  await app.keyboard.press('Enter');
  assert.equal(await last.getAttribute('aria-selected'), 'false');
});

test('the side menu opens by a drag from the edge, and closes by a tap beside it', async journey => {
  const app = await openHarness(journey);
  const drag = async (from: number, to: number) => {
    await app.mouse.move(from, 400);
    await app.mouse.down();
    await app.mouse.move(to, 400, { steps: 8 });
    await app.mouse.up();
  };
  const entry = app.getByText('ACCOUNT');
  // A drag that starts away from the edge must not open the menu, which is not even rendered
  // before its first opening.
  await drag(150, 350);
  assert.equal(await entry.count(), 0);
  await drag(5, 250);
  await entry.waitFor();
  await app.mouse.click(360, 400);
  await entry.waitFor({ state: 'hidden' });

  // Only the root pages of the tabs enable the side menu. The pushed page falls back to the
  // default, which is disabled, so the same drag has no effect.
  await app.evaluate(layout => harness.navigation.push('home', layout), page('deeper'));
  await drag(5, 250);
  await entry.waitFor({ state: 'hidden' });
});
