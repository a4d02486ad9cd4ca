import { useEffect, useMemo } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { white } from '@/assets/colours';
import { images } from '@/assets/images';
import { useRealm } from '@/components/contexts/RealmContext';
import { useStableCallback } from '@/components/hooks/useStableCallback';
import { Button } from '@/components/ui/Button';
import { Icon, type IconName } from '@/components/ui/Icon';
import { ProgressiveImage } from '@/components/ui/Image';
import { StyleMetrics } from '@/components/ui/StyleMetrics';
import { VLKText } from '@/components/ui/VLKText';
import { Screens } from '@/config/screens';
import { NavigationState, navigate } from '@/navigation';
import { backendReconnected } from '@/services/backendReconnected';
import { getLabel, hasLabel, type LabelKey } from '@/services/translations';
import { ConnectionStateSelector } from '@/store/connectionState/slice';
import { DownloadSelectors } from '@/store/download/selectors';
import { DownloadStates } from '@/store/download/types';
import { useAppSelector } from '@/store/hooks';

/** Describes an empty state; its texts are label keys. */
export interface NoResultsProps {
  title?: LabelKey;
  description?: LabelKey;
  /** The name of a tab image or of an icon. */
  icon?: IconName;
  /** The button is shown only when there is an action. */
  action?: () => void;
  actionText?: LabelKey;
  isSmall?: boolean;
  /** The request for the content has failed. */
  hasFailed?: boolean;
  style?: StyleProp<ViewStyle>;
  /** Whether to show the offline message while the device is offline. */
  showOffline?: boolean;
  /** Whether the offline message links to the downloads, if there are any. */
  showDownloads?: boolean;
}

export function NoResults({ showOffline = true, showDownloads = true, ...own }: NoResultsProps) {
  const { fonts } = useRealm().theme;
  const isOffline = useAppSelector(ConnectionStateSelector.getIsOffline);
  // An action with a text of its own, such as "Create", is not a retry.
  const isRetry = own.hasFailed || (own.actionText ?? 'retryButton') === 'retryButton';
  const retry = useStableCallback(() => isRetry && own.action?.());
  useEffect(() => backendReconnected.listen(retry), [retry]);
  const getDownloads = useMemo(DownloadSelectors.makeGetData, []);
  // A download that waits for the network has nothing to watch yet.
  const hasDownloads = useAppSelector(state =>
    getDownloads(state).some(({ downloadState }) => downloadState !== DownloadStates.PAUSED),
  );

  const {
    title = 'noContentAvailable',
    description,
    icon,
    action,
    actionText = 'retryButton',
    isSmall = false,
    style,
  }: NoResultsProps = {
    ...own,
    ...(own.hasFailed && FAILED_NO_RESULTS),
    ...(isOffline && showOffline && OFFLINE_NO_RESULTS),
    ...(isOffline && showDownloads && hasDownloads && OFFLINE_DOWNLOADS_NO_RESULTS),
  };

  return (
    <View style={[styles.container, style]}>
      {icon && <EmptyIcon icon={icon} size={isSmall ? 50 : 75} />}
      {!!title && (
        <VLKText
          style={[styles.title, isSmall && styles.smallTitle, { fontFamily: fonts.primaryName }]}
          accessibilityRole="header"
        >
          {getLabel(hasLabel(title) ? title : 'noContentAvailable').toUpperCase()}
        </VLKText>
      )}
      {description && hasLabel(description) && (
        <VLKText
          style={[
            styles.description,
            isSmall && styles.smallDescription,
            { fontFamily: fonts.secondaryName },
          ]}
        >
          {getLabel(description)}
        </VLKText>
      )}
      {action && (
        <Button
          text={getLabel(actionText)}
          primary={actionText !== 'retryButton'}
          onPress={action}
          style={styles.button}
        />
      )}
    </View>
  );
}

function EmptyIcon({ icon, size }: { icon: IconName; size: number }) {
  const image = images.tabIcons[icon];
  return image ? (
    <ProgressiveImage
      source={image}
      width={size}
      height={size}
      resizeMode="contain"
      tintColor={ICON_COLOR}
    />
  ) : (
    <Icon icon={icon} width={size} height={size} fill={ICON_COLOR} />
  );
}

const ICON_COLOR = white(0.6);

const text = { maxWidth: 300, textAlign: 'center' } as const;

/** This preset keeps the caller's icon and action. */
const FAILED_NO_RESULTS = {
  title: 'connectionError',
  description: 'sorrySomethingWentWrong',
  actionText: 'retryButton',
} as const;

/** This preset keeps the caller's action. */
const OFFLINE_NO_RESULTS = {
  title: 'youAreOffline',
  description: 'offlineDescription',
  icon: 'Disconnected',
  actionText: 'retryButton',
} as const;

const OFFLINE_DOWNLOADS_NO_RESULTS = {
  title: 'youAreOffline',
  description: 'offlineDescriptionWithDownloads',
  icon: 'Disconnected',
  actionText: 'goToDownloads',
  action: () =>
    navigate({
      componentId: NavigationState.componentId ?? '',
      screen: Screens.DOWNLOADS,
      title: getLabel('downloads'),
    }),
} as const;

const styles = StyleSheet.create({
  container: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: StyleMetrics.GUTTER_SMALL,
    padding: StyleMetrics.PADDING,
  },
  title: { ...text, color: StyleMetrics.WHITE_COLOR, fontSize: StyleMetrics.FONT_SIZE },
  smallTitle: { fontSize: StyleMetrics.FONT_SIZE_SMALLER },
  description: { ...text, color: ICON_COLOR, fontSize: StyleMetrics.FONT_SIZE_SMALLER },
  smallDescription: { fontSize: StyleMetrics.FONT_SIZE_SMALLEST },
  button: { marginTop: StyleMetrics.GUTTER_SMALL },
});
