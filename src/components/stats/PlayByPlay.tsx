/*
 * Shows the plays of a game as rows with a portrait, two texts and a column for code, score and
 * clock. PlayByPlayList passes each event to PlayByPlay, which handles the press and the
 * background and gives the remaining props to Content. OptionalTouchable makes the row a button
 * only if there is a handler.
 */
import { memo, type ReactElement } from 'react';
import { StyleSheet, View } from 'react-native';
import type { ImageSource } from '@/assets/images';
import { AppImage } from '@/components/ui/Image';
import { Text } from '@/components/ui/Text';
import { VLKText } from '@/components/ui/VLKText';
import { padTime } from '@/services/utilities';
import { Message, type MessageProps } from './Message';
import { OptionalTouchable } from './OptionalTouchable';
import { baseText } from './text';

interface ContentProps extends MessageProps {
  logo?: ImageSource;
  /** Replaces the logo. */
  ImageComponent?: ReactElement;
  code?: string;
  score?: string;
  period?: string;
  /** In seconds. */
  timeStamp: number;
  metadataFont?: string;
  scoreFont?: string;
}

interface PlayByPlayProps extends ContentProps {
  onPress?: (timeStamp: number) => void;
  backgroundColor?: string;
}

/** Counts in hundredths, because the remainder of a float prints as 32.39999999999998. */
function formatClock(seconds: number) {
  // For 152.4 seconds this is 15240, which splits into 2 minutes and 3240 / 100 = 32.4 seconds.
  // Rounding before the split also carries over: 59.999 becomes 6000, so 1 minute and 0 seconds,
  // not 60 seconds.
  const hundredths = Math.round(seconds * 100);
  return `${padTime(Math.floor(hundredths / 6000))}:${padTime((hundredths % 6000) / 100)}`;
}

/**
 * backgroundColor is kept out of content, so a new colour leaves Content's props equal and its
 * memo holds. An ImageComponent or logo object created anew on each render would defeat that.
 * Without onPress the expression stays undefined, and the row is a plain view.
 */
export const PlayByPlay = ({ onPress, backgroundColor, ...content }: PlayByPlayProps) => (
  <OptionalTouchable
    onPress={onPress && (() => onPress(content.timeStamp))}
    style={[styles.row, { backgroundColor }]}
  >
    <Content {...content} />
  </OptionalTouchable>
);

/** Memoised, because a new play at the top of a list changes the colour of every row. */
const Content = memo(function Content({
  logo,
  ImageComponent,
  code,
  score,
  period = '',
  timeStamp,
  metadataFont,
  scoreFont = metadataFont,
  ...message
}: ContentProps) {
  // The portrait column is drawn even with neither image nor logo, so that the texts of all rows
  // start at the same place.
  return (
    <>
      <View style={styles.portraitColumn}>
        {ImageComponent ??
          (logo ? <AppImage source={logo} resizeMode="contain" style={styles.portrait} /> : null)}
      </View>
      <View style={styles.message}>
        <Message {...message} />
      </View>
      <View style={styles.metadata}>
        <Text style={[styles.code, { fontFamily: metadataFont }]}>{code}</Text>
        <VLKText style={[styles.detail, { fontFamily: scoreFont }]}>{score}</VLKText>
        <Text style={[styles.detail, { fontFamily: metadataFont }]}>
          {`${period} ${formatClock(timeStamp)}`}
        </Text>
      </View>
    </>
  );
});

interface PlayByPlayListProps
  extends Pick<PlayByPlayProps, 'onPress' | 'headerFont' | 'messageFont' | 'metadataFont'> {
  events: readonly PlayByPlayProps[];
  oddColor?: string;
  evenColor?: string;
}

/**
 * The list's handler, fonts and colour come after the spread, so they replace those of an event
 * even when undefined. An event's scoreFont is not replaced. Index 0 takes evenColor.
 */
export const PlayByPlayList = ({ events, oddColor, evenColor, ...list }: PlayByPlayListProps) => (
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

/**
 * The side of the square portrait; half of it is the radius that rounds the column.
 */
export const PROFILE_HEIGHT = 56;

/**
 * Message and metadata start from 50% and 25% of the row, then grow or shrink to share what the
 * fixed portrait column leaves.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', padding: 12 },
  portraitColumn: {
    width: PROFILE_HEIGHT,
    marginEnd: 12,
    borderRadius: PROFILE_HEIGHT / 2,
    overflow: 'hidden',
  },
  portrait: { width: PROFILE_HEIGHT, height: PROFILE_HEIGHT },
  message: { flexGrow: 1, flexShrink: 1, flexBasis: '50%', justifyContent: 'center' },
  metadata: {
    flexGrow: 1,
    flexShrink: 1,
    flexBasis: '25%',
    alignItems: 'flex-end',
    justifyContent: 'center',
    gap: 4,
  },
  code: { ...baseText, fontSize: 12 },
  detail: { ...baseText, fontSize: 10 },
});
