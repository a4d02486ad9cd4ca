import { useRef } from 'react';
import { type LayoutChangeEvent, View, type ViewProps } from 'react-native';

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
