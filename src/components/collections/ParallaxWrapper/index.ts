export { ParallaxFrame, ParallaxWrapper } from './ParallaxWrapper';
export { LOADER_HEIGHT, useParallaxScroll } from './useParallaxScroll';
