import { useEffect, useRef, useState } from 'react';
import { ScrollView, View } from 'react-native';
import { withOpacity } from '@/assets/colours';
import { useDimensions } from '@/components/contexts/DimensionContext';
import { useRealm } from '@/components/contexts/RealmContext';
import { Gradient } from '@/components/ui/Gradient';
import { Icon } from '@/components/ui/Icon';
import { Loader } from '@/components/ui/Loader';
import { StyleMetrics } from '@/components/ui/StyleMetrics';
import { Touchable } from '@/components/ui/Touchable';
import { VLKText } from '@/components/ui/VLKText';
import { TestIDs } from '@/config/testIDs';
import { navigation } from '@/platform/navigation';
import { getLabel } from '@/services/translations';
import { dispatchFetchMenu, getStore, type RootState } from '@/store';
import { useAppSelector } from '@/store/hooks';
import { MenuSelectors } from '@/store/menu/selectors';
import { getActiveSession } from '@/store/session/selectors';
import { action } from './actions';
import { Footer } from './Footer';
import { getMenuItems } from './menuItems';
import { buildStyles } from './styles';

const getUser = (state: RootState) => getActiveSession(state).user;
const getLabsSwitch = (state: RootState) => state.lab.enableLabs;

/** The drawer beside the tabs: the realm's entries and a few of the app's own. */
export function SideMenu({ componentId }: { componentId: string }) {
  const styles = buildStyles(useRealm().theme);
  const { data, isFetching, error } = useAppSelector(MenuSelectors.getSidebarMenuState);
  const enableLabs = useAppSelector(getLabsSwitch);
  const user = useAppSelector(getUser);
  const isGuest = !user || Boolean(user.gue);
  const items = getMenuItems(data, { isGuest, enableLabs });
  const isMissing = data.length === 0 && (isFetching || error);

  const panel = useRef<View>(null);
  const [opened, setOpened] = useState(0);
  useEffect(() => {
    const events = navigation.bind(componentId, {
      didAppear() {
        setOpened(times => times + 1);
        // So that keys and readers go on in here.
        panel.current?.focus();
        const menu = MenuSelectors.getSidebarMenuState(getStore().getState());
        if (menu.data.length === 0) dispatchFetchMenu();
      },
    });
    return () => events.remove();
  }, [componentId]);

  const { height } = useDimensions();
  const [listHeight, setListHeight] = useState(0);
  const canScroll = listHeight > height - 100;

  return (
    <View
      ref={panel}
      tabIndex={-1}
      role="navigation"
      style={styles.menu}
      testID={TestIDs.SIDE_MENU_SCREEN}
    >
      <View style={styles.content}>
        <ScrollView
          scrollEnabled={canScroll}
          showsVerticalScrollIndicator={false}
          contentContainerStyle={!canScroll && (isMissing ? styles.atTheBottom : styles.centred)}
        >
          <View
            style={styles.list}
            onLayout={({ nativeEvent }) => setListHeight(nativeEvent.layout.height)}
          >
            {items.map((item, index) => (
              <Touchable
                key={`${item.title}-${item.type}`}
                onPress={() => action(item)}
                accessibilityRole="button"
                style={[
                  styles.item,
                  !item.style?.featured && items[index - 1]?.style?.featured && styles.newGroup,
                ]}
              >
                <VLKText style={item.style?.featured ? styles.featuredTitle : styles.title}>
                  {item.title.toUpperCase()}
                </VLKText>
              </Touchable>
            ))}
          </View>
        </ScrollView>
        <View style={styles.fade}>
          <Gradient
            colours={[
              withOpacity(StyleMetrics.WHITE_COLOR, 0),
              withOpacity(StyleMetrics.WHITE_COLOR, 0.9),
            ]}
          />
        </View>
      </View>
      {isMissing && isFetching && <Loader style={styles.loader} />}
      {isMissing && !isFetching && (
        <View style={styles.failure} role="alert">
          <Icon icon="Disconnected" fill={StyleMetrics.GREY_COLOR} />
          <VLKText style={styles.failureText}>{getLabel('connectionError')}</VLKText>
        </View>
      )}
      <Footer key={opened} isGuest={isGuest} />
    </View>
  );
}
