/*
 * Draws the header of the pane: a state label, the buttons that suit the item, and the title.
 * On-demand items get the watchlist and favourites buttons, while live ones are labelled by
 * whether they are on air. An event that is over loses both the state label and the calendar
 * button. The state is worked out as a translation key, which the view then translates and
 * upper-cases.
 */
import { View } from 'react-native';
import { type ContentItem, isContentLive, isContentVod } from '@/api/contentModel';
import { AddToWatchlistButton } from '@/components/collections/WatchlistSheet';
import { useRealm } from '@/components/contexts/RealmContext';
import { ButtonDownload } from '@/components/downloads/ButtonDownload';
import { ButtonIcon } from '@/components/ui/ButtonIcon';
import { VLKText } from '@/components/ui/VLKText';
import { TestIDs } from '@/config/testIDs';
import { getLabel, type LabelKey } from '@/services/translations';
import { AddToCalendarButton } from '../AddToCalendarButton';
import { buildHeaderStyles } from './styles';

interface Props {
  content: ContentItem;
  hasEnded?: boolean;
  /**
   * Makes the download button of an on-demand item appear even if the item is not downloadable,
   * but disabled.
   */
  shouldPlayOffline?: boolean;
  /**
   * The star button calls it whether or not the item is a favourite already.
   */
  setFavourite: () => void;
}

function getStateLabel(content: ContentItem): LabelKey {
  // An item that is not live is labelled as being watched, whatever its dates. A live one counts
  // as upcoming until its live flag is set.
  if (!isContentLive(content)) return 'watchingNow';
  return content.live ? 'liveNow' : 'upcoming';
}

export function VideoEventInfo({ content, hasEnded, shouldPlayOffline, setFavourite }: Props) {
  const styles = buildHeaderStyles(useRealm().theme);
  const { favourite, title } = content;
  // The star's label and test id name what a press will do, not the present state: a favourite has
  // the "remove" pair.
  return (
    <View style={styles.header}>
      <View style={styles.row}>
        {!hasEnded && (
          <VLKText style={styles.state}>{getLabel(getStateLabel(content)).toUpperCase()}</VLKText>
        )}
        {isContentVod(content) && (content.isDownloadable || shouldPlayOffline) && (
          <View style={styles.button}>
            <ButtonDownload id={content.id} title={title} disabled={shouldPlayOffline} />
          </View>
        )}
        {!hasEnded && <AddToCalendarButton currentEvent={content} style={styles.button} />}
        {isContentVod(content) && (
          <AddToWatchlistButton contentId={content.id} style={styles.button} />
        )}
        {isContentVod(content) && (
          <ButtonIcon
            icon="Star"
            selected={favourite}
            label={getLabel(favourite ? 'removeFromFavourites' : 'addToFavourites')}
            testID={
              favourite ? TestIDs.REMOVE_FROM_FAVOURITES_BUTTON : TestIDs.ADD_TO_FAVOURITES_BUTTON
            }
            style={styles.button}
            onPress={setFavourite}
          />
        )}
      </View>
      <VLKText role="heading" numberOfLines={2} style={styles.title}>
        {title}
      </VLKText>
    </View>
  );
}
