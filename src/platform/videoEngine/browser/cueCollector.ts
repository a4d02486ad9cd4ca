import type shaka from 'shaka-player/dist/shaka-player.compiled-es2021';
import { type Cue, getCueText } from '../subtitles';

function getPlainText({ lineBreak, payload, nestedCues }: shaka.text.Cue): string {
  return lineBreak ? '\n' : payload + nestedCues.map(getPlainText).join('');
}

/** A container only groups cues, each of which has its own times. */
function flatten(cue: shaka.text.Cue): Cue[] {
  if (cue.isContainer) return cue.nestedCues.flatMap(flatten);
  return [{ start: cue.startTime, end: cue.endTime, text: getPlainText(cue).trim() }];
}

/** A text displayer that renders nothing and keeps the in-stream cues for the player view. */
export function createCueCollector(onChange: () => void) {
  let cues: Cue[] = [];
  let isVisible = false;

  const displayer: shaka.extern.TextDisplayer = {
    append(added) {
      cues = [...cues, ...added.flatMap(flatten)];
      onChange();
    },
    remove(from, to) {
      cues = cues.filter(({ start, end }) => end <= from || start >= to);
      return true;
    },
    isTextVisible: () => isVisible,
    setTextVisibility(visible) {
      isVisible = visible;
    },
    configure() {},
    setTextLanguage() {},
    async destroy() {
      cues = [];
    },
  };
  return { displayer, getText: (position: number) => getCueText(cues, position) };
}
