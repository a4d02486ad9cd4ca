import {
  type ContentItem,
  getLiveKey,
  type LiveProgramme,
  type LocalisedProgramme,
  type LocalisedProgrammingInfo,
  type LocalisedText,
} from '@/api/contentModel';

function localised(
  stored: LiveProgramme | undefined,
  news: LocalisedProgramme | undefined,
  languages: string[],
): LiveProgramme | undefined {
  if (!news) return stored;
  const textOf = (text?: LocalisedText) =>
    languages.map(language => text?.localisedValues?.[language]).find(Boolean);
  return {
    ...stored,
    ...news,
    programme: textOf(news.programme),
    episode: textOf(news.episode),
    genre: textOf(news.genre),
    description: textOf(news.description),
  };
}

/** The stored live channels with what they show now and next, in one language. */
export function getLocalisedProgrammes(
  contents: Record<string, ContentItem>,
  programmingInfo: LocalisedProgrammingInfo[],
  preferredLocale?: string,
) {
  const updated: Record<string, ContentItem> = {};
  for (const { liveEventId, defaultLocale, currentProgramme, nextProgramme } of programmingInfo) {
    const key = getLiveKey(liveEventId);
    const item = contents[key];
    const stored = item?.programmingInfo;
    if (!item || !stored?.channelId) continue;
    const fallback = `${defaultLocale.language}_${defaultLocale.region}`;
    const languages = [preferredLocale || fallback, fallback];
    updated[key] = {
      ...item,
      programmingInfo: {
        ...stored,
        currentProgramme: localised(stored.currentProgramme, currentProgramme, languages),
        nextProgramme: localised(stored.nextProgramme, nextProgramme, languages),
      },
    };
  }
  return updated;
}
