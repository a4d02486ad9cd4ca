// The cast SDK of the simulated device: discovery, the device picker and the session with the TV.
// It implements `src/platform/cast/sdk.ts`. A session outlives the app, as it does on a real device.
import { receiver } from './receiver.js';

const CONNECT_DELAY = 600;

const controls = document.querySelector('#cast');
const dialog = document.querySelector('#cast-dialog');
const toggleButton = document.querySelector('#cast-toggle');
const isChecked = id => controls.querySelector(id).checked;

let castState = 'noDevicesAvailable';
let connectTimer;
let appEvents = new EventTarget();

const emit = (name, detail) => appEvents.dispatchEvent(new CustomEvent(name, { detail }));
const on = name => listener => appEvents.addEventListener(name, ({ detail }) => listener(detail));

function setCastState(state) {
  clearTimeout(connectTimer);
  if (state === castState) return;
  castState = state;
  if (state !== 'connected') receiver.reset();
  emit('castState', state);
}

const endSession = () => setCastState(isChecked('#tv-on') ? 'notConnected' : 'noDevicesAvailable');

function connect() {
  setCastState('connecting');
  connectTimer = setTimeout(
    () => setCastState(isChecked('#tv-refuses') ? 'notConnected' : 'connected'),
    CONNECT_DELAY,
  );
}

/** The TV gets a copy of each argument, as it would over the network. */
const inSession =
  command =>
  async (...parameters) => {
    if (castState !== 'connected') throw new Error('There is no cast session');
    return command(...JSON.parse(JSON.stringify(parameters)));
  };

export const cast = {
  getCastState: async () => castState,
  onCastStateChanged: on('castState'),
  onMediaStatusUpdated: on('status'),
  endSession: async () => endSession(),
  getMediaStatus: inSession(receiver.getStatus),
  requestStatus: inSession(() => {}),
  getStreamPosition: inSession(receiver.getPosition),
  loadMedia: inSession(request => receiver.load(request, { fails: isChecked('#tv-fails') })),
  setActiveTrackIds: inSession(receiver.setActiveTrackIds),
  seek: inSession(receiver.seek),
  play: inSession(receiver.play),
  pause: inSession(receiver.pause),
  stop: inSession(receiver.stop),
  showDialog() {
    toggleButton.textContent = castState === 'notConnected' ? 'Living room TV' : 'Stop casting';
    dialog.hidden = false;
    toggleButton.focus();
  },
};

/** Drops the listeners of the previous launch. */
export function resetCastSender() {
  appEvents = new EventTarget();
  dialog.hidden = true;
}

function applyControls() {
  const tv = document.querySelector('#tv');
  tv.querySelector('video').muted = isChecked('#tv-muted');
  if (tv.hidden !== isChecked('#tv-on')) return;
  tv.hidden = !isChecked('#tv-on');
  dialog.hidden = true;
  endSession();
  // The device shares the page's width with the TV.
  window.dispatchEvent(new Event('resize'));
}

receiver.onStatus(status => emit('status', status));
toggleButton.addEventListener('click', () =>
  castState === 'notConnected' ? connect() : endSession(),
);
dialog.addEventListener('click', () => (dialog.hidden = true));
controls.addEventListener('change', event => {
  // The form restarts the app on every change that reaches it.
  event.stopPropagation();
  applyControls();
});
// Each realm's app has a receiver application of its own.
document.querySelector('[name="realm"]').addEventListener('change', endSession);
applyControls();
