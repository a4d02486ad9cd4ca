export { BACK_TO_NOW_DISTANCE } from './BackToNowButton';
export { type ChannelHandlers, EPGSidebar } from './EPGSidebar';
