import type { LabelKey } from './en_US';
import { getFormattedLabel, type LabelParams } from './getFormattedLabel';
import { selectedLanguage } from './selectedLanguage';
import type { LabelMap } from './types';

/** Rendered in place of a missing label, so that gaps are visible. */
export const missingLabel = (key: string) => `__##${key}##__`;

let fallbackLabels: LabelMap = {};

/** Sets the labels to use where the backend supplies none. */
export function setFallbackLabels(labels: LabelMap) {
  fallbackLabels = labels;
}

function findLabel(key: string) {
  const { translations } = selectedLanguage();
  // The server chooses some keys, so inherited properties such as "constructor" must not match.
  return [translations, fallbackLabels].find(labels => Object.hasOwn(labels, key))?.[key];
}

/** For keys that arrive in a response. A key written in the code goes through `getLabel`. */
export const getServerLabel = (key: string, params: LabelParams = {}) =>
  getFormattedLabel(findLabel(key) ?? missingLabel(key), params);

/** An empty label counts as missing here. */
export const hasServerLabel = (key: string) => Boolean(findLabel(key));

export const getLabel: (key: LabelKey, params?: LabelParams) => string = getServerLabel;
export const hasLabel: (key: LabelKey) => boolean = hasServerLabel;
