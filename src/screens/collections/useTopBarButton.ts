import { useLayoutEffect } from 'react';
import { useStableCallback } from '@/components/hooks/useStableCallback';
import type { IconName } from '@/components/ui/Icon';
import { Screens } from '@/config/screens';
import type { ScreenProps } from '@/navigation';
import { navigation } from '@/platform/navigation';

/** Puts an icon button at the trailing end of a screen's top bar. */
export function useTopBarButton(
  componentId: string,
  { icon, label, onPress: handlePress }: { icon: IconName; label: string; onPress: () => void },
) {
  const onPress = useStableCallback(handlePress);
  useLayoutEffect(() => {
    const passProps: ScreenProps[typeof Screens.NAVBAR_ICON_BUTTON] = { icon, label, onPress };
    const component = { name: Screens.NAVBAR_ICON_BUTTON, passProps };
    navigation.mergeOptions(componentId, { topBar: { rightButtons: [{ id: icon, component }] } });
  }, [componentId, icon, label, onPress]);
}
