import { type ComponentType, memo } from 'react';
import type { ScreenComponent } from '@/platform/navigation/types';
import { ScreenWrapper, type ScreenWrapperProps } from './ScreenWrapper';

/** What the frame reads of the props of the screen in it. */
type Framed = { componentId: string } & Partial<ScreenWrapperProps>;
type Options = Partial<ScreenWrapperProps>;

/** The screen inside the common frame. `options` go before what the screen is given. */
export function withScreenWrapper<Props extends Framed>(
  Screen: ComponentType<Props> & Pick<ScreenComponent, 'options'>,
  options?: Options | ((props: Props) => Options),
) {
  const FramedScreen = memo(function FramedScreen(props: Props) {
    const chosen = typeof options === 'function' ? options(props) : options;
    const { children: _, ...frame } = {
      showDeviceManager: props.isBottomTab,
      ...props,
      ...chosen,
    };
    return (
      <ScreenWrapper {...frame}>
        <Screen {...props} />
      </ScreenWrapper>
    );
  });
  return Object.assign((props: Props) => <FramedScreen {...props} />, { options: Screen.options });
}
