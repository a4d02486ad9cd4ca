export { ScreenWrapper, type ScreenWrapperProps } from './ScreenWrapper';
export { withScreenWrapper } from './withScreenWrapper';
