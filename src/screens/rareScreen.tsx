import { type ComponentType, use } from 'react';
import type { Options, Props, ScreenComponent } from '../platform/navigation/types';

/**
 * A screen that is fetched when it is first opened. Its options are given here, because the way in
 * is drawn by them before the screen is there.
 */
export function rareScreen<ScreenProps extends object>(
  load: () => Promise<ComponentType<ScreenProps>>,
  options?: Options | ((props: Props) => Options),
): ScreenComponent {
  let loading: Promise<ComponentType<ScreenProps>> | undefined;
  const fetched = () => {
    loading ??= load().catch(error => {
      // The next try asks again.
      loading = undefined;
      throw error;
    });
    return loading;
  };
  return Object.assign((props: ScreenProps) => <Fetched screen={fetched()} props={props} />, {
    options,
  });
}

interface FetchedProps<ScreenProps> {
  screen: Promise<ComponentType<ScreenProps>>;
  props: ScreenProps;
}

function Fetched<ScreenProps extends object>({ screen, props }: FetchedProps<ScreenProps>) {
  const Screen = use(screen);
  return <Screen {...props} />;
}
