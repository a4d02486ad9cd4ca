/*
 * Hosts the player in its own modal and switches off the wrapper's bars in full screen. Minimising
 * and closing both end in the same dismissal.
 */
import { useCallback } from 'react';
import { useIsFullScreen } from '@/components/hooks/useIsFullScreen';
import { ScreenWrapper } from '@/components/shell/ScreenWrapper';
import { dismissModal } from '@/navigation';
import { isIos } from '@/services/utilities';
import { HostedVideo, type HostProps } from './HostedVideo';

/** Without the mini player, leaving the player dismisses its modal. */
export function ModalHost({ componentId, video, isLoading }: HostProps) {
  const isFullScreen = useIsFullScreen();
  // The stable identity lets the memoised `HostedVideo` skip renders in which only this host has
  // changed.
  const close = useCallback(() => void dismissModal(componentId), [componentId]);
  return (
    <ScreenWrapper
      componentId={componentId}
      showDeviceManager={!isFullScreen}
      showOfflineBar={!isFullScreen}
      topbarGradient={false}
      topbarOverlay={isIos() && !isFullScreen}
    >
      {video && (
        <HostedVideo
          componentId={componentId}
          video={video}
          isLoading={isLoading}
          onMinimise={close}
          onClose={close}
        />
      )}
    </ScreenWrapper>
  );
}
