import type { App } from './launchApp';
import { getJsProps, type NativeView } from './nativeViews';

export interface Control {
  screen: string;
  /** The screen, the role and the label. Cards or options of one kind share an id. */
  id: string;
  press: () => void;
}

interface Found {
  view: NativeView;
  screen: string;
}

const isTextField = ({ type }: NativeView) => type.includes('TextInput');

const isReachable = ({ props }: NativeView) =>
  props.pointerEvents !== 'none' && props.display !== 'none' && props.activityState !== 0;

/** Finds the views that a user could touch, top to bottom. */
function findTouchable(views: NativeView[], screen = ''): Found[] {
  return views.filter(isReachable).flatMap(view => {
    const { type, props, children } = view;
    const { onResponderRelease, onChange, disabled } = getJsProps(view);
    const isTouchable = (onResponderRelease || onChange) && !disabled && !type.includes('Scroll');
    // The id of a screen is its name with a number.
    const current = props.screenId ? String(props.screenId).replace(/[_#]\d.*/, '') : screen;
    return [
      ...(isTouchable ? [{ view, screen: current }] : []),
      // Only the top screen of a stack can be touched.
      ...findTouchable(type === 'RNSScreenStack' ? children.slice(-1) : children, current),
    ];
  });
}

const readText = ({ props, children }: NativeView): string =>
  [props.text, ...children.map(readText)].filter(Boolean).join(' ');

const getAllViews = (view: NativeView): NativeView[] => [
  view,
  ...view.children.flatMap(getAllViews),
];

function describe(view: NativeView) {
  const { accessibilityRole: role, accessibilityLabel } = view.props;
  const parts = getAllViews(view);
  // A sheet, or what surrounds it, has no name.
  if (!role) return `area of ${parts.length} views`;
  // Without figures, which change with the time, and the value after a colon.
  const label = String(accessibilityLabel ?? readText(view)).replace(/\d+|(?<=: ).*/g, '#');
  const isOneOfMany = role === 'radio' || parts.some(({ type }) => type.endsWith('ExpoImage'));
  return `${role} ${isOneOfMany ? label.replace(/^.*?(?=, [#A-Z]|$)/, '…') : label}`;
}

function press(app: App, view: NativeView) {
  if (view.type.includes('Switch')) {
    app.send(view, 'topChange', { value: !view.props.value });
    return;
  }
  const touch = { identifier: 0, pageX: 1, pageY: 1, locationX: 1, locationY: 1, timestamp: 0 };
  app.send(view, 'topTouchStart', { ...touch, touches: [touch], changedTouches: [touch] });
  app.send(view, 'topTouchEnd', { ...touch, touches: [], changedTouches: [touch] });
}

/** Finds what a user could press now. */
export function findControls(app: App): Control[] {
  const found = findTouchable(app.getViews()).filter(({ view }) => !isTextField(view));
  const controls = found.map(({ view, screen }) => ({
    screen,
    id: `${screen} ${describe(view)}`,
    press: () => press(app, view),
  }));
  // The buttons at the top leave the screen, so they come last.
  controls.reverse();
  const screen = controls[0]?.screen;
  if (app.os === 'ios' || screen === undefined) return controls;
  return [...controls, { screen, id: `${screen} system back`, press: app.pressBack }];
}

const countIn = ({ props, children }: NativeView): number =>
  children.reduce((sum, child) => sum + countIn(child), props.screenId ? 1 : 0);

/** Counts the open screens of all tabs, and an open sheet. */
export function countScreens(app: App) {
  const views = app.getViews();
  const hasSheet = !findTouchable(views).at(-1)?.screen;
  return views.reduce((sum, view) => sum + countIn(view), hasSheet ? 1 : 0);
}

/** Enters a text in each empty field: in a login form, those of the sample account. */
export async function fillForms(app: App) {
  const fields = findTouchable(app.getViews()).filter(
    ({ view }) => isTextField(view) && !getJsProps(view).value,
  );
  for (const { view } of fields) {
    const { secureTextEntry, keyboardType } = getJsProps(view);
    const email = keyboardType === 'email-address' && 'robin@velk.example';
    const text = secureTextEntry ? 'Robin-1234' : email || 'the';
    for (const event of ['topFocus', 'topChange', 'topBlur']) app.send(view, event, { text });
  }
  if (fields.length > 0) await app.settle();
}
