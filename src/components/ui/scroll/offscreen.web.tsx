import { useRef } from 'react';
import { type LayoutChangeEvent, View, type ViewProps } from 'react-native';

/** Spares the browser the layout and paint of a fixed-size view while it is far from the window. */
export const skippable = { contentVisibility: 'auto' };

/** Like `skippable`, for a view whose height is known only once it has been laid out. */
export function SkipOffscreen(props: ViewProps) {
  const view = useRef<View>(null);

  function skip({ nativeEvent }: LayoutChangeEvent) {
    const node: unknown = view.current;
    // `auto` makes the browser remember later heights by itself.
    if (node instanceof HTMLElement && !node.style.contentVisibility)
      Object.assign(node.style, {
        containIntrinsicHeight: `auto ${nativeEvent.layout.height}px`,
        contentVisibility: 'auto',
      });
  }

  return <View {...props} ref={view} onLayout={skip} />;
}

/**
 * A ref for a view inside a skipped one. Browsers lay out skipped content only when it gets near the
 * window, and then all at once, which delays the scroll. Measuring a view lays it out right away.
 */
export function layOutSkipped(view: View | null) {
  if (view instanceof HTMLElement) view.getBoundingClientRect();
}
