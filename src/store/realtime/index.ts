export {
  getPubnubChannelName,
  pubnubChannels,
  pubnubConfig,
  pubnubLiveAnnotationsConfig,
  pubnubVCIDConfig,
  WebSocketManagerTopic,
} from './channels';
export { WebSocketHandlers } from './handlers';
