/**
 * Holds the look of the alert dialogs and hands it out as a new style element on each call. The
 * dialog appends that element to itself, so the rules leave the page together with it. The classes
 * cancel and destructive match the button styles, which the dialog uses as class names; a default
 * button has no rule of its own. Line breaks in a message are kept.
 */
const css = `
.velk-alert {
  box-sizing: border-box;
  width: min(320px, calc(100vw - 48px));
  padding: 24px 24px 12px;
  border: 1px solid #ffffff1a;
  border-radius: 16px;
  background: #1c1c1e;
  color: #f2f2f2;
  font: 15px/1.45 system-ui, sans-serif;
  box-shadow: 0 24px 64px #000000b3;
}
.velk-alert::backdrop { background: #000000a6; }
.velk-alert h2 { margin: 0 0 8px; font-size: 18px; line-height: 1.3; font-weight: 600; }
.velk-alert p { margin: 0; color: #c7c7cc; white-space: pre-line; overflow-wrap: anywhere; }
.velk-alert footer { display: flex; flex-wrap: wrap; justify-content: flex-end; gap: 4px; margin: 20px -12px 0; }
.velk-alert button {
  min-height: 44px;
  padding: 0 12px;
  border: 0;
  border-radius: 8px;
  background: none;
  color: #ffffff;
  font: inherit;
  font-weight: 600;
  cursor: pointer;
}
.velk-alert button:hover { background: #ffffff14; }
.velk-alert button:focus-visible { outline: 2px solid #ffffff99; outline-offset: -2px; }
.velk-alert .cancel { color: #bdbdbd; }
.velk-alert .destructive { color: #ff6961; }
`;

export function alertStyles() {
  const style = document.createElement('style');
  style.textContent = css;
  return style;
}
