export { type ChannelHandlers, EPGSidebar } from './EPGSidebar';
