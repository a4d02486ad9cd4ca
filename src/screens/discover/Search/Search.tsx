import { View } from 'react-native';
import { withScreenWrapper } from '@/components/shell/ScreenWrapper';
import { Loader } from '@/components/ui/Loader';
import type { Screens } from '@/config/screens';
import { TestIDs } from '@/config/testIDs';
import type { ScreenComponentProps } from '@/navigation';
import { useAppSelector } from '@/store/hooks';
import { SearchSelectors } from '@/store/search/selectors';
import { PopularController } from './PopularController';
import { SearchBar } from './SearchBar';
import { SearchResults } from './SearchResults';
import { styles } from './styles';

type Props = ScreenComponentProps<typeof Screens.SEARCH>;

function SearchContent({ componentId, tabIndex, tabIconName }: Props) {
  const isFetching = useAppSelector(state => SearchSelectors.getState(state).isFetching);
  const hasQuery = useAppSelector(state => SearchSelectors.getState(state).query !== '');
  if (isFetching) return <Loader />;
  if (hasQuery) return <SearchResults componentId={componentId} icon={tabIconName} />;
  return <PopularController componentId={componentId} tabIndex={tabIndex} />;
}

export const Search = withScreenWrapper(
  (props: Props) => (
    <View style={styles.screen}>
      <SearchBar
        componentId={props.componentId}
        initialQuery={props.initialQuery}
        shouldShowBackButton={!props.isBottomTab}
      />
      <View style={styles.content}>
        <SearchContent {...props} />
      </View>
    </View>
  ),
  { testID: TestIDs.SEARCH_SCREEN, topbarGradient: false },
);
