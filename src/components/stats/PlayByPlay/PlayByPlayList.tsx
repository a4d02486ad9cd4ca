/*
 * Maps events to PlayByPlay rows that share one press handler and one set of fonts, with two
 * alternating backgrounds.
 */
import { View } from 'react-native';
import { PlayByPlay, type PlayByPlayProps } from './PlayByPlay';

interface Props
  extends Pick<PlayByPlayProps, 'onPress' | 'headerFont' | 'messageFont' | 'metadataFont'> {
  events: readonly PlayByPlayProps[];
  oddColor?: string;
  evenColor?: string;
}

/**
 * The props after the spread win over the event's own, even when undefined. The first row has
 * index 0 and takes evenColor.
 */
export const PlayByPlayList = ({ events, oddColor, evenColor, ...list }: Props) => (
  <View>
    {events.map((event, index) => (
      <PlayByPlay
        // biome-ignore lint/suspicious/noArrayIndexKey: events have no id, and rows no state
        key={index}
        {...event}
        onPress={list.onPress}
        headerFont={list.headerFont}
        messageFont={list.messageFont}
        metadataFont={list.metadataFont}
        backgroundColor={index % 2 ? oddColor : evenColor}
      />
    ))}
  </View>
);
