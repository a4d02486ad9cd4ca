/** Reversible, and without dots, slashes or capitals, which some file systems do not tell apart. */
const escapeName = (name: string) =>
  name.replace(/[^a-z0-9]/g, character => `_${character.charCodeAt(0).toString(16)}_`);

export const getKey = (id: string) => `download-${escapeName(id)}`;
export const getPosterName = (id: string) => `${getKey(id)}.poster.jpg`;
export const getSubtitleName = (id: string, language: string) =>
  `${getKey(id)}.${escapeName(language)}.txt`;
