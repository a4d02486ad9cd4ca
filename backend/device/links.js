// The controls that open a link, in the running or in a closed app, and start a SharePlay session.
import { closeApp, openLink } from './system.js';

const root = document.querySelector('#links');
const linkInput = root.querySelector('#link');
const sessionButton = root.querySelector('#start-shareplay');

/** The app reads a link from its URL's hash: a whole URL, or only the path of a route. */
function getHash() {
  const link = linkInput.value.trim() || linkInput.placeholder;
  return link.includes('://') ? `#${link}` : `#/${link.replace(/^\//, '')}`;
}

async function openInClosedApp() {
  await closeApp();
  openLink(getHash());
}

export function onSharePlaySession(listener, signal) {
  const notify = () => {
    const [type, id] = root.querySelector('#shared-stream').value.split('/');
    listener({ groupSessionStreamId: Number(id), groupSessionStreamType: type });
  };
  sessionButton.addEventListener('click', notify, { signal });
  sessionButton.disabled = false;
  signal.addEventListener('abort', () => (sessionButton.disabled = true));
  return () => sessionButton.removeEventListener('click', notify);
}

const openInRunningApp = () => openLink(getHash());

// The form restarts the app on every change that reaches it.
root.addEventListener('change', event => event.stopPropagation());
linkInput.addEventListener('keydown', ({ key }) => key === 'Enter' && openInRunningApp());
root.querySelector('#open-link').addEventListener('click', openInRunningApp);
root.querySelector('#launch-with-link').addEventListener('click', openInClosedApp);
