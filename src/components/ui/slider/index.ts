export { getSliderProps } from './sliderProps';
export { useSliderDrag } from './useSliderDrag';
