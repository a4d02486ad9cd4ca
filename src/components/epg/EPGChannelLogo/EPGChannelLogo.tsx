import { memo, useState } from 'react';
import { View } from 'react-native';
import type { EPGChannel } from '@/api/contentModel';
import { useRealm } from '@/components/contexts/RealmContext';
import { Icons } from '@/components/ui/Icon';
import { ProgressiveImage } from '@/components/ui/Image';
import { VLKText } from '@/components/ui/VLKText';
import { EPG_CHANNEL_WIDTH, isEPGWithinBucket } from '../layout';
import { styles } from './styles';

interface Props {
  logoUrl?: string;
  name?: string;
  isActive?: boolean;
  isFavourite?: boolean;
  /** The background of the active channel; the theme's primary colour by default. */
  brandColor?: string;
  withBackground?: boolean;
}

export function getLogoProps(channel: EPGChannel) {
  const item = isEPGWithinBucket(channel) ? channel : undefined;
  return {
    name: channel.name,
    logoUrl: channel.logoUrl || item?.secondaryLogoUrl,
    isFavourite: item?.favourite,
    brandColor: item?.brandColour,
  };
}

/** A channel's logo, or its name when there is no logo or the logo fails to load. */
export const EPGChannelLogo = memo(function EPGChannelLogo({
  logoUrl,
  name,
  isActive,
  isFavourite,
  brandColor,
  withBackground,
}: Props) {
  const { colors, fonts } = useRealm().theme;
  const [hasFailed, setHasFailed] = useState(false);
  const uri = hasFailed ? undefined : logoUrl;
  if (!uri && !name) return null;

  return (
    <View style={styles.frame}>
      <View
        style={[
          styles.box,
          uri ? withBackground && styles.logoBackground : styles.nameBackground,
          isActive && { backgroundColor: brandColor || colors.primary },
        ]}
      >
        {uri ? (
          <ProgressiveImage
            source={{ uri }}
            width={2 * EPG_CHANNEL_WIDTH}
            resizeMode="contain"
            style={styles.logo}
            onError={() => setHasFailed(true)}
          />
        ) : (
          <VLKText numberOfLines={3} style={[styles.name, { fontFamily: fonts.secondaryName }]}>
            {name}
          </VLKText>
        )}
        {isFavourite && (
          <View style={styles.star}>
            <Icons.Star width={6} height={6} />
          </View>
        )}
      </View>
    </View>
  );
});
