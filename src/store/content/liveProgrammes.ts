/*
 * Applies programme updates to stored live events and returns only the events that changed, as new
 * objects. For each update it builds a list of languages in order of preference, then resolves
 * each text field against that list.
 */
import {
  type ContentItem,
  getLiveKeys,
  type LiveProgramme,
  type LocalisedProgramme,
  type LocalisedProgrammingInfo,
  type LocalisedText,
} from '@/api/contentModel';

function localiseProgramme(
  stored: LiveProgramme | undefined,
  update: LocalisedProgramme | undefined,
  languages: string[],
): LiveProgramme | undefined {
  // Without an update, the stored programme stays, in whatever language it was stored.
  if (!update) return stored;
  // Takes the first text that is neither missing nor empty, in the order of `languages`.
  const getText = (text?: LocalisedText) =>
    languages.map(language => text?.localisedValues?.[language]).find(Boolean);
  // The four text fields are set even when no text is found, so the previous programme's text
  // cannot remain beside the new times.
  return {
    ...stored,
    ...update,
    programme: getText(update.programme),
    episode: getText(update.episode),
    genre: getText(update.genre),
    description: getText(update.description),
  };
}

/** Returns the stored live channels with their current and next programme in one language. */
export function getLocalisedProgrammes(
  contents: Record<string, ContentItem>,
  programmingInfo: LocalisedProgrammingInfo[],
  preferredLocale?: string,
) {
  const updated: Record<string, ContentItem> = {};
  for (const { liveEventId, defaultLocale, currentProgramme, nextProgramme } of programmingInfo) {
    if (liveEventId === undefined) continue;
    const fallback = defaultLocale && `${defaultLocale.language}_${defaultLocale.region}`;
    // Drops a missing locale. `es_ES` with a default of `en` and `US` gives `['es_ES', 'en_US']`.
    const languages = [preferredLocale, fallback].flatMap(language => language || []);
    for (const key of getLiveKeys(liveEventId)) {
      const item = contents[key];
      const stored = item?.programmingInfo;
      // Skips events that are not stored or have no channel.
      if (!item || !stored?.channelId) continue;
      updated[key] = {
        ...item,
        programmingInfo: {
          ...stored,
          currentProgramme: localiseProgramme(stored.currentProgramme, currentProgramme, languages),
          nextProgramme: localiseProgramme(stored.nextProgramme, nextProgramme, languages),
        },
      };
    }
  }
  return updated;
}
