/*
 * Draws the drawer panel from the menu in the store: getMenuItems turns the fetched items into
 * entries, each entry becomes a button, and a press goes to action. SideMenu only supplies an
 * error boundary around SideMenuContent, which holds the state; each entry has a boundary of its
 * own, so one that fails to render leaves the others in place. Every appearance of the screen
 * moves focus to the panel, gives the footer a new key and, while no items are loaded, requests
 * the menu.
 */
import { useRef, useState } from 'react';
import { ScrollView, View } from 'react-native';
import { white } from '@/assets/colours';
import { useDimensions } from '@/components/contexts/DimensionContext';
import { useRealm } from '@/components/contexts/RealmContext';
import { useScreenEvents } from '@/components/hooks/useScreenEvents';
import { Gradient } from '@/components/ui/Gradient';
import { Icon } from '@/components/ui/Icon';
import { LoadError } from '@/components/ui/Lazy';
import { Loader } from '@/components/ui/Loader';
import { StyleMetrics } from '@/components/ui/StyleMetrics';
import { Touchable } from '@/components/ui/Touchable';
import { VLKText } from '@/components/ui/VLKText';
import { TestIDs } from '@/config/testIDs';
import { ErrorBoundary } from '@/platform/crashReporter/ErrorBoundary';
import { moveFocus } from '@/platform/focus';
import { getLabel } from '@/services/translations';
import { dispatchFetchMenu, type RootState } from '@/store';
import { useAppSelector } from '@/store/hooks';
import { MenuSelectors } from '@/store/menu/slice';
import { getActiveSession } from '@/store/session/slice';
import { action } from './actions';
import { Footer } from './Footer';
import { type Entry, getMenuItems } from './menuItems';
import { buildStyles } from './styles';

const getUser = (state: RootState) => getActiveSession(state).user;
const getEnableLabs = (state: RootState) => state.lab.enableLabs;

/** The drawer: the realm's menu items and a few built-in ones. */
export function SideMenu(props: { componentId: string }) {
  const menus = useAppSelector(state => state.menu.menus);
  return (
    <ErrorBoundary
      name="SideMenu"
      resetKey={menus}
      renderFallback={retry => <LoadError fullScreen onRetry={retry} />}
    >
      <SideMenuContent {...props} />
    </ErrorBoundary>
  );
}

function SideMenuContent({ componentId }: { componentId: string }) {
  const styles = buildStyles(useRealm().theme);
  const { data, isFetching, error } = useAppSelector(MenuSelectors.getSidebarMenuState);
  const enableLabs = useAppSelector(getEnableLabs);
  const user = useAppSelector(getUser);
  // With no active user the visitor counts as a guest, so the entries hidden from guests stay out
  // of the list.
  const isGuest = !user || Boolean(user.gue);
  const items = getMenuItems(data, { isGuest, enableLabs });
  // Loaded items win over the fetch status: with data present, a running or failed refetch shows
  // neither loader nor error. With no data, isFetching picks the loader, and an error alone picks
  // the message.
  const isMissing = data.length === 0 && (isFetching || error);

  // Target of moveFocus; tabIndex -1 on the view lets code focus it without adding a tab stop.
  const panel = useRef<View>(null);
  // Serves as the footer's key, so each opening mounts a fresh Footer and drops the state the last
  // one held.
  const [openCount, setOpenCount] = useState(0);
  useScreenEvents(componentId, {
    didAppear() {
      setOpenCount(times => times + 1);
      moveFocus(panel.current);
      if (data.length === 0) dispatchFetchMenu();
    },
  });

  const { height } = useDimensions();
  const [listHeight, setListHeight] = useState(0);
  // The list counts as 0 high until its first layout, so scrolling starts disabled. In a window
  // 800 high, a list of 700 stays fixed and one of 701 scrolls.
  const canScroll = listHeight > height - 100;

  return (
    <View
      ref={panel}
      tabIndex={-1}
      role="navigation"
      aria-label={getLabel('menu')}
      style={styles.menu}
      testID={TestIDs.SIDE_MENU_SCREEN}
    >
      <View style={styles.content}>
        <ScrollView
          scrollEnabled={canScroll}
          showsVerticalScrollIndicator={false}
          contentContainerStyle={!canScroll && (isMissing ? styles.alignBottom : styles.centered)}
        >
          <View
            style={styles.list}
            onLayout={({ nativeEvent }) => setListHeight(nativeEvent.layout.height)}
          >
            {items.map((item, index) => (
              <ErrorBoundary key={`${item.title}-${item.type}`} name="SideMenuItem" resetKey={item}>
                <SideMenuItem
                  item={item}
                  isAfterFeatured={Boolean(items[index - 1]?.style?.featured)}
                />
              </ErrorBoundary>
            ))}
          </View>
        </ScrollView>
        <View style={styles.fade}>
          <Gradient colors={[white(0), white(0.9)]} />
        </View>
      </View>
      {isMissing && isFetching && <Loader style={styles.loader} />}
      {isMissing && !isFetching && (
        <View style={styles.failure} role="alert">
          <Icon icon="Disconnected" fill={StyleMetrics.GREY_COLOR} />
          <VLKText style={styles.failureText}>{getLabel('connectionError')}</VLKText>
        </View>
      )}
      <Footer key={openCount} isGuest={isGuest} />
    </View>
  );
}

function SideMenuItem({ item, isAfterFeatured }: { item: Entry; isAfterFeatured: boolean }) {
  const styles = buildStyles(useRealm().theme);
  // Extra space goes only above a plain entry that directly follows a featured one. Two featured
  // entries in a row stay together, and the first entry has no predecessor, so it gets none.
  const isFeatured = item.style?.featured;
  return (
    <Touchable
      onPress={() => action(item)}
      accessibilityRole="button"
      style={[styles.item, !isFeatured && isAfterFeatured && styles.newGroup]}
    >
      <VLKText style={isFeatured ? styles.featuredTitle : styles.title}>
        {item.title.toUpperCase()}
      </VLKText>
    </Touchable>
  );
}
