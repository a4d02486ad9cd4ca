import { ButtonIcon } from '@/components/ui/ButtonIcon';
import type { IconName } from '@/components/ui/Icon';

interface Props {
  icon: IconName;
  onPress: () => void;
  height?: number;
  width?: number;
}

export const NavbarIconButton = ({ icon, onPress, height = 32, width = 32 }: Props) => (
  <ButtonIcon icon={icon} onPress={onPress} height={height} width={width} />
);
