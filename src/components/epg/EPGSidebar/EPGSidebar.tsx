import { memo } from 'react';
import { View } from 'react-native';
import { type ContentId, isWatchable } from '@/api/contentModel';
import { useRealm } from '@/components/contexts/RealmContext';
import { Icons } from '@/components/ui/Icon';
import { Touchable } from '@/components/ui/Touchable';
import { VLKText } from '@/components/ui/VLKText';
import { TestIDs } from '@/config/testIDs';
import { getLabel } from '@/services/translations';
import { EPGChannelLogo, getLogoProps } from '../EPGChannelLogo';
import { Fade } from '../Fade';
import { type ChannelRow, EPG_TIMEBAR_HEIGHT, isEPGWithinBucket } from '../layout';
import { BackToNowButton } from './BackToNowButton';
import { buildStyles } from './styles';

export interface ChannelHandlers {
  /** Without it, the logos are not pressable. */
  onChannelPress?: (channelId: number, eventId?: ContentId, category?: string) => void;
  onChannelLongPress?: (channelId: number, shouldFavourite: boolean) => void;
}

interface Props extends ChannelHandlers {
  activeChannelId?: number;
  rows: ChannelRow[];
  scrollToNow: () => void;
  showNowButton: boolean;
  withLogoBackground: boolean;
}

/** The column of channel logos, which covers the start of the timeline. */
export const EPGSidebar = memo(function EPGSidebar({
  activeChannelId,
  rows,
  scrollToNow,
  showNowButton,
  ...channelProps
}: Props) {
  const styles = buildStyles(useRealm().theme);
  return (
    <View style={styles.column}>
      {rows.map(({ key, ...row }) => (
        <Channel
          key={key}
          {...row}
          {...channelProps}
          isActive={row.channel.channelId === activeChannelId}
        />
      ))}
      <Fade horizontal opacities={[1, 0]} style={styles.fade} />
      <BackToNowButton visible={showNowButton} onPress={scrollToNow} />
    </View>
  );
});

interface ChannelProps extends Omit<ChannelRow, 'key'>, ChannelHandlers {
  isActive: boolean;
  withLogoBackground: boolean;
}

const Channel = memo(function Channel({
  channel,
  category,
  hasHeading,
  top,
  isActive,
  withLogoBackground,
  onChannelPress,
  onChannelLongPress,
}: ChannelProps) {
  const styles = buildStyles(useRealm().theme);
  const { channelId, eventId } = channel;
  const heading = category || getLabel('favourites');
  return (
    <View style={[styles.channel, { top: EPG_TIMEBAR_HEIGHT + top }]}>
      {hasHeading && (
        <View style={styles.heading}>
          <VLKText
            accessibilityRole="header"
            numberOfLines={heading.includes(' ') ? 2 : 1}
            style={styles.headingText}
          >
            {heading}
          </VLKText>
        </View>
      )}
      <Touchable
        disabled={!onChannelPress}
        accessibilityRole={onChannelPress ? 'button' : 'image'}
        accessibilityLabel={channel.name}
        aria-selected={onChannelPress && isActive}
        onPress={() => onChannelPress?.(channelId, eventId, category)}
        onLongPress={() => {
          if (isEPGWithinBucket(channel)) onChannelLongPress?.(channelId, !channel.favourite);
        }}
        style={styles.logo}
      >
        <EPGChannelLogo
          {...getLogoProps(channel)}
          isActive={isActive}
          withBackground={withLogoBackground}
        />
        {!isWatchable(channel) && (
          <View style={styles.lock} testID={TestIDs.EPG_CHANNEL_LOCK}>
            <Icons.Lock width={24} height={24} />
          </View>
        )}
      </Touchable>
    </View>
  );
});
