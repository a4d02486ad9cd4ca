// What the app needs once the splash has gone. It is a chunk of its own that loads during the splash.
import '@/platform/keyboard';
import '@/store/lateSlices';
import { showPromoPopUp } from '@/navigation';
import { DeepLinkManager, DynamicLinkManager } from '@/routing/links';
import { WebSocketManager } from '@/services/realtime';
import { isE2E } from '@/services/utilities';
import { getStore } from '@/store';
import { showPromo } from '@/store/promo/watchers';
import { pubnubChannels, pubnubConfig } from '@/store/realtime';
import { runOptionalStep } from './runStep';

export * from './mainLayout';
export * from './otherTabs';

showPromo.bindTo(showPromoPopUp);

export function connectRealtime() {
  WebSocketManager.setup({ pubnubConfig, dispatch: getStore().dispatch });
  if (!isE2E()) WebSocketManager.subscribeToChannels(pubnubChannels.liveWithHandlers());
}

export function initLinks() {
  runOptionalStep(DeepLinkManager.init);
  runOptionalStep(DynamicLinkManager.init);
}
