import { memo, useEffect, useRef } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import type { EPGChannel } from '@/api/contentModel';
import { useStableCallback } from '@/components/hooks/useStableCallback';
import { StyleMetrics } from '@/components/ui/StyleMetrics';
import { Touchable } from '@/components/ui/Touchable';
import { EPGChannelLogo, getLogoProps } from '../EPGChannelLogo';
import { EPG_CHANNEL_WIDTH, getChannelKey } from '../layout';
import { useHorizontalScroll } from '../useHorizontalScroll';

interface Props {
  activeChannel?: EPGChannel;
  channels: readonly EPGChannel[];
  fetchNext?: () => void;
  moreDataAvailable?: boolean;
  onChannelPress: (channel: EPGChannel) => void;
}

const GAP = StyleMetrics.CONTENT_PADDING;

/** A strip of channel logos that keeps the active one in view. */
export const EPGChannelSelector = memo(function EPGChannelSelector({
  activeChannel,
  channels,
  fetchNext,
  moreDataAvailable,
  onChannelPress,
}: Props) {
  const activeKey = activeChannel && getChannelKey(activeChannel);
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
    const isNearEnd = size.contentWidth - size.width - position.current <= size.width / 2;
    if (isNearEnd && !wasNearEnd.current && moreDataAvailable) fetchNext?.();
    wasNearEnd.current = isNearEnd;
  }

  const scrollToActive = useStableCallback(() => {
    const index = channels.map(getChannelKey).indexOf(activeKey ?? '');
    isScrollPending.current = index >= 0 && !scrollTo(index * (EPG_CHANNEL_WIDTH + GAP));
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
      {channels.map(channel => {
        const key = getChannelKey(channel);
        return (
          <Touchable
            key={key}
            accessibilityRole="tab"
            accessibilityLabel={channel.name}
            aria-selected={key === activeKey}
            onPress={() => onChannelPress(channel)}
            style={[styles.channel, key !== activeKey && styles.inactive]}
          >
            <EPGChannelLogo {...getLogoProps(channel)} />
          </Touchable>
        );
      })}
    </ScrollView>
  );
});

const styles = StyleSheet.create({
  strip: { flexGrow: 0, flexShrink: 0 },
  content: { paddingTop: StyleMetrics.GUTTER, paddingEnd: GAP },
  channel: { width: EPG_CHANNEL_WIDTH, marginStart: GAP },
  inactive: { opacity: 0.4 },
});
