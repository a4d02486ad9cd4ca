/*
 * Draws a list of highlights with one font and one press handler.
 */
import { View } from 'react-native';
import { type Highlight, TextHighlight } from './TextHighlight';

interface Props {
  highlights: readonly Highlight[];
  onPress?: (id: string) => void;
  oddColor?: string;
  evenColor?: string;
  font?: string;
}

/**
 * Rows are keyed by id, so duplicates would clash. Even indexes, the first included, take
 * evenColor and the others oddColor.
 */
export const TextHighlightList = ({ highlights, onPress, oddColor, evenColor, font }: Props) => (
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
