import { memo, useEffect, useRef } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import type { EPGChannel } from '@/api/contentModel';
import { useMountedCount } from '@/components/hooks/useMountedCount';
import { useStableCallback } from '@/components/hooks/useStableCallback';
import { StyleMetrics } from '@/components/ui/StyleMetrics';
import { Touchable } from '@/components/ui/Touchable';
import { EPGChannelLogo, getLogoProps } from './EPGChannelLogo';
import { EPG_CHANNEL_WIDTH, getChannelKey } from './layout';
import { useHorizontalScroll } from './useHorizontalScroll';

interface Props {
  activeChannel?: EPGChannel;
  channels: readonly EPGChannel[];
  fetchNext?: () => void;
  moreDataAvailable?: boolean;
  onChannelPress: (channel: EPGChannel) => void;
}

const GAP = StyleMetrics.CONTENT_PADDING;
const RING_WIDTH = 3;

/** A strip of channel logos that keeps the active one in view. */
export const EPGChannelSelector = memo(function EPGChannelSelector({
  activeChannel,
  channels,
  fetchNext,
  moreDataAvailable,
  onChannelPress,
}: Props) {
  const activeKey = activeChannel && getChannelKey(activeChannel);
  // Mounting all logos at once would block the scroll of the page around the guide.
  const total = channels.length;
  const mountedCount = useMountedCount({ initial: 1, visible: total, total });
  const isComplete = mountedCount === total;
  const isScrollPending = useRef(false);
  const wasNearEnd = useRef(false);

  const { scrollProps, scrollTo, position, size } = useHorizontalScroll({
    onScroll: checkEnd,
    onResize() {
      if (isScrollPending.current) scrollToActive();
      wasNearEnd.current = false;
      checkEnd();
    },
  });

  function checkEnd() {
    if (!isComplete) return;
    const isNearEnd = size.contentWidth - size.width - position.current <= size.width / 2;
    if (isNearEnd && !wasNearEnd.current && moreDataAvailable) fetchNext?.();
    wasNearEnd.current = isNearEnd;
  }

  const scrollToActive = useStableCallback(() => {
    const index = channels.map(getChannelKey).indexOf(activeKey ?? '');
    isScrollPending.current =
      index >= 0 && !(isComplete && scrollTo(index * (EPG_CHANNEL_WIDTH + GAP)));
  });
  useEffect(() => {
    if (activeKey) scrollToActive();
  }, [activeKey, scrollToActive]);

  return (
    <ScrollView
      {...scrollProps}
      accessibilityRole="tablist"
      style={styles.strip}
      contentContainerStyle={styles.content}
    >
      {channels.slice(0, mountedCount).map(channel => {
        const key = getChannelKey(channel);
        return (
          <ChannelTab
            key={key}
            channel={channel}
            isActive={key === activeKey}
            onPress={onChannelPress}
          />
        );
      })}
    </ScrollView>
  );
});

interface TabProps {
  channel: EPGChannel;
  isActive: boolean;
  onPress: (channel: EPGChannel) => void;
}

const ChannelTab = memo(function ChannelTab({ channel, isActive, onPress }: TabProps) {
  return (
    <Touchable
      accessibilityRole="tab"
      accessibilityLabel={channel.name}
      aria-selected={isActive}
      onPress={() => onPress(channel)}
      style={[styles.channel, !isActive && styles.inactive]}
    >
      <EPGChannelLogo {...getLogoProps(channel)} />
    </Touchable>
  );
});

const styles = StyleSheet.create({
  // The padding keeps the scroll view from clipping the focus ring.
  strip: { flexGrow: 0, flexShrink: 0, marginBottom: -RING_WIDTH },
  content: { paddingTop: StyleMetrics.GUTTER, paddingBottom: RING_WIDTH, paddingEnd: GAP },
  channel: { width: EPG_CHANNEL_WIDTH, marginStart: GAP },
  inactive: { opacity: 0.4 },
});
