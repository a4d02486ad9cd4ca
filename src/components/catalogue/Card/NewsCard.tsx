/*
 * Renders a news item as an image with its title and optional date on top, and opens the item when
 * pressed. The date is formatted once and used for both the accessibility label and the visible
 * text, so the two agree. Its font size follows the realm's title scale.
 */
import { memo } from 'react';
import { View } from 'react-native';
import type { ContentId, ContentItem } from '@/api/contentModel';
import type { ImageSource } from '@/assets/images';
import { useRealm } from '@/components/contexts/RealmContext';
import { StyleMetrics } from '@/components/ui/StyleMetrics';
import { VLKText } from '@/components/ui/VLKText';
import { Screens } from '@/config/screens';
import { navigate } from '@/navigation';
import { Analytics, AnalyticsEvents } from '@/services/analytics';
import { getDate } from '@/services/dates';
import { CardImage } from './CardImage';
import { CardTitle, useTitleScale } from './CardTitle';
import { CardTouchable } from './CardTouchable';
import { styles } from './styles';

interface Props {
  itemId: ContentId;
  /**
   * Not shown on the card; it is passed to the news screen together with the item's id.
   */
  feedName?: string;
  title?: string;
  thumbnailUrl?: string;
  pubDate?: ContentItem['pubDate'];
  cardWidth: number;
  placeholder?: ImageSource;
  componentId: string;
  testID?: string;
}

export const NewsCard = memo(function NewsCard({
  itemId,
  feedName,
  title,
  thumbnailUrl,
  pubDate,
  cardWidth,
  placeholder,
  componentId,
  testID,
}: Props) {
  const { fonts } = useRealm().theme;
  const fontSize = useTitleScale() * StyleMetrics.FONT_SIZE_SMALLER;
  // Without a publication date this stays undefined, which removes the date from the label and
  // from the card.
  const date = pubDate === undefined ? undefined : getDate(new Date(pubDate).getTime());

  // Created on each render from the current props, so a recycled card tracks and opens the item it
  // shows now.
  function open() {
    Analytics.track(AnalyticsEvents.NewsEvents.CARD_CLICK, { id: itemId, title });
    navigate({ componentId, screen: Screens.NEWS_ITEM, passProps: { feedName, itemId } });
  }

  // The image is half as high as it is wide: a card width of 306 gives a height of 153. The texts
  // lie over the image and ignore touches, which leaves the press to the card.
  return (
    <CardTouchable label={[title, date]} onPress={open} testID={testID}>
      <CardImage
        width={cardWidth}
        height={(cardWidth / 10) * 5}
        placeholder={placeholder}
        thumbnailUrl={thumbnailUrl}
        hasGradient
      />
      <View style={styles.newsTexts} pointerEvents="none">
        <CardTitle title={title} containerStyle={styles.inFlow} />
        {date && (
          <VLKText style={[styles.newsDate, { fontFamily: fonts.secondaryName, fontSize }]}>
            {date}
          </VLKText>
        )}
      </View>
    </CardTouchable>
  );
});
