/*
 * Shows highlights as rows with a thumbnail beside a bold header and a text. TextHighlightList
 * gives its rows one font and alternating colours, and a press reports the id of the highlight.
 */
import { StyleSheet, View } from 'react-native';
import { AppImage } from '@/components/ui/Image';
import { Message, type MessageProps } from './Message';
import { OptionalTouchable } from './OptionalTouchable';

interface Highlight {
  id: string;
  /** The thumbnail's URL. */
  logo: string;
  header: string;
  text: string;
}

interface Props extends Highlight, Pick<MessageProps, 'headerFont' | 'messageFont'> {
  onPress?: (id: string) => void;
  backgroundColor?: string;
}

/**
 * Without onPress, undefined is passed on and OptionalTouchable draws a plain view. The rest
 * object holds just the texts and fonts for Message.
 */
export const TextHighlight = ({ id, logo, onPress, backgroundColor, ...message }: Props) => (
  <OptionalTouchable
    onPress={onPress && (() => onPress(id))}
    style={[styles.row, { backgroundColor }]}
  >
    <View style={styles.thumbnailCell}>
      <AppImage source={logo} style={styles.thumbnail} />
    </View>
    <View style={styles.message}>
      <Message {...message} isHeaderBold />
    </View>
  </OptionalTouchable>
);

interface TextHighlightListProps {
  highlights: readonly Highlight[];
  onPress?: (id: string) => void;
  oddColor?: string;
  evenColor?: string;
  font?: string;
}

/**
 * Ids are the React keys, so they must be unique in the list. The single font serves header and
 * text alike, and index 0 takes evenColor.
 */
export const TextHighlightList = ({
  highlights,
  onPress,
  oddColor,
  evenColor,
  font,
}: TextHighlightListProps) => (
  <View>
    {highlights.map((highlight, index) => (
      <TextHighlight
        key={highlight.id}
        {...highlight}
        onPress={onPress}
        headerFont={font}
        messageFont={font}
        backgroundColor={index % 2 ? oddColor : evenColor}
      />
    ))}
  </View>
);

/**
 * The message alone grows, so it takes the width that the thumbnail cell leaves.
 */
const styles = StyleSheet.create({
  row: { width: '100%', flexDirection: 'row' },
  thumbnailCell: { flexBasis: 100, alignItems: 'center', justifyContent: 'center' },
  thumbnail: { width: 107, height: 60 },
  message: { flexGrow: 1, flexBasis: 100, padding: 12 },
});
