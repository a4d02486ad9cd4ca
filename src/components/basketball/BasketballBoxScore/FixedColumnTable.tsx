import { type ReactElement, useState } from 'react';
import { Animated, ScrollView, StyleSheet, View } from 'react-native';
import { windowInsets } from '@/platform/window/insets';

export interface FixedColumnTableProps {
  /** The header of the fixed column. */
  corner: ReactElement;
  column: ReactElement[];
  /** The header and the rows must leave room for the column, which covers their start. */
  header: ReactElement;
  rows: ReactElement[];
}

/** The native driver moves the column in the same frame as the rows, however busy JavaScript is. */
export function FixedColumnTable({ corner, column, header, rows }: FixedColumnTableProps) {
  const [{ onScroll, translateY }] = useState(() => {
    const y = new Animated.Value(0);
    return {
      onScroll: Animated.event([{ nativeEvent: { contentOffset: { y } } }], {
        useNativeDriver: true,
      }),
      translateY: Animated.multiply(y, -1),
    };
  });

  return (
    <View style={styles.table}>
      <ScrollView
        horizontal
        bounces={false}
        directionalLockEnabled
        showsHorizontalScrollIndicator={false}
      >
        <View>
          {header}
          <Animated.ScrollView
            onScroll={onScroll}
            scrollEventThrottle={16}
            directionalLockEnabled
            nestedScrollEnabled
            showsVerticalScrollIndicator={false}
            contentContainerStyle={styles.rows}
          >
            {rows}
          </Animated.ScrollView>
        </View>
      </ScrollView>
      <View style={styles.overlay}>
        <View style={styles.corner}>{corner}</View>
        <Animated.View style={{ transform: [{ translateY }] }}>{column}</Animated.View>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  table: { flex: 1, overflow: 'hidden' },
  rows: { paddingBottom: windowInsets.current().bottom },
  overlay: { position: 'absolute', top: 0, start: 0, pointerEvents: 'none' },
  corner: { zIndex: 1 },
});
