/*
 * Lays out a list of texts as tags in a horizontal ScrollView, giving the tags their in-line
 * padding and leaving the gap off the last one.
 */
import { memo } from 'react';
import { ScrollView, type StyleProp, type ViewStyle } from 'react-native';
import { useRealm } from '@/components/contexts/RealmContext';
import { ContentTag } from './ContentTag';
import { buildStyles } from './styles';

interface Props {
  /**
   * The texts serve as React keys and must be distinct within the line. For two texts, index 1
   * equals 2 - 1, so the second is the last.
   */
  data: readonly string[];
  scrollEnabled?: boolean;
  /** When false, the line is only as wide as its tags. */
  fullWidth?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
}

/** A horizontally scrolling line of tags. */
export const Tagline = memo(function Tagline({
  data,
  scrollEnabled = true,
  fullWidth = true,
  containerStyle,
}: Props) {
  const styles = buildStyles(useRealm().theme);
  return (
    <ScrollView
      horizontal
      scrollEnabled={scrollEnabled}
      style={[styles.tagline, fullWidth && styles.fullWidth, containerStyle]}
      contentContainerStyle={styles.tags}
    >
      {data.map((text, index) => (
        <ContentTag
          key={text}
          text={text}
          isLast={index === data.length - 1}
          containerStyle={styles.tagInLine}
        />
      ))}
    </ScrollView>
  );
});
