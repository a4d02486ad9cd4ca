// The controls for build switches and lab options; each is a query parameter of the app's URL.
const root = document.querySelector('#overrides');
const resetButton = document.querySelector('#reset-overrides');
const getSelects = (parent = root) => [...parent.querySelectorAll('select')];

function createControl({ param, choices, default: defaultValue }) {
  const select = Object.assign(document.createElement('select'), { name: param });
  select.append(
    new Option(defaultValue ? `Default (${choices[defaultValue]})` : 'Default', ''),
    ...Object.entries(choices).map(([value, text]) => new Option(text, value)),
  );
  select.value = new URLSearchParams(location.search).get(param) ?? '';
  // A value from the URL that matches no option leaves the select without a selection (index -1),
  // so it goes back to the default.
  if (select.selectedIndex < 0) select.value = '';

  const name = document.createElement('span');
  // The label drops the prefix, so `lab.player` reads `player`, while the select's name keeps the
  // full parameter for the query.
  name.textContent = param.replace(/^\w+\./, '');
  const label = document.createElement('label');
  label.append(name, select);
  return label;
}

/** Returns the parameters that are set, as `[name, value]` pairs. */
export const getOverrides = (parent = root) =>
  getSelects(parent)
    .filter(({ value }) => value)
    .map(({ name, value }) => [name, value]);

function markOverrides() {
  for (const select of getSelects()) select.toggleAttribute('data-set', select.value !== '');
  for (const group of root.querySelectorAll('details')) {
    group.querySelector('.count').textContent = getOverrides(group).length || '';
  }
  resetButton.hidden = getOverrides().length === 0;
}

/**
 * Must finish before the app's URL is built, since getOverrides reads the selects created here.
 * The group names must match the `data-group` attributes in the page.
 */
export async function renderOverrides() {
  const groups = await (await fetch('/__dev/overrides')).json();
  for (const [group, options] of Object.entries(groups)) {
    root.querySelector(`[data-group="${group}"]`).append(...options.map(createControl));
  }
  markOverrides();
}

root.addEventListener('change', markOverrides);
resetButton.addEventListener('click', () => {
  for (const select of getSelects()) select.value = '';
  // Setting a value from a script fires no change event, so one is sent for the whole reset; it
  // runs markOverrides and bubbles to listeners further out.
  root.dispatchEvent(new Event('change', { bubbles: true }));
});
