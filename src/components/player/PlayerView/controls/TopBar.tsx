/*
 * Lays out the row above the video: the back button, the titles and the actions on the right. An
 * ad reduces it to the back and full-screen buttons, with no titles. Presses take one of three
 * routes: `emit` hands them to the app, `onOpenMenu` opens a menu of the player, and the system
 * buttons call the playback engine directly. Each button also depends on a flag or on data from
 * the player context, so any of them can be absent.
 */
import { StyleSheet, View } from 'react-native';
import { AirPlayButton } from '@/platform/airPlayButton';
import { getLabel } from '@/services/translations';
import { IconButton } from '../buttons';
import { colors, TOUCH_TARGET } from '../design';
import type { MenuName } from '../menus/titles';
import { usePlaybackState, usePlayer } from '../PlayerContext';
import { PlayerText } from '../PlayerText';
import { BackButton, FullScreenButton } from './frameButtons';

interface Props {
  /**
   * Called with 'information', 'playlist' or 'settings' from this bar.
   */
  onOpenMenu(name: MenuName): void;
}

export function TopBar({ onOpenMenu }: Props) {
  const { source, partialVideoInformation, isFullScreen } = usePlayer();
  const isAd = usePlaybackState(state => state.ad !== null);
  // Only a live source gets this second line; for a recording it stays undefined and the video's
  // title stands alone.
  const programme = source?.live ? source.titleInfo.title : undefined;

  return (
    <View style={styles.bar}>
      <BackButton />
      <View style={styles.titles}>
        {/* Inline, the page around the player names the video. */}
        {isFullScreen && !isAd && (
          <>
            <PlayerText variant="title" role="heading" numberOfLines={1}>
              {partialVideoInformation.title}
            </PlayerText>
            {!!programme && (
              <PlayerText variant="caption" numberOfLines={1}>
                {programme}
              </PlayerText>
            )}
          </>
        )}
      </View>
      {isAd ? <FullScreenButton /> : <Actions onOpenMenu={onOpenMenu} />}
    </View>
  );
}

/**
 * Rendered only outside ads, so none of these buttons needs its own check for one. The favourite
 * button just emits: its colour and label follow `isFavourite` from the context, not the press.
 * The playlist button needs at least two items, since a single one offers no choice.
 */
function Actions({ onOpenMenu }: Props) {
  const { source, buttons, playlist, translations, theme, isFavourite, isFullScreen, emit } =
    usePlayer();
  // The app's side panel exists in full screen only, and usually holds a schedule.
  const panelIcon = source?.tempShowStatIconInsteadOfCalendar ? 'Statistics' : 'Schedule';

  // The app hears of the press in both modes. Inline, the player also opens its own information
  // menu; in full screen it leaves the response to the app, whose side panel would otherwise
  // compete with that menu.
  function showInformation() {
    emit('onInfoButton');
    if (!isFullScreen) onOpenMenu('information');
  }

  return (
    <>
      <SystemButtons />
      {buttons.favourite && (
        <IconButton
          icon="Star"
          color={isFavourite ? theme.colors.accentColor : undefined}
          label={getLabel(isFavourite ? 'removeFromFavourites' : 'addToFavourites')}
          onPress={() => emit('onFavouriteButton')}
        />
      )}
      {buttons.stats && isFullScreen && (
        <IconButton
          icon="Statistics"
          label={getLabel('stats')}
          onPress={() => emit('onStatsButton')}
        />
      )}
      {playlist && playlist.items.length > 1 && (
        <IconButton
          icon="Playlist"
          label={translations.player_playlist_title}
          onPress={() => onOpenMenu('playlist')}
        />
      )}
      {buttons.info && (
        <IconButton
          icon={isFullScreen && source?.titleInfo.external ? panelIcon : 'Info'}
          label={translations.player_settings_information_title}
          onPress={showInformation}
        />
      )}
      {buttons.settings && (
        <IconButton
          icon="Settings"
          label={translations.player_settings_title}
          onPress={() => onOpenMenu('settings')}
        />
      )}
    </>
  );
}

/**
 * AirPlay and picture-in-picture each need the app's permission and a capability that the playback
 * state reports. `AirPlayButton` is mounted as soon as AirPlay is allowed, while the icon inside
 * it waits for `canPickAirPlay`.
 */
function SystemButtons() {
  const { playback, theme, allowAirplay, isPipEnabled } = usePlayer();
  const canPickAirPlay = usePlaybackState(state => state.canPickAirPlay);
  const isAirPlaying = usePlaybackState(state => state.isAirPlaying);
  const canUsePip = usePlaybackState(state => state.canUsePictureInPicture);
  // Decides the colour, the label and the direction of the press together, so the button leaves
  // the mode that it shows as active.
  const isInPip = usePlaybackState(state => state.isPictureInPicture);
  // A ref, read at the moment of the press rather than here. If there is no engine then, the press
  // does nothing.
  const { engine } = playback;

  return (
    <>
      {allowAirplay && (
        <AirPlayButton
          size={TOUCH_TARGET}
          color={colors.text}
          activeColor={theme.colors.accentColor}
        >
          {canPickAirPlay && (
            <IconButton
              icon="Airplay"
              color={isAirPlaying ? theme.colors.accentColor : undefined}
              label={getLabel('airplay')}
              onPress={() => engine.current?.showAirPlayPicker()}
            />
          )}
        </AirPlayButton>
      )}
      {isPipEnabled && canUsePip && (
        <IconButton
          icon="PictureInPicture"
          color={isInPip ? theme.colors.accentColor : undefined}
          label={getLabel(isInPip ? 'exitPictureInPicture' : 'pictureInPicture')}
          onPress={() =>
            isInPip
              ? engine.current?.exitPictureInPicture()
              : engine.current?.enterPictureInPicture()
          }
        />
      )}
    </>
  );
}

/**
 * The bar and its titles let touches through to what lies beneath, so only the buttons catch them.
 */
const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    height: TOUCH_TARGET,
    pointerEvents: 'box-none',
  },
  titles: { flex: 1, paddingHorizontal: 6, alignItems: 'flex-start', pointerEvents: 'none' },
});
