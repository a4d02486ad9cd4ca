// Lists the calls that the analytics vendors have received, newest first.
const MAX_ENTRIES = 200;

const list = document.querySelector('#analytics-events');
const count = document.querySelector('#analytics .count');

const createElement = (name, textContent) =>
  Object.assign(document.createElement(name), { textContent });

export function logAnalytics(vendor, name, details) {
  const entry = document.createElement('li');
  entry.append(createElement('b', name), ' ', createElement('small', vendor));
  // An event without details gets no code element, while null is shown as `null`.
  if (details !== undefined) entry.append(createElement('code', JSON.stringify(details)));
  list.prepend(entry);
  // With the newest first, index 200 is the 201st and oldest entry. Each call adds one, so
  // removing one is enough to keep the list at 200.
  list.children[MAX_ENTRIES]?.remove();
  count.textContent = list.children.length;
}

export function clearAnalytics() {
  list.replaceChildren();
  count.textContent = '';
}

document.querySelector('#clear-analytics').addEventListener('click', clearAnalytics);
