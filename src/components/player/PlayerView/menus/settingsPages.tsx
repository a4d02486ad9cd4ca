/*
 * Holds the pages that the menu panel shows for settings, subtitles, audio, speed and information.
 * The settings page links to the others through onOpen, and displays the current choice beside
 * each link. Tracks come from the playback state and are changed through the engine, while speed
 * and annotations are kept in the player's choices. The option pages apply a choice first and then
 * call onDone, which closes the whole menu instead of going back.
 */
import { StyleSheet, View } from 'react-native';
import type { MediaTrack } from '@/platform/videoEngine/types';
import { colors } from '../design';
import { type Player, usePlaybackState, usePlayer } from '../PlayerContext';
import { PlayerText } from '../PlayerText';
import { LinkRow, OptionRow, SwitchRow } from './rows';
import { MENU_TITLES, type MenuName } from './titles';
import { getTrackName } from './trackName';

/**
 * The speed page ticks a rate by strict equality, so a current rate outside this list leaves no
 * option selected.
 */
const RATES = [0.5, 0.75, 1, 1.25, 1.5, 2];

interface PageProps {
  onOpen(page: MenuName): void;
  onDone(): void;
}

/**
 * The left-to-right marks keep the number and the sign in order inside right-to-left text. An
 * empty language code falls through to the locale, and then to the runtime's default. For German,
 * 1.5 becomes "1,5×".
 */
const formatRate = (rate: number, { translations, locale }: Player) =>
  `\u200E${rate.toLocaleString(translations.player_language_iso_code || locale || undefined)}×\u200E`;

export function SettingsPage({ onOpen }: PageProps) {
  const player = usePlayer();
  const { translations, annotations, choices, emit } = player;
  const textTracks = usePlaybackState(state => state.textTracks);
  const textTrackId = usePlaybackState(state => state.textTrackId);
  const audioTracks = usePlaybackState(state => state.audioTracks);
  const audioTrackId = usePlaybackState(state => state.audioTrackId);
  const isLive = usePlaybackState(state => state.isLive);

  // Gives undefined when no track has the id, including a null id. The subtitles row then shows
  // its "off" text, and the audio row shows no value.
  function nameOf(tracks: readonly MediaTrack[], id: string | null) {
    const track = tracks.find(it => it.id === id);
    return track && getTrackName(track, translations);
  }

  const link = (page: MenuName) => ({
    label: translations[MENU_TITLES[page]],
    onPress: () => onOpen(page),
  });

  function toggleAnnotations() {
    // Computed once, so that the stored choice and the emitted event carry the same value; choices
    // still holds the old one during this call.
    const isOn = !choices.showsAnnotations;
    choices.change({ showsAnnotations: isOn });
    emit('onAnnotationsSwitchToggled', { isOn });
  }

  const subtitles =
    nameOf(textTracks, textTrackId) ?? translations.player_settings_subtitles_selection_off;
  // A single subtitle track is enough for a link, because "off" is the second option, whereas
  // audio needs two tracks to offer a choice. Live streams get no speed link, and the annotations
  // switch needs at least one annotation.
  return (
    <>
      {textTracks.length > 0 && (
        <LinkRow icon="Subtitles" value={subtitles} {...link('subtitles')} />
      )}
      {audioTracks.length > 1 && (
        <LinkRow icon="Speaker" value={nameOf(audioTracks, audioTrackId)} {...link('audio')} />
      )}
      {!isLive && (
        <LinkRow icon="Speed" value={formatRate(choices.rate, player)} {...link('speed')} />
      )}
      {!!annotations?.length && (
        <SwitchRow
          icon="Chapters"
          label={translations.player_settings_annotations_title}
          isOn={choices.showsAnnotations}
          onPress={toggleAnnotations}
        />
      )}
      <LinkRow icon="Info" {...link('information')} />
    </>
  );
}

export function SubtitlesPage({ onDone }: PageProps) {
  const { playback, translations, emit } = usePlayer();
  const tracks = usePlaybackState(state => state.textTracks);
  const selectedId = usePlaybackState(state => state.textTrackId);

  // Called without a track for the "off" option, which sends null both as the engine's track id
  // and as the event's language.
  function select(track?: MediaTrack) {
    playback.engine.current?.selectTextTrack(track?.id ?? null);
    emit('onSubtitleTrackChanged', { language: track?.language ?? null });
    onDone();
  }

  return (
    <View role="radiogroup">
      <OptionRow
        label={translations.player_settings_subtitles_selection_off}
        isSelected={selectedId === null}
        onPress={() => select()}
      />
      {tracks.map(track => (
        <OptionRow
          key={track.id}
          label={getTrackName(track, translations)}
          isSelected={track.id === selectedId}
          onPress={() => select(track)}
        />
      ))}
    </View>
  );
}

export function AudioPage({ onDone }: PageProps) {
  const { playback, translations, emit } = usePlayer();
  const tracks = usePlaybackState(state => state.audioTracks);
  const selectedId = usePlaybackState(state => state.audioTrackId);

  function select({ id, language }: MediaTrack) {
    // Pressing the current track closes the menu without switching or emitting an event.
    if (id !== selectedId) {
      playback.engine.current?.selectAudioTrack(id);
      emit('onAudioTrackChanged', { language });
    }
    onDone();
  }

  return (
    <View role="radiogroup">
      {tracks.map(track => (
        <OptionRow
          key={track.id}
          label={getTrackName(track, translations)}
          isSelected={track.id === selectedId}
          onPress={() => select(track)}
        />
      ))}
    </View>
  );
}

export function SpeedPage({ onDone }: PageProps) {
  const player = usePlayer();
  const { choices } = player;

  function select(rate: number) {
    // The engine is not touched here: the rate is only written to the player's choices, from which
    // the ticked option is also read.
    choices.change({ rate });
    onDone();
  }

  return (
    <View role="radiogroup">
      {RATES.map(rate => (
        <OptionRow
          key={rate}
          label={formatRate(rate, player)}
          isSelected={rate === choices.rate}
          onPress={() => select(rate)}
        />
      ))}
    </View>
  );
}

export function InformationPage() {
  const { source, partialVideoInformation, translations } = usePlayer();
  // The title uses || so that an empty one also falls back to the partial information, and a
  // missing or empty description shows the "unknown" text.
  return (
    <View style={styles.information}>
      <PlayerText variant="title">
        {source?.titleInfo.title || source?.partialVideoInformation.title}
      </PlayerText>
      <PlayerText style={styles.description}>
        {partialVideoInformation.description || translations.player_lang_unknown}
      </PlayerText>
    </View>
  );
}

const styles = StyleSheet.create({
  information: { padding: 16, gap: 8, alignItems: 'flex-start' },
  description: { color: colors.dimText, lineHeight: 21 },
});
