/*
 * Wraps ButtonIcon for the top bar, with a default size of 32 by 32 and fixed side margins.
 */
import { ButtonIcon } from '@/components/ui/ButtonIcon';
import type { Screens } from '@/config/screens';
import type { ScreenComponentProps } from '@/navigation';

type Props = ScreenComponentProps<typeof Screens.NAVBAR_ICON_BUTTON>;

/**
 * Defined once outside the component, so each render passes the same object.
 */
const MARGINS = { marginHorizontal: 8 };

export const NavbarIconButton = ({ icon, label, onPress, height = 32, width = 32 }: Props) => (
  <ButtonIcon
    icon={icon}
    label={label}
    onPress={onPress}
    height={height}
    width={width}
    style={MARGINS}
  />
);
