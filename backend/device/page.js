// A device in the browser: frames the app at a device's size, and does what a hand on a real one does.
const SCREENS = {
  android: { phone: [412, 892], tablet: [800, 1280] },
  ios: { phone: [390, 844], tablet: [820, 1180] },
};
const BEZEL = 20;
const BARS = 56;
const MARGIN = 32;

const form = document.querySelector('#choices');
const device = document.querySelector('#device');
const screen = document.querySelector('#screen');
const answer = document.querySelector('#answer');
const field = name => form.elements.namedItem(name);

const realms = await (await fetch('/__dev/realms')).json();
field('realm').append(...realms.map(({ id, name }) => new Option(`${name} (${id})`, id)));

/** The realm's own languages, and the device's. */
function offerLanguages() {
  const { languages } = realms.find(({ id }) => id === field('realm').value);
  field('language').replaceChildren(
    new Option('As the browser', ''),
    ...languages.map(key => new Option(key)),
  );
}

/** The choices stand in the address, so that a view can be shared and survives a reload. */
function readAddress() {
  const address = new URLSearchParams(location.search);
  const read = name => {
    if (address.has(name)) field(name).value = address.get(name);
  };
  read('realm');
  offerLanguages();
  for (const name of ['language', 'device', 'os']) read(name);
  field('turned').checked = address.has('turned');
  field('offline').checked = address.has('offline');
}

function readChoices() {
  const choices = new URLSearchParams();
  for (const name of ['realm', 'language', 'device', 'os']) {
    if (field(name).value) choices.set(name, field(name).value);
  }
  return choices;
}

/** In the place of the last one, to which the browser's back button would lead otherwise. */
const startApp = () => screen.contentWindow.location.replace(`/app/?${readChoices()}`);

function writeAddress() {
  const choices = readChoices();
  for (const name of ['turned', 'offline']) if (field(name).checked) choices.set(name, '1');
  history.replaceState(null, '', `?${choices}`);
}

function fitDevice() {
  const [os, kind] = [field('os').value, field('device').value];
  const [short, long] = SCREENS[os][kind];
  // Tablets are held sideways, phones upright, until they are turned.
  const upright = (kind === 'phone') !== field('turned').checked;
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

/** Cuts the app's page off from the network, or joins it again. */
function connect(page) {
  const offline = field('offline').checked;
  document.querySelector('#signal').toggleAttribute('data-offline', offline);
  Object.defineProperty(page.navigator, 'onLine', { value: !offline, configurable: true });
  page.dispatchEvent(new page.Event(offline ? 'offline' : 'online'));
}

/** Called by the app's page before any script of its own runs. */
window.prepareApp = page => {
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
  connect(page);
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
  if (['link', 'channel', 'message'].includes(target.name)) return;
  if (target.name === 'realm') offerLanguages();
  if (target.name === 'offline') connect(screen.contentWindow);
  else if (target.name !== 'turned') startApp();
  fitDevice();
  writeAddress();
});
form.addEventListener('submit', event => event.preventDefault());
document.querySelector('#open-link').addEventListener('click', () => {
  screen.contentWindow.location.hash = `/${field('link').value}`;
});
document.querySelector('#send-message').addEventListener('click', () => {
  sendMessage().then(
    () => (answer.value = 'Sent'),
    error => (answer.value = error.message),
  );
});
document
  .querySelector('#back')
  .addEventListener('click', () => screen.contentWindow.history.back());
window.addEventListener('resize', fitDevice);

function tellTime() {
  const now = new Date();
  document.querySelector('#status-bar time').textContent = now.toLocaleTimeString([], {
    hour: '2-digit',
    minute: '2-digit',
  });
  setTimeout(tellTime, 60_000 - (now % 60_000));
}

readAddress();
fitDevice();
startApp();
tellTime();
