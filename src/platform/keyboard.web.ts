// react-native-web makes every control reachable by keyboard, but operates only buttons and links
// as a browser would.

const SPACE_PRESSES = '[role=tab], [role=checkbox], [role=radio], [role=switch], [role=menuitem]';
const GROUPS = '[role=tablist], [role=radiogroup], [role=menu]';
const GROUP_ITEMS = '[role=tab], [role=radio], [role=menuitem]';

function getStep(key: string, group: Element) {
  const isRtl = getComputedStyle(group).direction === 'rtl';
  if (key === 'ArrowDown' || key === (isRtl ? 'ArrowLeft' : 'ArrowRight')) return 1;
  if (key === 'ArrowUp' || key === (isRtl ? 'ArrowRight' : 'ArrowLeft')) return -1;
  return 0;
}

// A browser leaves a focused card almost off screen if a narrow strip of it is visible.
const reveal = (element: Element) =>
  element.scrollIntoView({ block: 'nearest', inline: 'nearest' });

/** Moves the focus to the next or previous item of a group. */
function moveInGroup(event: KeyboardEvent, item: HTMLElement) {
  const group = item.closest(GROUPS);
  const step = group && getStep(event.key, group);
  if (!step) return;
  event.preventDefault();
  const items = [...group.querySelectorAll<HTMLElement>(GROUP_ITEMS)];
  const next = items[items.indexOf(item) + step];
  if (!next) return;
  next.focus();
  reveal(next);
}

// A held key would otherwise press a button again and again, or the one that has the focus next.
addEventListener(
  'keydown',
  event => {
    const isPress = event.key === 'Enter' || event.key === ' ';
    if (event.repeat && isPress && event.target instanceof HTMLButtonElement)
      event.preventDefault();
  },
  true,
);

addEventListener('keydown', event => {
  const { key, repeat, target, defaultPrevented } = event;
  if (defaultPrevented || !(target instanceof HTMLElement)) return;
  if (key === ' ' && target.matches(SPACE_PRESSES)) {
    event.preventDefault();
    if (!repeat) target.click();
  } else if (target.matches(GROUP_ITEMS)) {
    moveInGroup(event, target);
  }
});

addEventListener('keyup', ({ key, target }) => {
  if (key === 'Tab' && target instanceof HTMLElement) reveal(target);
});
