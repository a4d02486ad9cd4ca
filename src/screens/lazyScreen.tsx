import { type ComponentType, use } from 'react';
import type { Options, Props, ScreenComponent } from '@/platform/navigation/types';

interface LazyFile<File> {
  /** Once it is there. To wait for it even then would take React a moment. */
  loaded?: File;
  fetch: () => Promise<File>;
}

/** A file that is fetched when one of its screens is first opened, or before. */
export function lazyFile<File>(load: () => Promise<File>) {
  let loading: Promise<File> | undefined;
  const file: LazyFile<File> = {
    fetch() {
      loading ??= load().then(
        loaded => {
          file.loaded = loaded;
          return loaded;
        },
        error => {
          // The next try asks again.
          loading = undefined;
          throw error;
        },
      );
      return loading;
    },
  };
  return file;
}

/**
 * A screen out of such a file. Its options are given here, because the way in is drawn by them
 * before the screen is there.
 */
export function lazyScreen<File, ScreenProps extends object>(
  file: LazyFile<File>,
  pick: (loaded: File) => ComponentType<ScreenProps>,
  options?: Options | ((props: Props) => Options),
): ScreenComponent {
  let screen: ComponentType<ScreenProps> | undefined;
  const screenOf = (loaded: File) => {
    screen ??= pick(loaded);
    return screen;
  };
  return Object.assign(
    (props: ScreenProps) => <FromFile file={file} screenOf={screenOf} props={props} />,
    { options },
  );
}

interface FromFileProps<File, ScreenProps> {
  file: LazyFile<File>;
  screenOf: (loaded: File) => ComponentType<ScreenProps>;
  props: ScreenProps;
}

function FromFile<File, ScreenProps extends object>({
  file,
  screenOf,
  props,
}: FromFileProps<File, ScreenProps>) {
  const Screen = screenOf(file.loaded ?? use(file.fetch()));
  return <Screen {...props} />;
}
