/*
 * Renders one shortcut as a button with an icon above a single line of title. Icon and title share
 * ANCHOR_COLOUR, and only the font comes from the realm's theme.
 */
import { useRealm } from '@/components/contexts/RealmContext';
import { ProgressiveImage } from '@/components/ui/Image';
import { Touchable } from '@/components/ui/Touchable';
import { VLKText } from '@/components/ui/VLKText';
import { ANCHOR_COLOUR, styles } from './styles';

interface Props {
  title: string;
  iconUrl?: string;
  onPress: () => void;
}

/** Icons are requested larger than they are shown, to be sharp on dense screens. */
const REQUESTED_ICON_SIZE = 60;

/**
 * The fallback for iconUrl keeps the image's uri a string when an anchor has only a title. The
 * full title stays available as the accessibility label if the visible line is cut.
 */
export function AnchorTile({ title, iconUrl = '', onPress }: Props) {
  const { fonts } = useRealm().theme;
  return (
    <Touchable
      style={styles.tile}
      onPress={onPress}
      accessibilityRole="button"
      accessibilityLabel={title}
    >
      <ProgressiveImage
        source={{ uri: iconUrl }}
        width={REQUESTED_ICON_SIZE}
        height={REQUESTED_ICON_SIZE}
        style={styles.icon}
        resizeMode="contain"
        tintColor={ANCHOR_COLOUR}
      />
      <VLKText numberOfLines={1} style={[styles.title, { fontFamily: fonts.secondaryName }]}>
        {title}
      </VLKText>
    </Touchable>
  );
}
