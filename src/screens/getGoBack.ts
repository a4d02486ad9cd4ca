import { dismissModal, dismissOverlay, NavigationWrapper } from '@/navigation';

/** Returns the function that closes a screen, or nothing for a root or a tab. */
export function getGoBack(props: { componentId?: unknown; navigationType?: unknown }) {
  const componentId = String(props.componentId);
  switch (props.navigationType) {
    case 'push':
      return () => NavigationWrapper.pop(componentId);
    case 'modal':
      return () => dismissModal(componentId);
    case 'overlay':
      return () => dismissOverlay(componentId);
    default:
      return undefined;
  }
}
