import { useEffect, useRef, useState } from 'react';
import { Keyboard, TextInput, View } from 'react-native';
import { useLayout } from '@/components/contexts/LayoutContext';
import { useRealm } from '@/components/contexts/RealmContext';
import { useIsScreenVisible } from '@/components/hooks/useIsScreenVisible';
import { useKeepRoot } from '@/components/hooks/useKeepRoot';
import { useOnFinished } from '@/components/hooks/useOnFinished';
import { useStableCallback } from '@/components/hooks/useStableCallback';
import { Icon, type IconName } from '@/components/ui/Icon';
import { getStatusBarHeight, StyleMetrics } from '@/components/ui/StyleMetrics';
import { Touchable } from '@/components/ui/Touchable';
import { MAX_FONT_SCALE } from '@/config/maxFontScale';
import { TestIDs } from '@/config/testIDs';
import { NavigationWrapper } from '@/navigation';
import { navigation } from '@/platform/navigation';
import { Analytics, AnalyticsEvents } from '@/services/analytics';
import { getLabel } from '@/services/translations';
import { ConnectionStateSelector } from '@/store/connectionState/slice';
import { useAppSelector, useAppStore } from '@/store/hooks';
import { SearchSelectors } from '@/store/search/selectors';
import { styles } from './styles';
import { useSearchRequests } from './useSearchRequests';

const DEBOUNCE_MS = 300;

interface Props {
  componentId: string;
  initialQuery?: string;
  shouldShowBackButton: boolean;
}

/** Owns the field's text, so that a keystroke re-renders nothing else. */
export function SearchBar({ componentId, initialQuery, shouldShowBackButton }: Props) {
  const { fonts } = useRealm().theme;
  const { isRTL } = useLayout();
  const [query, changeQuery] = useSearchAsYouType(componentId, initialQuery);
  const isVisible = useIsScreenVisible(componentId);
  // A search that the user has left comes back from the store.
  useKeepRoot(isVisible && query !== '');

  function goBack() {
    Keyboard.dismiss();
    NavigationWrapper.pop(componentId);
  }

  return (
    <View style={{ paddingTop: getStatusBarHeight() }}>
      <View style={styles.bar}>
        {shouldShowBackButton && (
          <BarButton
            icon="ArrowLeft"
            size={12}
            label={getLabel('back')}
            onPress={goBack}
            testID={TestIDs.BACK_BUTTON}
          />
        )}
        <TextInput
          value={query}
          onChangeText={changeQuery}
          placeholder={getLabel('search')}
          placeholderTextColor={StyleMetrics.GREY_COLOR}
          accessibilityLabel={getLabel('search')}
          role="searchbox"
          autoCorrect={false}
          maxFontSizeMultiplier={MAX_FONT_SCALE}
          enterKeyHint="search"
          testID={TestIDs.SEARCH_BAR_FIELD}
          style={[
            styles.field,
            shouldShowBackButton && styles.fieldAfterButton,
            isRTL && styles.rightToLeft,
            { fontFamily: fonts.secondaryName },
          ]}
        />
        {query !== '' && (
          <BarButton
            icon="Close"
            size={10}
            label={getLabel('clearSearch')}
            onPress={() => changeQuery('')}
            testID={TestIDs.ERASE_TEXT_BUTTON}
          />
        )}
      </View>
    </View>
  );
}

/** The text of the search field, which is searched once the user pauses. Offline it is read-only. */
function useSearchAsYouType(componentId: string, initialQuery?: string) {
  const store = useAppStore();
  const isOffline = useAppSelector(ConnectionStateSelector.getIsOffline);
  const search = useStableCallback(useSearchRequests().search);
  // Results outlive the screen, so the field starts with the text that they belong to.
  const [query, setQuery] = useState(() => SearchSelectors.getState(store.getState()).query);

  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(timer.current), []);

  // An empty text is searched too: its response brings the popular rows back.
  const changeQuery = useStableCallback((keyword: string) => {
    if (isOffline) return;
    setQuery(keyword);
    clearTimeout(timer.current);
    timer.current = setTimeout(() => {
      Analytics.track(AnalyticsEvents.SearchEvents.QUERY, { keyword });
      search(keyword);
    }, DEBOUNCE_MS);
  });

  useEffect(() => {
    if (!initialQuery) return;
    changeQuery(initialQuery);
    // The next link may have the same query.
    navigation.updateProps(componentId, { initialQuery: undefined });
  }, [componentId, initialQuery, changeQuery]);

  useOnFinished(isOffline, () => query && search(query));

  return [query, changeQuery] as const;
}

interface BarButtonProps {
  icon: IconName;
  size: number;
  label: string;
  onPress: () => void;
  testID: string;
}

const BarButton = ({ icon, size, label, ...touchable }: BarButtonProps) => (
  <Touchable
    {...touchable}
    accessibilityRole="button"
    accessibilityLabel={label}
    style={styles.button}
  >
    <Icon icon={icon} width={size} height={size} fill={StyleMetrics.BLACK_COLOR} />
  </Touchable>
);
