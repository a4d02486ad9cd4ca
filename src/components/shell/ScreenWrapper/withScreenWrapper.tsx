/*
 * Puts a screen inside `ScreenWrapper`, which receives the screen's props merged with the options,
 * while the screen itself receives its props unchanged.
 */
import { type ComponentType, memo } from 'react';
import type { ScreenComponent } from '@/platform/navigation/types';
import { ScreenWrapper, type ScreenWrapperProps } from './ScreenWrapper';

/** The props of a screen that its wrapper reads. */
type WrapperInput = { componentId: string } & Partial<ScreenWrapperProps>;
type Options = Partial<ScreenWrapperProps>;

/** Wraps a screen in `ScreenWrapper`; `options` override the screen's props. */
export function withScreenWrapper<Props extends WrapperInput>(
  Screen: ComponentType<Props> & Pick<ScreenComponent, 'options'>,
  options?: Options | ((props: Props) => Options),
) {
  const WrappedScreen = memo(function WrappedScreen(props: Props) {
    const overrides = typeof options === 'function' ? options(props) : options;
    // Later spreads win: a tab root gets `showDeviceManager: true` unless its props or the options
    // say otherwise. `children` is dropped because the screen itself becomes the wrapper's child.
    const { children: _, ...wrapperProps } = {
      showDeviceManager: props.isBottomTab,
      ...props,
      ...overrides,
    };
    return (
      <ScreenWrapper {...wrapperProps}>
        <Screen {...props} />
      </ScreenWrapper>
    );
  });
  // Copies the screen's static `options` across, which the new component would otherwise lack.
  return Object.assign((props: Props) => <WrappedScreen {...props} />, { options: Screen.options });
}
