import { lazyComponent } from '@/components/ui/Lazy';
import { lazyModule } from '@/utils/lazyModule';
import { useDownloadsEnabled } from '../useDownloadsEnabled';
import type { ButtonDownloadProps } from './DownloadControl';

const DownloadControl = lazyComponent(
  lazyModule(() => import('./DownloadControl')),
  module => module.DownloadControl,
);

/** Renders and loads nothing while downloads are switched off. */
export function ButtonDownload(props: ButtonDownloadProps) {
  const isEnabled = useDownloadsEnabled();
  // Lists recycle their cells, and a spinner must not move on to another video.
  return isEnabled ? <DownloadControl key={props.id} {...props} /> : null;
}
