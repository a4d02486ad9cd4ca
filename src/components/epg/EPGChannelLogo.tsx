import { memo, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { EPGChannel } from '@/api/contentModel';
import { white } from '@/assets/colours';
import { useRealm } from '@/components/contexts/RealmContext';
import { Icons } from '@/components/ui/Icon';
import { ProgressiveImage } from '@/components/ui/Image';
import { StyleMetrics } from '@/components/ui/StyleMetrics';
import { VLKText } from '@/components/ui/VLKText';
import {
  EPG_CHANNEL_HEIGHT,
  EPG_CHANNEL_WIDTH,
  EPG_PROGRAMME_SPACING,
  isEPGWithinBucket,
} from './layout';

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

const styles = StyleSheet.create({
  frame: { width: EPG_CHANNEL_WIDTH, height: EPG_CHANNEL_HEIGHT, padding: EPG_PROGRAMME_SPACING },
  box: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: StyleMetrics.BORDER_RADIUS,
  },
  logoBackground: { padding: 2, backgroundColor: white(0.15) },
  nameBackground: { padding: 5, backgroundColor: white(0.15) },
  logo: { width: '100%', height: '100%' },
  name: {
    color: StyleMetrics.WHITE_COLOR,
    fontSize: StyleMetrics.FONT_SIZE_SMALLER,
    textAlign: 'center',
  },
  star: { position: 'absolute', top: 4, start: 4 },
});
