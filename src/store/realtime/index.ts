export {
  pubnubChannels,
  pubnubConfig,
  pubnubLiveAnnotationsConfig,
  pubnubVCIDConfig,
} from './channels';
export { WebSocketHandlers } from './handlers';
