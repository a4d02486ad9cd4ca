// The system around the app: whether the app is open, and the push messages that reach it.
import { clearAnalytics } from './analytics.js';
import { dismissPrompts, permissions, resetPermissions } from './permissions.js';

const form = document.querySelector('#controls');
const screen = document.querySelector('#screen');
const homeScreen = document.querySelector('#home-screen');
const banner = document.querySelector('#notification');
const result = document.querySelector('#push-result');
const appStateField = form.elements.namedItem('appState');
const getText = id => document.querySelector(id).value.trim();

/** Starts the app's process; the page provides it. */
let startApp;
/** 'foreground', 'background' or 'closed'. */
let appState = 'closed';
let appEvents = new EventTarget();
let launchMessage = null;
let nextLaunchMessage = null;

const emit = (event, message) =>
  appEvents.dispatchEvent(new CustomEvent(event, { detail: message }));

function showAppState(state) {
  appState = state;
  appStateField.value = state;
  homeScreen.hidden = state === 'foreground';
}

/** Resolves when the app's window is gone. */
export async function closeApp() {
  if (appState === 'closed') return;
  showAppState('closed');
  dismissPrompts();
  screen.contentWindow.location.replace('about:blank');
  await new Promise(resolve => screen.addEventListener('load', resolve, { once: true }));
}

function setAppState(state) {
  if (state === appState) return;
  if (appState === 'closed') return startApp();
  if (state === 'closed') return closeApp();
  showAppState(state);
  screen.contentDocument.dispatchEvent(new Event('visibilitychange'));
}

/** `tapEvent` tells the running app which kind of notification was tapped. */
function showNotification(message, tapEvent) {
  if (permissions.status('notifications') !== 'granted') {
    result.value = 'Not shown: notifications are not allowed.';
    return;
  }
  banner.querySelector('b').textContent = message.notification.title ?? '';
  banner.querySelector('span').textContent = message.notification.body ?? '';
  banner.hidden = false;
  banner.querySelector('#open-notification').onclick = () => {
    banner.hidden = true;
    const wasClosed = appState === 'closed';
    if (wasClosed) nextLaunchMessage = message;
    setAppState('foreground');
    if (!wasClosed) emit(tapEvent, message);
  };
}

function sendPush() {
  const url = getText('#push-url');
  const message = {
    notification: { title: getText('#push-title'), body: getText('#push-body') },
    data: url ? { url } : {},
  };
  result.value = '';
  if (appState === 'foreground') emit('message', message);
  else showNotification(message, 'opened');
}

/** Deletes the realm's stored data, so that every first-launch prompt comes again. */
async function reinstall() {
  await closeApp();
  resetPermissions();
  const realm = form.elements.namedItem('realm').value;
  for (const { name } of await indexedDB.databases()) {
    // The next launch's own requests wait for these deletions.
    if (name.split(' ').includes(realm)) indexedDB.deleteDatabase(name);
  }
  startApp();
}

/** A link launches a closed app, and brings a running one to the foreground. */
export function openLink(hash) {
  if (appState === 'closed') return startApp(hash);
  setAppState('foreground');
  screen.contentWindow.location.hash = hash;
}

export const notifications = {
  getLaunchMessage: () => launchMessage,
  display: message => showNotification(message, 'pressed'),
  on(event, listener) {
    const notify = ({ detail }) => listener(detail);
    appEvents.addEventListener(event, notify);
    return () => appEvents.removeEventListener(event, notify);
  },
};

/** Runs at each launch, with the app's new window. */
export function prepareSystem(page) {
  appEvents = new EventTarget();
  launchMessage = nextLaunchMessage;
  nextLaunchMessage = null;
  dismissPrompts();
  clearAnalytics();
  showAppState('foreground');
  Object.defineProperty(page.document, 'visibilityState', {
    get: () => (appState === 'foreground' ? document.visibilityState : 'hidden'),
  });
}

export function setupSystem(start) {
  startApp = start;
  // These changes stop here, because one that reaches the form restarts the app.
  document.querySelector('#app-state').addEventListener('change', event => {
    event.stopPropagation();
    setAppState(appStateField.value);
  });
  document.querySelector('#push').addEventListener('change', event => event.stopPropagation());
  document.querySelector('#send-push').addEventListener('click', sendPush);
  document.querySelector('#reinstall').addEventListener('click', reinstall);
  document.querySelector('#open-app').addEventListener('click', () => setAppState('foreground'));
  document.querySelector('#dismiss-notification').addEventListener('click', () => {
    banner.hidden = true;
  });
}
