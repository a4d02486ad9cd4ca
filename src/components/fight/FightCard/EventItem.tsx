/*
 * Renders one bout as a pressable card: an upper-case title, a line that fades at both ends, and
 * the participants in pairs. The index only sets how long the card waits before it slides and
 * fades in, and one animated value drives both effects. Participants appear only when the details
 * have that type, and their position decides which side they stand on. A press hands the whole
 * sub-event back to the caller.
 */
import { Animated, Easing, View } from 'react-native';
import { type SubEvent, SubEventDetailsType, type SubEventParticipant } from '@/api/contentModel';
import { withOpacity } from '@/assets/colours';
import { images } from '@/assets/images';
import { useLayout } from '@/components/contexts/LayoutContext';
import { useRealm } from '@/components/contexts/RealmContext';
import { useAnimation } from '@/components/hooks/useAnimation';
import { useTextAlign } from '@/components/hooks/useTextAlign';
import { Gradient } from '@/components/ui/Gradient';
import { PlaceholderImage } from '@/components/ui/Image';
import { Touchable } from '@/components/ui/Touchable';
import { VLKText } from '@/components/ui/VLKText';
import { buildStyles } from './styles';

interface Props {
  subEvent: SubEvent;
  index: number;
  onPress: (subEvent: SubEvent) => void;
}

const ENTRANCE = { duration: 300, easing: Easing.inOut(Easing.ease) };
/**
 * Milliseconds for each index: the bout at index 3 waits 3 * 40 = 120 ms.
 */
const STAGGER = 40;
const SLIDE_DISTANCE = 60;

/** One bout, which slides in shortly after the one before it. */
export function EventItem({ subEvent, index, onPress }: Props) {
  const { title, details } = subEvent;
  const { theme } = useRealm();
  const styles = buildStyles(theme);
  const { primary } = theme.colors;
  // The same colour at zero opacity, so the ends of the line fade out without a shift in hue.
  const faded = withOpacity(primary, 0);

  const { animatedValue } = useAnimation({ animationConfig: ENTRANCE, delay: STAGGER * index });
  // A right-to-left layout does not mirror transforms, so the sign changes here. The card starts
  // 60 off towards the end of the reading direction and is 30 off at half progress.
  const translateX = animatedValue.interpolate({
    inputRange: [0, 1],
    outputRange: [useLayout().isRTL ? -SLIDE_DISTANCE : SLIDE_DISTANCE, 0],
  });

  return (
    <Animated.View style={{ opacity: animatedValue, transform: [{ translateX }] }}>
      <Touchable
        accessibilityRole="button"
        activeOpacity={0.8}
        onPress={() => onPress(subEvent)}
        style={styles.card}
      >
        <VLKText testID={title} style={styles.title}>
          {title.toUpperCase()}
        </VLKText>
        <View style={styles.line}>
          <Gradient horizontal colors={[faded, primary, primary, primary, faded]} />
        </View>
        {details?.type === SubEventDetailsType.PARTICIPANTS && (
          <View style={styles.participants}>
            {details.participants?.map((participant, position) => (
              // biome-ignore lint/suspicious/noArrayIndexKey: a participant may have no id
              <Participant key={position} participant={participant} isFirst={position % 2 === 0} />
            ))}
          </View>
        )}
      </Touchable>
    </Animated.View>
  );
}

/** The photo is on the inner side, so that the two fighters of a pair face each other. */
function Participant({
  participant,
  isFirst,
}: {
  participant: SubEventParticipant;
  /**
   * True at even positions: of four participants, 0 and 2 take the starting side, 1 and 3 the
   * other.
   */
  isFirst: boolean;
}) {
  // The name breaks at its first space only: `a b c` becomes `A` above `B C`, which fits the two
  // lines allowed.
  const { name, description, thumbnailUrl = '' } = participant;
  const styles = buildStyles(useRealm().theme);
  // Both texts lean towards the photo, which comes after the texts of the first fighter and before
  // those of the mirrored one.
  const alignment = { textAlign: useTextAlign(isFirst ? 'RIGHT' : 'LEFT') };
  return (
    <View style={[styles.participant, !isFirst && styles.mirrored]}>
      <View style={styles.texts}>
        {!!description && (
          <VLKText numberOfLines={2} style={[styles.description, alignment]}>
            {description.toUpperCase()}
          </VLKText>
        )}
        <VLKText numberOfLines={2} style={[styles.name, alignment]}>
          {name.toUpperCase().replace(' ', '\n')}
        </VLKText>
      </View>
      <PlaceholderImage
        source={{ uri: thumbnailUrl }}
        placeholder={images.headshotPlaceholder}
        requestedImageWidth={300}
        requestedImageHeight={300}
        resizeMode="cover"
        containerStyle={styles.photo}
      />
    </View>
  );
}
