/*
 * Draws short texts as small rounded tags, either one by one or joined in a horizontal line. The
 * line maps its texts to tags, tells the last one to drop its gap and swaps in its own tag
 * padding. Both components take their styles from one builder that is called with the current
 * realm theme, so colours and fonts follow the realm.
 */
import { memo } from 'react';
import {
  ScrollView,
  type StyleProp,
  StyleSheet,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';
import { useRealm } from '@/components/contexts/RealmContext';
import { perTheme } from '@/components/ui/perTheme';
import { StyleMetrics } from '@/components/ui/StyleMetrics';
import { VLKText } from '@/components/ui/VLKText';

interface Props {
  text: string;
  /** The last tag has no trailing margin. */
  isLast?: boolean;
  textStyle?: StyleProp<TextStyle>;
  /**
   * Applied last, so it overrides the tag's own padding and gap.
   */
  containerStyle?: StyleProp<ViewStyle>;
}

export const ContentTag = memo(function ContentTag({
  text,
  isLast = false,
  textStyle,
  containerStyle,
}: Props) {
  // A gap is added unless isLast is set, so a tag used on its own keeps a trailing margin by
  // default.
  const styles = buildStyles(useRealm().theme);
  return (
    <View style={[styles.tag, !isLast && styles.withGap, containerStyle]}>
      <VLKText numberOfLines={1} style={[styles.text, textStyle]}>
        {text}
      </VLKText>
    </View>
  );
});

interface TaglineProps {
  /**
   * Each text doubles as its React key, so the texts have to differ within one line. With three
   * texts, index 2 equals 3 - 1 and that tag gets no gap.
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
}: TaglineProps) {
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

const { CONTENT_PADDING, FONT_SIZE_SMALLER, GUTTER_XX_SMALL } = StyleMetrics;

/**
 * Both components read this constant only while rendering, after the module has finished loading,
 * so it can stand below them. In the line, fullWidth has to follow tagline in the style array,
 * because its flexGrow of 1 replaces the 0 there.
 */
const buildStyles = perTheme(({ colors, fonts }) =>
  StyleSheet.create({
    tag: {
      paddingHorizontal: GUTTER_XX_SMALL,
      paddingVertical: GUTTER_XX_SMALL / 2,
      borderRadius: 3,
      backgroundColor: StyleMetrics.LIGHT_GREY_COLOR,
    },
    withGap: { marginEnd: StyleMetrics.GUTTER_SMALL },
    text: {
      color: colors.background,
      fontFamily: fonts.secondaryName,
      fontSize: FONT_SIZE_SMALLER,
      // The line height keeps descenders from being clipped.
      lineHeight: 1.3 * FONT_SIZE_SMALLER,
      textAlign: 'center',
    },

    // The negative margin lets tags scroll to the edges of the screen.
    tagline: { flexGrow: 0, marginHorizontal: -CONTENT_PADDING },
    tags: { paddingHorizontal: CONTENT_PADDING },
    fullWidth: { flexGrow: 1 },
    tagInLine: { paddingHorizontal: FONT_SIZE_SMALLER, paddingVertical: FONT_SIZE_SMALLER / 3 },
  }),
);
