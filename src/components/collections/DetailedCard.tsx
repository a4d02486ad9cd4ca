/*
 * Renders a video as a row with thumbnail, title, duration and buttons, above a description that
 * opens and closes. useExpansion holds the open state and the animated value that turns the arrow,
 * both tied to the id of the video. When a list reuses the component for another id, that state is
 * rebuilt from isInitiallyExpanded. The owner of the list can record changes through onToggle and
 * pass them back that way.
 */
import { memo, useState } from 'react';
import { Animated, Easing, StyleSheet, View } from 'react-native';
import { type ContentId, type ContentItem, isWatchable } from '@/api/contentModel';
import { white } from '@/assets/colours';
import { images } from '@/assets/images';
import {
  CardIcon,
  CardImage,
  CardProgress,
  CardTitle,
  hasProgress,
} from '@/components/catalogue/Card';
import { ButtonDownload } from '@/components/downloads/ButtonDownload';
import { useStableCallback } from '@/components/hooks/useStableCallback';
import { nativeDriver } from '@/components/ui/animation/nativeDriver';
import { BodyText } from '@/components/ui/BodyText';
import { ButtonIcon } from '@/components/ui/ButtonIcon';
import { Collapsible } from '@/components/ui/Collapsible';
import { Icon } from '@/components/ui/Icon';
import { StyleMetrics } from '@/components/ui/StyleMetrics';
import { Touchable } from '@/components/ui/Touchable';
import { getDuration } from '@/services/dates';
import { getLabel } from '@/services/translations';
import { AddToWatchlistButton } from './WatchlistSheet';

type Video = Pick<
  ContentItem,
  | 'id'
  | 'title'
  | 'description'
  | 'duration'
  | 'thumbnailUrl'
  | 'watchProgress'
  | 'accessLevel'
  | 'isDownloadable'
>;

interface Props extends Video {
  onPress: () => void;
  /** With these two, a windowed list restores the description of a row that scrolls back in. */
  isInitiallyExpanded?: boolean;
  /**
   * Receives the new state, not the previous one.
   */
  onToggle?: (isExpanded: boolean) => void;
}

/** A wide video row with a description that the user can expand. */
export const DetailedCard = memo(function DetailedCard({
  id,
  title,
  description,
  duration = 0,
  thumbnailUrl,
  watchProgress = 0,
  accessLevel,
  isDownloadable,
  onPress,
  isInitiallyExpanded = false,
  onToggle,
}: Props) {
  // wasExpanded decides whether the description is mounted at all and isExpanded whether it is
  // open. After closing it stays mounted, so that the collapse can be animated.
  const { isExpanded, startedExpanded, wasExpanded, turn, toggle } = useExpansion(
    id,
    isInitiallyExpanded,
    onToggle,
  );
  // The arrow points down at 0 and up at 1, and halfway through the animation it stands at 90
  // degrees.
  const rotate = turn.interpolate({ inputRange: [0, 1], outputRange: ['0deg', '180deg'] });
  // toggle closes over the current state and is a new function on every render, so it is wrapped
  // before it goes to the button.
  const onArrowPress = useStableCallback(toggle);

  // Both touchables share onPress: the inner one covers the thumbnail, the outer one the rest of
  // the card. The label leaves out whatever is missing, so a video with duration 0 is announced by
  // its title alone. The key on Collapsible remounts it for another video, and
  // skipInitialAnimation shows a restored description open at once.
  return (
    // A button cannot contain buttons, so the thumbnail is the card's accessible control.
    <Touchable onPress={onPress} accessible={false} focusable={false} style={styles.card}>
      <View style={styles.row}>
        <Touchable
          onPress={onPress}
          accessibilityRole="button"
          accessibilityLabel={[title, duration > 0 && getDuration(duration, true)]
            .filter(Boolean)
            .join(', ')}
          style={styles.thumbnail}
        >
          <CardImage
            width={StyleMetrics.DETAILED_CARD_IMAGE_WIDTH}
            height={StyleMetrics.DETAILED_CARD_IMAGE_HEIGHT}
            thumbnailUrl={thumbnailUrl}
            placeholder={images.videoPlaceholder}
          >
            <AccessIcon accessLevel={accessLevel} />
            {hasProgress(duration, watchProgress) && (
              <CardProgress duration={duration} watchProgress={watchProgress} />
            )}
          </CardImage>
        </Touchable>
        <View style={styles.details}>
          <CardTitle title={title} containerStyle={styles.title} textStyle={styles.titleText} />
          <View style={styles.footer}>
            {duration > 0 && <Icon icon={getDuration(duration)} textStyle={styles.duration} />}
            <View style={styles.buttons}>
              <AddToWatchlistButton contentId={id} />
              {isDownloadable && (
                <ButtonDownload id={id} title={title} containerSize={24} iconSize={12} />
              )}
              <Animated.View style={{ transform: [{ rotate }] }}>
                <ButtonIcon
                  icon="ArrowDown"
                  width={16}
                  height={16}
                  label={getLabel('description')}
                  expanded={isExpanded}
                  onPress={onArrowPress}
                  style={styles.arrow}
                />
              </Animated.View>
            </View>
          </View>
        </View>
      </View>
      {!!description && wasExpanded && (
        <Collapsible key={id} collapsed={!isExpanded} skipInitialAnimation={startedExpanded}>
          <BodyText textType="regular" ellipsise numberOfLines={10} style={styles.description}>
            {description}
          </BodyText>
        </Collapsible>
      )}
    </Touchable>
  );
});

function AccessIcon({ accessLevel }: Pick<Video, 'accessLevel'>) {
  // Decides the icon from the access level alone: Play for a video that can be watched, Lock for
  // any other.
  const canWatch = isWatchable({ accessLevel });
  return (
    <CardIcon
      icon={canWatch ? 'Play' : 'Lock'}
      half={canWatch}
      centred
      containerStyles={styles.badge}
    />
  );
}

/**
 * startedExpanded keeps its first value while the user toggles, whereas isExpanded follows each
 * tap. turn starts at the end that matches, so a restored card shows its arrow already turned.
 */
const createState = (id: ContentId, isExpanded: boolean) => ({
  id,
  isExpanded,
  startedExpanded: isExpanded,
  /** Most cards are never expanded, and so never mount the collapsible block. */
  wasExpanded: isExpanded,
  turn: new Animated.Value(isExpanded ? 1 : 0),
});

/** Whether a card's description is open. It starts over when a list recycles the card. */
function useExpansion(
  id: ContentId,
  isInitiallyExpanded: boolean,
  onToggle?: (isExpanded: boolean) => void,
) {
  const [state, setState] = useState(() => createState(id, isInitiallyExpanded));
  // Setting state during render makes React render again at once, before the children see the old
  // card's state. The new state carries the new id, so the condition is false the next time and
  // there is no loop. The new Animated.Value also cuts the card off from an animation that still
  // runs for the previous video.
  if (state.id !== id) setState(createState(id, isInitiallyExpanded));

  function toggle() {
    const isExpanded = !state.isExpanded;
    // The spread keeps id, startedExpanded and the same turn value, which the animation below
    // needs because the arrow is bound to it.
    setState({ ...state, isExpanded, wasExpanded: true });
    onToggle?.(isExpanded);
    // Timing starts from the current value, so a second tap halfway turns the arrow back from
    // where it is instead of jumping to an end.
    Animated.timing(state.turn, {
      toValue: isExpanded ? 1 : 0,
      duration: 300,
      easing: Easing.inOut(Easing.ease),
      useNativeDriver: nativeDriver,
    }).start();
  }
  return { ...state, toggle };
}

const { FONT_SIZE, GUTTER_SMALL } = StyleMetrics;

/**
 * The badge is a circle because its radius is half its side: a font size of 14 gives a 28 x 28 box
 * with radius 14. The details stretch to the height of the thumbnail, which lets space-between put
 * the title at the top and the footer at the bottom.
 */
const styles = StyleSheet.create({
  card: { width: '100%' },
  row: { flexDirection: 'row', alignItems: 'flex-start', gap: GUTTER_SMALL },
  thumbnail: { borderRadius: StyleMetrics.BORDER_RADIUS, overflow: 'hidden' },
  badge: { width: 2 * FONT_SIZE, height: 2 * FONT_SIZE, borderRadius: FONT_SIZE },
  details: { flex: 1, alignSelf: 'stretch', justifyContent: 'space-between' },
  title: { position: 'relative', bottom: 0, left: 0, right: 0 },
  titleText: { fontSize: FONT_SIZE },
  // Large text on a small phone leaves no room for the buttons beside the duration.
  footer: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center' },
  duration: { paddingHorizontal: 0, color: white(0.7) },
  buttons: {
    flexGrow: 1,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'flex-end',
    gap: GUTTER_SMALL,
  },
  arrow: { padding: 8 },
  description: { marginTop: GUTTER_SMALL, marginBottom: 0 },
});
