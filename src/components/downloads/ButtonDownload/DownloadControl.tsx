/*
 * Draws a round download button whose look follows two sources: the item's state in the store, and
 * a local spinner flag that covers the time before that state exists. `getLook` merges both into
 * one look, which picks the label, the drawing and what a press does. Presses go to
 * `DownloadManager`, and their effect comes back through the selector, so the component sets no
 * download state itself.
 */
import { memo } from 'react';
import {
  Animated,
  LayoutAnimation,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';
import type { ContentId } from '@/api/contentModel';
import { withOpacity } from '@/assets/colours';
import { useRealm } from '@/components/contexts/RealmContext';
import { Icon } from '@/components/ui/Icon';
import { StyleMetrics } from '@/components/ui/StyleMetrics';
import { Touchable } from '@/components/ui/Touchable';
import { alert } from '@/platform/alert';
import { getLabel } from '@/services/translations';
import { DownloadManager } from '@/store/download/DownloadManager';
import { DownloadSelectors } from '@/store/download/selectors';
import { DownloadStates } from '@/store/download/types';
import { useAppSelector } from '@/store/hooks';
import { ProgressRing } from './ProgressRing';
import { useSpinner } from './useSpinner';

export interface ButtonDownloadProps {
  id: ContentId;
  title?: string;
  containerSize?: number;
  iconSize?: number;
  disabled?: boolean;
  style?: StyleProp<ViewStyle>;
}

/**
 * Less than a full ring, since a closed one would show no rotation.
 */
const SPINNER_ARC = 0.8;
/**
 * The keys double as the list of looks, since `getLook` takes its return type from them. A
 * downloaded item is labelled with the alert's title because a press opens that alert.
 */
const LABELS = {
  transferring: 'cancelDownload',
  downloaded: 'deleteDownloadAlertTitle',
  loading: 'downloading',
  idle: 'download',
} as const;

const getDownload = DownloadSelectors.makeGetItemById();

/**
 * The store wins over the spinner: a running or paused transfer shows its progress even while
 * `isLoading` is still set. Any other state, or none, falls through to the flag.
 */
function getLook(state: DownloadStates | undefined, isLoading: boolean): keyof typeof LABELS {
  if (state === DownloadStates.DOWNLOADING || state === DownloadStates.PAUSED)
    return 'transferring';
  if (state === DownloadStates.DOWNLOADED) return 'downloaded';
  return isLoading ? 'loading' : 'idle';
}

export const DownloadControl = memo(function DownloadControl({
  id,
  title,
  containerSize = 26,
  iconSize = 14,
  disabled = false,
  style,
}: ButtonDownloadProps) {
  const { primary } = useRealm().theme.colors;
  const currentDownload = useAppSelector(state => getDownload(state, id));
  const { isLoading, setIsLoading, rotate } = useSpinner();
  const look = getLook(currentDownload?.downloadState, isLoading);

  // The flag stays set until the manager's promise settles. As the catch swallows a rejection, the
  // last line is reached after a failure too.
  async function startDownload() {
    setIsLoading(true);
    // The manager has shown an alert for any failure.
    await DownloadManager.download({ id, title }).catch(() => {});
    setIsLoading(false);
  }

  function deleteDownload() {
    // A cancelled transfer may still have its `download` promise pending; without this reset the
    // look would fall back to loading once the store drops the item.
    setIsLoading(false);
    // Applies to the next layout change, so it has to come before the deletion that causes one.
    LayoutAnimation.configureNext(LayoutAnimation.Presets.easeInEaseOut);
    DownloadManager.delete(id);
  }

  const confirmDeletion = () =>
    alert(
      getLabel('deleteDownloadAlertTitle'),
      getLabel('deleteDownloadAlertDescription'),
      [
        { text: getLabel('cancel'), style: 'cancel' },
        { text: getLabel('delete'), onPress: deleteDownload },
      ],
      { cancelable: true },
    );

  // A press while loading does nothing, so a second download can't start before the first one
  // shows up in the store.
  function handlePress() {
    if (look === 'downloaded') confirmDeletion();
    else if (look === 'transferring') deleteDownload();
    else if (look === 'idle') startDownload();
  }

  const ring = { size: containerSize, color: primary };
  const icon = { width: iconSize, height: iconSize, color: StyleMetrics.WHITE_COLOR };
  const round = { borderRadius: containerSize / 2 };
  return (
    <Touchable
      accessibilityRole="button"
      accessibilityLabel={[getLabel(LABELS[look]), title].filter(Boolean).join(': ')}
      disabled={disabled}
      onPress={handlePress}
      style={[styles.touchArea, style]}
    >
      <View style={[styles.circle, { width: containerSize, height: containerSize }]}>
        <View
          style={[styles.border, round, look === 'downloaded' && { backgroundColor: primary }]}
        />
        {look === 'transferring' && (
          <>
            <View style={styles.ring}>
              <ProgressRing {...ring} progress={currentDownload?.progress ?? 0} />
            </View>
            <View style={{ width: iconSize - 4, height: iconSize - 4, backgroundColor: primary }} />
          </>
        )}
        {look === 'loading' && (
          <Animated.View style={{ transform: [{ rotate }] }}>
            <ProgressRing {...ring} progress={SPINNER_ARC} />
          </Animated.View>
        )}
        {look === 'downloaded' && <Icon icon="DownloadedIcon" {...icon} />}
        {look === 'idle' && <Icon icon="DownloadIcon" {...icon} />}
      </View>
    </Touchable>
  );
});

/**
 * Added as padding and taken back as margin: a circle of 26 takes presses over 46 but occupies 26
 * in the layout.
 */
const TOUCH_MARGIN = 10;

const styles = StyleSheet.create({
  // Padding instead of `hitSlop`, which browsers ignore.
  touchArea: { padding: TOUCH_MARGIN, margin: -TOUCH_MARGIN },
  circle: { alignItems: 'center', justifyContent: 'center' },
  border: {
    ...StyleSheet.absoluteFill,
    borderWidth: 1.5,
    borderColor: StyleMetrics.GREY_COLOR,
    // Keeps the icon visible on a bright thumbnail.
    backgroundColor: withOpacity(StyleMetrics.BLACK_COLOR, 0.5),
  },
  ring: StyleSheet.absoluteFill,
});
