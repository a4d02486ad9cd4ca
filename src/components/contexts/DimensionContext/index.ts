export { DimensionContext, useDimensions } from './DimensionContext';
