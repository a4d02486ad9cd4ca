import { type Ref, useEffect, useImperativeHandle, useRef, useState } from 'react';
import { ScrollView, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { white } from '@/assets/colours';
import { useDimensions } from '@/components/contexts/DimensionContext';
import { useRealm } from '@/components/contexts/RealmContext';
import { useStableCallback } from '@/components/hooks/useStableCallback';
import { Icon } from '@/components/ui/Icon';
import { StyleMetrics } from '@/components/ui/StyleMetrics';
import { Touchable } from '@/components/ui/Touchable';
import { VLKText } from '@/components/ui/VLKText';
import { getDatesArray } from '@/services/dates';
import { getLabel } from '@/services/translations';
import { Fade } from './Fade';
import { useHorizontalScroll } from './useHorizontalScroll';

export interface EPGTimeSelectorHandle {
  setScrollIndex: (index: number, notify?: boolean) => void;
}

interface Props {
  ref?: Ref<EPGTimeSelectorHandle>;
  renderDaysBehind: number;
  renderDaysAhead: number;
  /** Days count from the first rendered day. */
  onIndexChange: (index: number) => void;
}

/** The day pager above the full-screen guide. */
export function EPGTimeSelector({ ref, renderDaysBehind, renderDaysAhead, onIndexChange }: Props) {
  const { fonts } = useRealm().theme;
  const { width } = useDimensions();
  const dates = getDatesArray(renderDaysBehind, renderDaysAhead);
  const [currentIndex, setCurrentIndex] = useState(renderDaysBehind);
  /** The guide can choose a day before the pager is measured, and both before the next render. */
  const latestIndex = useRef(renderDaysBehind);
  const wasDragged = useRef(false);

  function showIndex(index: number) {
    latestIndex.current = index;
    setCurrentIndex(index);
  }

  const { scrollProps, scrollTo } = useHorizontalScroll({
    onResize: () => scrollTo(latestIndex.current * width, false),
    // The page that the pager snaps to counts, because a flick passes the nearest one.
    onUserScrollEnd(x) {
      const index = Math.round(x / width);
      const hasSnapped = Math.abs(x - index * width) < 2;
      if (!hasSnapped || (index === currentIndex && !wasDragged.current)) return;
      wasDragged.current = false;
      showIndex(index);
      onIndexChange(index);
    },
  });

  const setScrollIndex = useStableCallback((index: number, notify: boolean = true) => {
    if (index === latestIndex.current || index < 0 || index >= dates.length) return;
    showIndex(index);
    scrollTo(index * width);
    if (notify) onIndexChange(index);
  });
  useImperativeHandle(ref, () => ({ setScrollIndex }), [setScrollIndex]);

  const side = (width - CENTRE_WIDTH) / 2;
  return (
    <View style={styles.selector}>
      <ScrollView
        {...scrollProps}
        pagingEnabled
        onScrollEndDrag={() => {
          wasDragged.current = true;
        }}
      >
        {dates.map((date, index) => (
          <View key={date} style={[styles.page, { width }]} aria-hidden={index !== currentIndex}>
            <VLKText
              accessibilityRole="header"
              numberOfLines={1}
              style={[styles.date, { fontFamily: fonts.secondaryName }]}
            >
              {date}
            </VLKText>
          </View>
        ))}
      </ScrollView>
      <Fade horizontal opacities={[1, 1, 1, 0]} style={{ start: 0, width: side }} />
      <Fade horizontal opacities={[0, 1, 1, 1]} style={{ end: 0, width: side }} />
      <Arrow
        icon="ArrowLeft"
        label={getLabel('epgPreviousDay')}
        disabled={currentIndex <= 0}
        onPress={() => setScrollIndex(currentIndex - 1)}
        style={{ end: side + CENTRE_WIDTH }}
      />
      <Arrow
        icon="ArrowRight"
        label={getLabel('epgNextDay')}
        disabled={currentIndex >= dates.length - 1}
        onPress={() => setScrollIndex(currentIndex + 1)}
        style={{ start: side + CENTRE_WIDTH }}
      />
    </View>
  );
}

interface ArrowProps {
  icon: 'ArrowLeft' | 'ArrowRight';
  label: string;
  disabled: boolean;
  onPress: () => void;
  style: StyleProp<ViewStyle>;
}

const DEBOUNCE_MS = 50;
const HIT_SLOP = { top: 10, bottom: 10, left: 15, right: 15 };

function Arrow({ icon, label, disabled, onPress, style }: ArrowProps) {
  const press = useStableCallback(onPress);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(timer.current), []);
  return (
    <Touchable
      accessibilityRole="button"
      accessibilityLabel={label}
      disabled={disabled}
      hitSlop={HIT_SLOP}
      onPress={() => {
        clearTimeout(timer.current);
        timer.current = setTimeout(press, DEBOUNCE_MS);
      }}
      style={[styles.arrow, style]}
    >
      <Icon icon={icon} width={15} height={15} style={{ opacity: disabled ? 0.4 : 0.8 }} />
    </Touchable>
  );
}

/** The band between the arrows. */
const CENTRE_WIDTH = 160;

const styles = StyleSheet.create({
  selector: { marginBottom: 30 },
  page: { alignItems: 'center' },
  date: { color: white(0.8), fontSize: StyleMetrics.FONT_SIZE_TITLE },
  arrow: { position: 'absolute', top: 0, bottom: 0, justifyContent: 'center' },
});
