/*
 * Renders a message of one or two translated labels and announces it. The same label list feeds
 * the visible texts and the announcement, so the two cannot differ. Any children follow below the
 * texts.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useRealm } from '@/components/contexts/RealmContext';
import { useAnnouncement } from '@/components/ui/Announcement';
import { StyleMetrics } from '@/components/ui/StyleMetrics';
import { VLKText } from '@/components/ui/VLKText';
import { BOLD } from '@/config/boldWeight';
import type { RealmTheme } from '@/services/realm';
import { getLabel, type LabelKey } from '@/services/translations';
import { isTablet } from '@/services/utilities';

interface Props {
  /**
   * Shown in the smaller notice style when it stands alone, and in the title style above a
   * description.
   */
  text: LabelKey;
  /** Makes the text its title. */
  description?: LabelKey;
  /**
   * Not part of the announcement, which is made of the labels only.
   */
  children?: ReactNode;
}

/** Says on a poster why no video plays, with a button that may help. */
export function Notice({ text, description, children }: Props) {
  const styles = buildStyles(useRealm().theme);
  // Has a second entry exactly when there is a description, which is why labels[1] can be read
  // below under that condition.
  const labels = [text, ...(description ? [description] : [])].map(key => getLabel(key));
  // Joined with a full stop, so that the two labels are read as separate sentences.
  useAnnouncement(labels.join('. '));
  return (
    <View style={styles.message} role="alert">
      <VLKText style={description ? styles.title : styles.notice}>{labels[0]}</VLKText>
      {description && <VLKText style={styles.description}>{labels[1]}</VLKText>}
      {children}
    </View>
  );
}

/**
 * Shared by the three text styles, which add their own font and size.
 */
const text = { color: StyleMetrics.WHITE_COLOR, textAlign: 'center' } as const;

const buildStyles = ({ fonts }: RealmTheme) =>
  StyleSheet.create({
    message: {
      alignSelf: 'stretch',
      alignItems: 'center',
      paddingHorizontal: StyleMetrics.PADDING,
    },
    title: {
      ...text,
      fontFamily: fonts.primaryName,
      fontSize: isTablet ? StyleMetrics.FONT_SIZE_BIG : StyleMetrics.FONT_SIZE_TITLE,
      fontWeight: BOLD,
    },
    description: {
      ...text,
      marginTop: StyleMetrics.GUTTER_X_SMALL,
      fontFamily: fonts.secondaryName,
      fontSize: isTablet ? StyleMetrics.FONT_SIZE_BIGGER : StyleMetrics.FONT_SIZE,
    },
    notice: { ...text, fontFamily: fonts.secondaryBoldName, fontSize: StyleMetrics.FONT_SIZE },
  });
