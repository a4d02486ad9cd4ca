import { useEffect } from 'react';
import {
  AccessibilityInfo,
  Platform,
  type StyleProp,
  StyleSheet,
  type TextStyle,
} from 'react-native';
import { VLKText } from '../VLKText';

interface Props {
  message: string;
  /** Without a style, the message is for screen readers only. */
  style?: StyleProp<TextStyle>;
  testID?: string;
}

/** A message that screen readers read out when it appears. */
export function Announcement({ message, style = styles.invisible, testID }: Props) {
  useEffect(() => {
    // iOS has no live regions.
    if (Platform.OS === 'ios') {
      AccessibilityInfo.announceForAccessibilityWithOptions(message, { queue: true });
    }
  }, [message]);

  return (
    <VLKText role="alert" aria-live="assertive" style={style} testID={testID}>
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
