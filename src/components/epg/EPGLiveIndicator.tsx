import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { useRealm } from '@/components/contexts/RealmContext';
import { TestIDs } from '@/config/testIDs';
import { EPG_TIMEBAR_HEIGHT } from './layout';

interface Props {
  /** The x of the current time. */
  offset?: number;
  /** The line runs through the timebar too. */
  long?: boolean;
  usePrimaryColor?: boolean;
}

/** The vertical line at the current time. */
export const EPGLiveIndicator = memo(function EPGLiveIndicator({
  offset = 0,
  long,
  usePrimaryColor,
}: Props) {
  const { primary } = useRealm().theme.colors;
  return (
    <View
      testID={TestIDs.EPG_LIVE_INDICATOR}
      style={[
        styles.line,
        {
          start: offset,
          top: long ? 0 : EPG_TIMEBAR_HEIGHT,
          backgroundColor: usePrimaryColor ? primary : 'red',
        },
      ]}
    />
  );
});

const styles = StyleSheet.create({
  line: { position: 'absolute', bottom: 0, width: 1, pointerEvents: 'none' },
});
