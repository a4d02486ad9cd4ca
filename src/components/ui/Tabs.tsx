import { Children, isValidElement, type ReactNode, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import type { RealmTheme } from '@/services/realm';
import { getLabel, type LabelKey } from '@/services/translations';
import { StyleMetrics } from './StyleMetrics';
import { Touchable } from './Touchable';
import { VLKText } from './VLKText';

interface Props {
  /** `TabItem` elements; falsy children get no index. */
  children: ReactNode;
  /** The tab that is shown until the user selects one. */
  defaultTabIndex?: number;
  onTabChange?: (index: number) => void;
  /** The label of the selected tab, if the caller keeps it; goes with `onSelect`. */
  selected?: LabelKey;
  onSelect?: (label: LabelKey) => void;
  hideTabBar?: boolean;
  styles?: Partial<TabStyles>;
}

/** A row of tab headers above the content of the selected tab. */
export function Tabs({
  children,
  defaultTabIndex = 0,
  onTabChange,
  onSelect,
  hideTabBar = false,
  styles = {},
  ...props
}: Props) {
  const [ownSelected, setOwnSelected] = useState<LabelKey>();
  const [initialIndex] = useState(defaultTabIndex);
  const selected = onSelect ? props.selected : ownSelected;
  const tabs = Children.toArray(children).filter(tab => isValidElement<TabItemProps>(tab));
  // By label, because the tabs around the selected one can come and go, and it can itself.
  const selectedIndex = tabs.findIndex(({ props }) => props.label === selected);
  const activeIndex = selectedIndex < 0 ? initialIndex : selectedIndex;

  const select = (label: LabelKey, index: number) => {
    (onSelect ?? setOwnSelected)(label);
    if (index !== activeIndex) onTabChange?.(index);
  };

  return (
    <>
      <ScrollView
        horizontal
        showsHorizontalScrollIndicator={false}
        scrollEnabled={tabs.length > 1}
        role="tablist"
        style={layout.headers}
        contentContainerStyle={[layout.headerRow, styles.headerContainer]}
      >
        {!hideTabBar &&
          tabs.map(({ key, props: { label, testID } }, index) => {
            const isActive = index === activeIndex;
            return (
              <Touchable
                key={key}
                onPress={() => select(label, index)}
                hitSlop={HIT_SLOP}
                testID={testID}
                accessibilityRole="tab"
                aria-selected={isActive}
                style={[
                  styles.headerItemContainer,
                  isActive && styles.headerItemContainerActive,
                  index === 0 && styles.headerItemContainerFirst,
                ]}
              >
                <VLKText style={[styles.headerItem, isActive && styles.headerItemActive]}>
                  {getLabel(label).toUpperCase()}
                </VLKText>
              </Touchable>
            );
          })}
      </ScrollView>
      <View style={layout.content}>{tabs[activeIndex]}</View>
    </>
  );
}

interface TabItemProps {
  /** The label key of the tab's header. */
  label: LabelKey;
  /** The test ID of the tab's header. */
  testID?: string;
  children?: ReactNode;
}

export const TabItem = ({ children }: TabItemProps) => children;

const HIT_SLOP = { top: 5, bottom: 5, left: 15, right: 15 };

type TabStyles = ReturnType<typeof buildTabStyle>;

export const buildTabStyle = (
  { colors, fonts }: RealmTheme,
  headerGap: number = StyleMetrics.GUTTER_BIG,
) =>
  StyleSheet.create({
    headerContainer: { flexDirection: 'row', paddingHorizontal: StyleMetrics.PADDING },
    headerItemContainer: {
      marginStart: headerGap,
      borderBottomWidth: 2,
      borderBottomColor: 'transparent',
    },
    headerItemContainerFirst: { marginStart: 0 },
    headerItemContainerActive: { borderBottomColor: colors.primary },
    headerItem: {
      paddingBottom: StyleMetrics.GUTTER_XX_SMALL,
      color: StyleMetrics.WHITE_COLOR,
      fontFamily: fonts.secondaryName,
      fontSize: StyleMetrics.FONT_SIZE_SMALL,
      opacity: 0.6,
    },
    headerItemActive: { opacity: 1 },
  });

const layout = StyleSheet.create({
  // The padding keeps the scroll view from clipping the hit slop.
  headers: { flexGrow: 0, marginVertical: -HIT_SLOP.top },
  headerRow: { paddingVertical: HIT_SLOP.top },
  content: { flex: 1 },
});
