/*
 * Keeps the native view tree as plain objects, which React Native's renderer builds through
 * `uiManager` and a test can read and send events to. The renderer creates or clones views,
 * gathers them in a set and passes it to `completeRoot`, which makes it the current tree. Views
 * new to that tree have their props checked, and newly mounted ones get layout and video events.
 * Events go back to React through the handler from `registerEventHandler`, and whatever goes wrong
 * on the way ends up in `reportError`.
 */
import { findInvalidProps, type Props } from './nativeProps';

/** What React keeps for a view. */
interface Fiber {
  stateNode: { canonical?: { currentProps: Props } } | null;
}

export interface NativeView {
  type: string;
  /** The props that the native side gets, the style's among them. */
  props: Props;
  children: NativeView[];
  fiber: Fiber;
}

type SendEvent = (target: Fiber, type: string, event: object) => void;
type Measured = (...frame: number[]) => void;

const SCREEN = { width: 390, height: 844 };

/** The props that the app gave to the view, with its handlers. */
export const getJsProps = ({ fiber }: NativeView): Props =>
  fiber.stateNode?.canonical?.currentProps ?? {};

/** There is no layout: a view without a fixed size fills the screen. */
function getFrame({ props }: NativeView) {
  // Only numbers count: a width of '50%' gives 390, like a missing one.
  const { width, height } = props;
  return {
    x: 0,
    y: 0,
    width: typeof width === 'number' ? width : SCREEN.width,
    height: typeof height === 'number' ? height : SCREEN.height,
  };
}

/** Stands in for the native half of React Native's renderer. */
export function createNativeViews(reportError: (error: unknown) => void) {
  let roots: NativeView[] = [];
  let sendEvent: SendEvent | undefined;
  // A clone is a new view, so its props are checked again, but it shares the instance in `mounted`
  // with its predecessor, so layout and playback happen once.
  const committed = new WeakSet<NativeView>();
  const mounted = new WeakSet<object>();

  // Reports what a handler throws, so that the caller goes on with its next event. Before a
  // handler is registered, events are dropped.
  function send(view: NativeView, type: string, event: object) {
    try {
      sendEvent?.(view.fiber, type, event);
    } catch (error) {
      reportError(error);
    }
  }

  /** Lets a video load and play for a second. */
  function play(video: NativeView) {
    const tracks = ['en', 'es'].map((language, index) => ({ index, language, title: language }));
    const state = {
      isPlaying: true,
      currentTime: 1,
      duration: 600,
      playableDuration: 60,
      seekableDuration: 600,
      audioTracks: tracks,
      textTracks: tracks,
    };
    send(video, 'topVideoLoad', state);
    send(video, 'topVideoPlaybackStateChanged', state);
    send(video, 'topVideoProgress', state);
  }

  // New props go over the old ones, and the rest stay. Without `children` the copy shares the
  // array of the original, so appending to it would change both. Views that React fills anew
  // therefore get an empty array.
  const clone = (view: NativeView, props: Props = {}, children = view.children): NativeView => ({
    ...view,
    props: { ...view.props, ...props },
    children,
  });

  /** React reuses the views that have not changed. */
  function commit(view: NativeView) {
    // Ends the walk for the whole subtree, as a reused view still has the children that were
    // checked with it.
    if (committed.has(view)) return;
    committed.add(view);
    const jsProps = getJsProps(view);
    findInvalidProps(view.type, jsProps, view.props).forEach(reportError);
    view.children.forEach(commit);

    const instance = view.fiber.stateNode?.canonical;
    if (!instance || mounted.has(instance)) return;
    mounted.add(instance);
    // Waits until React has finished the commit, since `completeRoot` is still running here.
    setImmediate(() => {
      if (jsProps.onLayout) send(view, 'topLayout', { layout: getFrame(view) });
      if (view.type === 'RCTVideo') play(view);
    });
  }

  const measure = (view: NativeView, done: Measured) => {
    const { width, height } = getFrame(view);
    // The arguments are x, y, width, height and the position on the page. The first four also suit
    // `measureInWindow` and `measureLayout`, whose callbacks ignore the rest.
    done(0, 0, width, height, 0, 0);
  };

  return {
    // A function, because each commit replaces the array.
    getRoots: () => roots,
    send,

    uiManager: {
      registerEventHandler(handler: SendEvent) {
        sendEvent = handler;
      },
      createNode: (_tag: number, type: string, _root: number, props: Props, fiber: Fiber) =>
        ({ type, props: props ?? {}, fiber, children: [] }) satisfies NativeView,
      cloneNode: (view: NativeView) => clone(view),
      cloneNodeWithNewProps: (view: NativeView, props: Props) => clone(view, props),
      cloneNodeWithNewChildren: (view: NativeView) => clone(view, {}, []),
      cloneNodeWithNewChildrenAndProps: (view: NativeView, props: Props) => clone(view, props, []),
      createChildSet: (): NativeView[] => [],
      appendChild(parent: NativeView, child: NativeView) {
        parent.children.push(child);
        // React checks this in development only, and a device crashes.
        if (child.type === 'RCTRawText' && !parent.type.includes('Text')) {
          reportError(`"${child.props.text}" is outside of a Text`);
        }
      },
      appendChildToSet: (set: NativeView[], child: NativeView) => void set.push(child),
      completeRoot(_root: number, set: NativeView[]) {
        roots = set;
        set.forEach(commit);
      },
      measure,
      measureInWindow: measure,
      measureLayout: (
        view: NativeView,
        _relativeTo: NativeView,
        _onFail: () => void,
        done: Measured,
      ) => measure(view, done),
      // Relies on the order of the fields in `getFrame`: x, y, width, height.
      getBoundingClientRect: (view: NativeView) => Object.values(getFrame(view)),
      unstable_DiscreteEventPriority: 2,
      unstable_ContinuousEventPriority: 8,
      unstable_DefaultEventPriority: 32,
      unstable_IdleEventPriority: 2 ** 28,
      // The same number as the default priority above, so updates count as ordinary ones.
      unstable_getCurrentEventPriority: () => 32,
    },
  };
}
