export { LayoutContext, useLayout } from './LayoutContext';
