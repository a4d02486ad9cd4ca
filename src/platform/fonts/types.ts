/** Registers the font at the URL under the family name. Rejects when it fails to load. */
export type LoadFont = (family: string, url: string) => Promise<void>;
