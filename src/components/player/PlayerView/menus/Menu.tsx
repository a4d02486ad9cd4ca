/*
 * Draws one menu at a time as a dialog, starting from the page the caller names. Menu keeps the
 * name in state and keys Panel by it, so a different menu mounts a new Panel with its own page
 * state. Panel begins on that first page, and a page's onOpen switches to another one, while the
 * back button returns to the first. Closing goes through onClose, which the caller must answer by
 * setting name to undefined, since nothing here hides the menu by itself.
 */
import { useState } from 'react';
import { Pressable, ScrollView, StyleSheet, View } from 'react-native';
import { useCloseOnBack } from '@/components/hooks/useCloseOnBack';
import { useFocusOnMount } from '@/components/hooks/useFocusOnMount';
import { getLabel } from '@/services/translations';
import { IconButton } from '../buttons';
import { colors, MENU_WIDTH, toPadding } from '../design';
import { Fade } from '../Fade';
import { usePlayer } from '../PlayerContext';
import { PlayerText } from '../PlayerText';
import { PlaylistPage } from './PlaylistPage';
import {
  AudioPage,
  InformationPage,
  SettingsPage,
  SpeedPage,
  SubtitlesPage,
} from './settingsPages';
import { MENU_TITLES, type MenuName } from './titles';

/**
 * There is no playlist entry, so Panel has to handle that name before it looks a page up here. Any
 * other name added to MENU_TITLES needs a page in this table.
 */
const PAGES = {
  settings: SettingsPage,
  subtitles: SubtitlesPage,
  audio: AudioPage,
  speed: SpeedPage,
  information: InformationPage,
};

interface Props {
  /** The menu to open; it can lead to others. */
  name: MenuName | undefined;
  /**
   * Runs for the close button, the backdrop and the back action, and is also what pages receive as
   * onDone.
   */
  onClose(): void;
}

/** A panel at the side of the video, or over all of it where the player is small. */
export function Menu({ name, onClose }: Props) {
  // The last menu stays rendered while it fades out.
  const [shown, setShown] = useState(name);
  // Setting state while rendering makes React render again at once, so the old panel is not
  // painted under the new name. An undefined name is skipped, which keeps the last value for the
  // fade.
  if (name && name !== shown) setShown(name);

  useCloseOnBack(name !== undefined, onClose);

  return (
    <Fade visible={name !== undefined}>
      {shown && <Panel key={shown} firstPage={shown} onClose={onClose} />}
    </Fade>
  );
}

function Panel({ firstPage, onClose }: { firstPage: MenuName; onClose(): void }) {
  const { translations, safeArea, isCompact } = usePlayer();
  const [page, setPage] = useState(firstPage);
  const title = translations[MENU_TITLES[page]];
  const dialog = useFocusOnMount();
  // The panel's end side is left or right depending on the writing direction, so the larger inset
  // is used for both. With insets of 44 and 0, the panel grows by 44 and pads its end by 44,
  // leaving MENU_WIDTH for the content.
  const endInset = Math.max(safeArea.left, safeArea.right);

  return (
    <View style={styles.layer}>
      {!isCompact && (
        <Pressable style={styles.backdrop} onPress={onClose} aria-hidden tabIndex={-1} />
      )}
      <View
        ref={dialog}
        tabIndex={-1}
        role="dialog"
        aria-label={title}
        style={[
          styles.panel,
          isCompact
            ? [styles.fill, toPadding(safeArea)]
            : {
                width: MENU_WIDTH + endInset,
                paddingEnd: endInset,
                paddingTop: safeArea.top,
                paddingBottom: safeArea.bottom,
              },
        ]}
      >
        <View style={[styles.header, !isCompact && styles.tallHeader]}>
          {page !== firstPage && (
            <IconButton
              icon="ArrowLeft"
              iconSize={20}
              label={getLabel('back')}
              style={styles.back}
              onPress={() => setPage(firstPage)}
            />
          )}
          <View style={styles.title}>
            <PlayerText variant="title" role="heading" numberOfLines={1}>
              {title}
            </PlayerText>
          </View>
          <IconButton icon="Close" iconSize={20} label={getLabel('close')} onPress={onClose} />
        </View>
        {/* The first page stays mounted, so that the focus can return to the row that was pressed. */}
        {[...new Set([firstPage, page])].map(name => {
          // The playlist is a virtualized list that scrolls by itself, so it must not be wrapped
          // in the ScrollView below. The Set above yields one entry while page equals firstPage,
          // which avoids a duplicate key.
          if (name === 'playlist') return <PlaylistPage key={name} onDone={onClose} />;
          const Page = PAGES[name];
          return (
            <ScrollView
              key={name}
              nestedScrollEnabled
              persistentScrollbar
              style={name !== page && styles.hidden}
            >
              <Page onOpen={setPage} onDone={onClose} />
            </ScrollView>
          );
        })}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  layer: { flex: 1, flexDirection: 'row' },
  fill: { flex: 1 },
  backdrop: { flex: 1, cursor: 'auto', backgroundColor: 'rgba(0,0,0,0.25)' },
  panel: { backgroundColor: colors.panel },
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingEnd: 4,
    borderBottomWidth: 1,
    borderBottomColor: colors.highlight,
  },
  tallHeader: { height: 56 },
  back: { marginStart: 4, marginEnd: -16 },
  hidden: { display: 'none' },
  title: { flex: 1, alignItems: 'flex-start', paddingStart: 16 },
});
