import { use } from 'react';
import { LabelsContext } from '@/components/contexts/LabelsContext';
import { getFormattedLabel, type LabelKey } from '@/services/translations';

export interface LabelEntry {
  key: LabelKey;
  /** The text to show, or the key when there is no translation. */
  value: string;
  /** The text before its placeholders are filled. */
  raw: string;
  hasTranslation: boolean;
}

/** Looks labels up in the host's dictionary. `params` holds the placeholder values by key. */
export function useLabels<Key extends LabelKey>(
  keys: readonly Key[],
  params?: Partial<Record<NoInfer<Key>, Record<string, string | number>>>,
) {
  const { labels } = use(LabelsContext);
  const lookUp = (key: Key): LabelEntry => {
    const raw = labels[key];
    return raw
      ? { key, raw, value: getFormattedLabel(raw, params?.[key] ?? {}), hasTranslation: true }
      : { key, raw: key, value: key, hasTranslation: false };
  };
  return Object.fromEntries(keys.map(key => [key, lookUp(key)])) as Record<Key, LabelEntry>;
}
