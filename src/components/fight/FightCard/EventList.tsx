/*
 * Lays out the bouts of an event in one scrolling list of wrapping cells, either one or two to a
 * row. The index of a bout goes to its item for the entrance delay and also into the key, and a
 * press is passed straight on to the caller.
 */
import { ScrollView, type StyleProp, View, type ViewStyle } from 'react-native';
import type { SubEvent } from '@/api/contentModel';
import { isTablet } from '@/services/utilities';
import { isDeviceBannerVisible } from '@/store/chromecast/selectors';
import { useAppSelector } from '@/store/hooks';
import { EventItem } from './EventItem';
import { layout } from './styles';

interface Props {
  data: SubEvent[];
  /**
   * Takes effect on tablets only; a phone keeps one column.
   */
  grid: boolean;
  containerStyle?: StyleProp<ViewStyle>;
  onRowPress: (subEvent: SubEvent) => void;
}

/** Not virtualised: an event has about a dozen bouts, and one host is itself a list. */
export function EventList({ data, grid, containerStyle, onRowPress }: Props) {
  // Comes from the store, so the extra bottom padding follows the banner as it appears and
  // disappears.
  const hasCastBanner = useAppSelector(isDeviceBannerVisible);
  return (
    <ScrollView
      nestedScrollEnabled
      indicatorStyle="white"
      alwaysBounceVertical={false}
      style={[layout.list, containerStyle]}
      contentContainerStyle={[layout.cells, hasCastBanner && layout.aboveCastBanner]}
    >
      {data.map((subEvent, index) => (
        <View
          // biome-ignore lint/suspicious/noArrayIndexKey: the backend may repeat an id
          key={`${subEvent.id} ${index}`}
          style={isTablet && grid ? layout.halfCell : layout.cell}
        >
          <EventItem subEvent={subEvent} index={index} onPress={onRowPress} />
        </View>
      ))}
    </ScrollView>
  );
}
