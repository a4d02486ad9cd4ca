// The device page: frames the app at a device's size and simulates rotation, network and back.
import { logAnalytics } from './analytics.js';
import { cast, resetCastSender } from './cast.js';
import { onSharePlaySession } from './links.js';
import { getOverrides, renderOverrides } from './overrides.js';
import { permissions } from './permissions.js';
import { notifications, prepareSystem, setupSystem } from './system.js';

const SCREENS = {
  android: { phone: [412, 892], tablet: [800, 1280] },
  ios: { phone: [390, 844], tablet: [820, 1180] },
};
const BEZEL = 20;
const BARS = 56;
const MARGIN = 32;

const form = document.querySelector('#controls');
const device = document.querySelector('#device');
const screen = document.querySelector('#screen');
const result = document.querySelector('#result');
const field = name => form.elements.namedItem(name);

const realms = await (await fetch('/__dev/realms')).json();
// A refused request returns an error body, whose message names the setting to change.
if (!Array.isArray(realms)) {
  result.value = realms.message;
  throw new Error(realms.message);
}
field('realm').append(...realms.map(({ id, name }) => new Option(`${name} (${id})`, id)));

function renderLanguages() {
  const { languages } = realms.find(({ id }) => id === field('realm').value);
  field('language').replaceChildren(
    new Option('Browser default', ''),
    ...languages.map(key => new Option(key)),
  );
}

/** The controls are mirrored in the URL, so that a view can be shared and survives a reload. */
function readUrl() {
  const query = new URLSearchParams(location.search);
  const read = name => {
    if (query.has(name)) field(name).value = query.get(name);
  };
  read('realm');
  renderLanguages();
  for (const name of ['language', 'device', 'os', 'network']) read(name);
  field('turned').checked = query.has('turned');
  field('offline').checked = query.has('offline');
}

function getAppQuery() {
  const query = new URLSearchParams();
  for (const name of ['realm', 'language', 'device', 'os']) {
    if (field(name).value) query.set(name, field(name).value);
  }
  for (const [name, value] of getOverrides()) query.set(name, value);
  return query;
}

/** Replaces the history entry, so that the back button cannot return to the previous launch. */
const startApp = (hash = '') =>
  screen.contentWindow.location.replace(`/app/?${getAppQuery()}${hash}`);

function writeUrl() {
  const query = getAppQuery();
  for (const name of ['turned', 'offline']) if (field(name).checked) query.set(name, '1');
  if (field('network').value === 'cellular') query.set('network', 'cellular');
  history.replaceState(null, '', `?${query}`);
}

const isPhone = () => field('device').value === 'phone';

/** Tablets are held in landscape and phones in portrait until they are turned. */
const getDeviceOrientation = () =>
  isPhone() !== field('turned').checked ? 'PORTRAIT' : 'LANDSCAPE-LEFT';

/** The app's orientation lock, which decides the shape of the frame. */
let orientationLock;

const shakeButton = document.querySelector('#shake');

/** The app's side of this is `src/platform/deviceFrame.ts`. */
const deviceFrame = {
  lockOrientation(lock) {
    orientationLock = lock;
    fitDevice();
  },
  onTurn(listener) {
    const notify = () => listener(getDeviceOrientation());
    field('turned').addEventListener('change', notify, { signal: launch.signal });
    return () => field('turned').removeEventListener('change', notify);
  },
  onShake(listener) {
    shakeButton.addEventListener('click', listener, { signal: launch.signal });
    return () => shakeButton.removeEventListener('click', listener);
  },
  onSharePlaySession: listener => onSharePlaySession(listener, launch.signal),
  setStatusBarHidden: isHidden => device.toggleAttribute('data-status-bar-hidden', isHidden),
  cast,
  permissions,
  notifications,
  logAnalytics,
};

/** Aborted by the next launch, to drop the listeners of the previous app. */
let launch = new AbortController();

function resetDeviceFrame() {
  launch.abort();
  launch = new AbortController();
  resetCastSender();
  deviceFrame.setStatusBarHidden(false);
  // The app measures its window before it locks, so the frame starts in the launch orientation.
  deviceFrame.lockOrientation(undefined);
}

function fitDevice() {
  const [os, kind] = [field('os').value, field('device').value];
  const [short, long] = SCREENS[os][kind];
  const upright = orientationLock ? orientationLock === 'portrait' : isPhone();
  const isTurnedAgainstLock = upright !== (getDeviceOrientation() === 'PORTRAIT');
  document.querySelector('#orientation-lock').textContent = isTurnedAgainstLock
    ? `The app is locked to ${upright ? 'portrait' : 'landscape'}.`
    : '';
  const [width, height] = upright ? [short, long] : [long, short];
  const [outerWidth, outerHeight] = [width + BEZEL, height + BEZEL + BARS];
  const { clientWidth, clientHeight } = device.parentElement;
  const scale = Math.min(
    1,
    (clientWidth - MARGIN) / outerWidth,
    (clientHeight - MARGIN) / outerHeight,
  );
  Object.assign(device.dataset, { os, device: kind });
  device.style.width = `${outerWidth}px`;
  device.style.height = `${outerHeight}px`;
  device.style.transform = `scale(${scale})`;
}

/** Applies the network controls to the app's window and fires the events that a browser would. */
function applyNetwork(page) {
  const offline = field('offline').checked;
  const { connection, onLine } = page.navigator;
  const type = offline ? 'none' : field('network').value;
  document.querySelector('#signal').dataset.network = type;
  // A closed app has no window to update.
  if (!page.deviceFrame) return;
  Object.defineProperty(page.navigator, 'onLine', { value: !offline, configurable: true });
  connection.type = type;
  if (onLine === offline) page.dispatchEvent(new page.Event(offline ? 'offline' : 'online'));
  else connection.dispatchEvent(new page.Event('change'));
}

/** The app's page calls this before its own scripts run. */
window.prepareApp = page => {
  resetDeviceFrame();
  prepareSystem(page);
  page.deviceFrame = deviceFrame;
  const { fetch } = page;
  const { send } = page.XMLHttpRequest.prototype;
  page.fetch = (...request) =>
    page.navigator.onLine
      ? fetch.apply(page, request)
      : Promise.reject(new page.TypeError('Failed to fetch'));
  page.XMLHttpRequest.prototype.send = function (body) {
    if (page.navigator.onLine) send.call(this, body);
    else setTimeout(() => this.dispatchEvent(new page.ProgressEvent('error')));
  };
  Object.defineProperty(page.navigator, 'connection', { value: new page.EventTarget() });
  applyNetwork(page);
};

async function sendMessage() {
  const message = JSON.parse(field('message').value);
  const response = await fetch('/__dev/publish', {
    method: 'POST',
    headers: { 'Content-Type': 'application/json' },
    body: JSON.stringify({ channel: field('channel').value, message }),
  });
  if (!response.ok) throw new Error(await response.text());
}

form.addEventListener('change', ({ target }) => {
  if (['channel', 'message'].includes(target.name)) return;
  if (target.name === 'realm') renderLanguages();
  if (['offline', 'network'].includes(target.name)) applyNetwork(screen.contentWindow);
  else if (target.name !== 'turned') startApp();
  fitDevice();
  writeUrl();
});
form.addEventListener('submit', event => event.preventDefault());
document.querySelector('#send-message').addEventListener('click', () => {
  sendMessage().then(
    () => (result.value = 'Sent'),
    error => (result.value = error.message),
  );
});
document
  .querySelector('#back')
  .addEventListener('click', () => screen.contentWindow.history.back());
window.addEventListener('resize', fitDevice);

function updateClock() {
  const now = new Date();
  document.querySelector('#status-bar time').textContent = now.toLocaleTimeString([], {
    hour: 'numeric',
    minute: '2-digit',
  });
  setTimeout(updateClock, 60_000 - (now % 60_000));
}

await renderOverrides();
readUrl();
fitDevice();
setupSystem(startApp);
startApp();
updateClock();
