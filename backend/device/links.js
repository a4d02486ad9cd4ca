// The controls that open a link, in the running or in a closed app, and start a SharePlay session.
const root = document.querySelector('#links');
const screen = document.querySelector('#screen');
const linkInput = root.querySelector('#link');
const sessionButton = root.querySelector('#start-shareplay');

/** The app reads a link from its URL's hash: a whole URL, or only the path of a route. */
function getHash() {
  const link = linkInput.value.trim() || linkInput.placeholder;
  return link.includes('://') ? `#${link}` : `#/${link.replace(/^\//, '')}`;
}

function openInClosedApp() {
  const { pathname, search } = screen.contentWindow.location;
  // A URL that differs only in its hash would not load the page again.
  screen.contentWindow.history.replaceState(null, '', pathname + search + getHash());
  screen.contentWindow.location.reload();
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

const openInRunningApp = () => (screen.contentWindow.location.hash = getHash());

// The form restarts the app on every change that reaches it.
root.addEventListener('change', event => event.stopPropagation());
linkInput.addEventListener('keydown', ({ key }) => key === 'Enter' && openInRunningApp());
root.querySelector('#open-link').addEventListener('click', openInRunningApp);
root.querySelector('#launch-with-link').addEventListener('click', openInClosedApp);
