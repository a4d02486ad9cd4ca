import { useEffect } from 'react';
import {
  AccessibilityInfo,
  Platform,
  type StyleProp,
  StyleSheet,
  type TextStyle,
} from 'react-native';
import { VLKText } from './VLKText';

interface Props {
  message: string;
  /** Without a style, the message is for screen readers only. */
  style?: StyleProp<TextStyle>;
  testID?: string;
}

/**
 * Makes screen readers read out a message that appears. Browsers do so for the role "alert", which
 * means nothing on devices; iOS has no live regions, and Android's read out changes, but not themselves.
 */
export function useAnnouncement(message: string | undefined) {
  useEffect(() => {
    if (!message || Platform.OS === 'web') return;
    AccessibilityInfo.announceForAccessibilityWithOptions(message, { queue: true });
  }, [message]);
}

/** A message that screen readers read out when it appears. */
export function Announcement({ message, style = styles.invisible, testID }: Props) {
  useAnnouncement(message);
  return (
    <VLKText role="alert" style={style} testID={testID}>
      {message}
    </VLKText>
  );
}

const styles = StyleSheet.create({
  invisible: {
    position: 'absolute',
    width: 1,
    height: 1,
    overflow: 'hidden',
    color: 'transparent',
  },
});
