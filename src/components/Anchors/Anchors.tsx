import { memo } from 'react';
import { FlatList } from 'react-native';
import type { ContentId, PagingInfo } from '../../api/contentModel';
import { ProgressiveImage } from '../Image';
import { useRealm } from '../RealmContext';
import { getStatusBarHeight, StyleMetrics } from '../StyleMetrics';
import { Touchable } from '../Touchable';
import { VLKText } from '../VLKText';
import { ANCHOR_COLOUR, styles } from './styles';

export interface Anchor {
  id: ContentId;
  title: string;
  iconUrl?: string;
}

interface Props {
  anchors?: Anchor[];
  /** Given the place in the bar, counted from 0, too. */
  scrollTo: (id: ContentId, place: number) => void;
  onEndReached?: (lastSeen: PagingInfo['lastSeen']) => void;
  paging?: PagingInfo;
  /** The bar opens the page and begins below the top bar. */
  withSpacing?: boolean;
}

/** Icons are drawn smaller than they are asked for, to be sharp on dense screens. */
const REQUESTED_ICON = 60;

/** A bar of shortcuts to places further down the page. */
export const Anchors = memo(function Anchors({
  anchors = [],
  scrollTo,
  onEndReached,
  paging,
  withSpacing = true,
}: Props) {
  const { fonts } = useRealm().theme;
  if (anchors.length === 0) return null;
  const paddingTop = withSpacing ? getStatusBarHeight() + StyleMetrics.TOP_BAR_HEIGHT : 0;

  return (
    <FlatList
      horizontal
      data={anchors}
      keyExtractor={({ id }) => String(id)}
      showsHorizontalScrollIndicator={false}
      style={styles.bar}
      contentContainerStyle={[styles.content, { paddingTop }]}
      onEndReached={() => {
        if (paging?.moreDataAvailable) onEndReached?.(paging.lastSeen);
      }}
      renderItem={({ item: { id, title, iconUrl }, index }) =>
        title || iconUrl ? (
          <Touchable
            style={styles.tile}
            onPress={() => scrollTo(id, index)}
            accessibilityRole="button"
            accessibilityLabel={title}
          >
            <ProgressiveImage
              source={{ uri: iconUrl ?? '' }}
              width={REQUESTED_ICON}
              height={REQUESTED_ICON}
              style={styles.icon}
              resizeMode="contain"
              tintColor={ANCHOR_COLOUR}
            />
            <VLKText numberOfLines={1} style={[styles.title, { fontFamily: fonts.secondaryName }]}>
              {title}
            </VLKText>
          </Touchable>
        ) : null
      }
    />
  );
});
