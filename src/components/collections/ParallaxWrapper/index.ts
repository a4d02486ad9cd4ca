export { NextPageLoader, ParallaxFrame, ParallaxWrapper } from './ParallaxWrapper';
export { useParallaxScroll } from './useParallaxScroll';
