/** Browsers fire a click at the end of a mouse drag, which would press the dragged element. */
export function suppressNextClick() {
  const suppress = (event: Event) => event.stopPropagation();
  window.addEventListener('click', suppress, { capture: true });
  setTimeout(() => window.removeEventListener('click', suppress, { capture: true }));
}
