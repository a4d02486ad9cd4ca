export { Subscriber } from './Subscriber';
export {
  type ChannelHandlerMap,
  type ListenerContext,
  type MessageHandler,
  WebSocketManager,
} from './WebSocketManager';
