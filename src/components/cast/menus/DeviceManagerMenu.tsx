/*
 * Lets the viewer choose the audio and subtitles of the cast video, from a settings page that
 * leads to one page for each kind. The tracks come from the store and a choice is dispatched to
 * it, so a tick follows the store and not the press itself. Local state holds only which page is
 * open and from which side settings comes in.
 */
import { useState } from 'react';
import { View } from 'react-native';
import type { ActionSheetContentProps } from '@/navigation';
import { Analytics } from '@/services/analytics';
import { getLabel } from '@/services/translations';
import { capitalise } from '@/services/utilities';
import { ChromecastControllerActions } from '@/store/chromecast/actions';
import { getChromecastState } from '@/store/chromecast/selectors';
import {
  type CastTrack,
  type CastTrackMenuData,
  ChromecastTrackTypes,
} from '@/store/chromecast/types';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import type { ValueOf } from '@/utils/valueOf';
import { useOnSessionEnd } from '../useOnSessionEnd';
import { AnimatedMenu, EMenuPositions } from './AnimatedMenu';
import { ArrowRow, TickableRow } from './rows';
import { styles } from './styles';

/**
 * These values also become part of the analytics event names, so changing one changes what is
 * tracked.
 */
const PlayerMenus = { SETTINGS: 'settings', AUDIO: 'audio', SUBTITLES: 'subtitles' } as const;
type PlayerMenus = ValueOf<typeof PlayerMenus>;

interface PageProps {
  tracks: CastTrackMenuData;
  /**
   * Returns a press handler and changes nothing yet, so pages can call it while rendering.
   */
  setMenu: (menu: PlayerMenus) => () => void;
}

/**
 * A single audio track leaves nothing to choose, so that page needs two. One text track is enough,
 * because switching subtitles off is the other choice. With one of each, only the subtitles row
 * appears.
 */
export const getTrackChoices = ({ audioTracks, textTracks }: CastTrackMenuData) => ({
  showAudioMenu: audioTracks.length > 1,
  showTextMenu: textTracks.length > 0,
});

/**
 * The selected ids are not split by kind, so the type of each is looked up in tracksById. The
 * first match wins and an id without an entry is passed over. With no match the result is
 * undefined, and no track is ticked.
 */
const getActiveId = ({ selectedTracks, tracksById }: CastTrackMenuData, type: string) =>
  selectedTracks.find(id => tracksById[id]?.type === type);

const getTitle = ({ name }: CastTrack) => capitalise(name);

/** The audio and subtitle choices for the video on the receiver, shown in an action sheet. */
export function DeviceManagerMenu({ onPressClose }: Pick<ActionSheetContentProps, 'onPressClose'>) {
  useOnSessionEnd(onPressClose);
  const tracks = useAppSelector(state => getChromecastState(state).trackMenuData);
  const [currentMenu, setCurrentMenu] = useState<PlayerMenus>(PlayerMenus.SETTINGS);
  // CENTER makes settings appear without a slide when the sheet opens. After the first change of
  // page this stays LEFT, so on the way back settings comes in from the side opposite to the one
  // the other pages use.
  const [settingsPosition, setSettingsPosition] = useState<EMenuPositions>(EMenuPositions.CENTER);

  const setMenu = (menu: PlayerMenus) => () => {
    setCurrentMenu(menu);
    setSettingsPosition(EMenuPositions.LEFT);
    // Going back to settings is not tracked; opening the audio page sends
    // chromecast.expanded.settings.audioPressed.
    if (menu !== PlayerMenus.SETTINGS)
      Analytics.track(`chromecast.expanded.settings.${menu}Pressed`);
  };

  const page = { tracks, setMenu };
  // Only the current page is mounted. Changing menu therefore unmounts one AnimatedMenu and mounts
  // another, which is what starts the slide.
  return (
    <View style={styles.panel}>
      {currentMenu === PlayerMenus.SETTINGS && <SettingsMenu {...page} from={settingsPosition} />}
      {currentMenu === PlayerMenus.AUDIO && <AudioMenu {...page} />}
      {currentMenu === PlayerMenus.SUBTITLES && <TextMenu {...page} />}
    </View>
  );
}

/**
 * The rows follow the store, so one can come or go while the page is open if the tracks change.
 */
function SettingsMenu({ tracks, setMenu, from }: PageProps & { from: EMenuPositions }) {
  const { showAudioMenu, showTextMenu } = getTrackChoices(tracks);
  return (
    <AnimatedMenu title={getLabel('settings')} from={from}>
      {showAudioMenu && <ArrowRow title={getLabel('audio')} onPress={setMenu(PlayerMenus.AUDIO)} />}
      {showTextMenu && (
        <ArrowRow title={getLabel('subtitles')} onPress={setMenu(PlayerMenus.SUBTITLES)} />
      )}
    </AnimatedMenu>
  );
}

/**
 * No from is passed, so the page enters from the default side, RIGHT. The action takes a list of
 * ids, hence the array around the single one.
 */
function AudioMenu({ tracks, setMenu }: PageProps) {
  const dispatch = useAppDispatch();
  const activeId = getActiveId(tracks, ChromecastTrackTypes.AUDIO);
  return (
    <AnimatedMenu title={getLabel('audio')} onBack={setMenu(PlayerMenus.SETTINGS)} scrollable>
      {tracks.audioTracks.map(track => (
        <TickableRow
          key={track.id}
          title={getTitle(track)}
          isActive={track.id === activeId}
          onPress={() => dispatch(ChromecastControllerActions.setSelectedAudioTrack([track.id]))}
        />
      ))}
    </AnimatedMenu>
  );
}

function TextMenu({ tracks, setMenu }: PageProps) {
  const dispatch = useAppDispatch();
  // This id counts only while textTrackDisabled is false. Without that test in the rows, the off
  // row and a track could be ticked at the same time.
  const activeId = getActiveId(tracks, ChromecastTrackTypes.TEXT);
  return (
    <AnimatedMenu title={getLabel('subtitles')} onBack={setMenu(PlayerMenus.SETTINGS)} scrollable>
      <TickableRow
        title={getLabel('off')}
        isActive={tracks.textTrackDisabled}
        onPress={() => dispatch(ChromecastControllerActions.disableTextTrack())}
      />
      {tracks.textTracks.map(track => (
        <TickableRow
          key={track.id}
          title={getTitle(track)}
          isActive={!tracks.textTrackDisabled && track.id === activeId}
          onPress={() => dispatch(ChromecastControllerActions.setSelectedTextTrack([track.id]))}
        />
      ))}
    </AnimatedMenu>
  );
}
