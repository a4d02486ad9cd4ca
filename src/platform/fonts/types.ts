/** Makes the font of an address known under its family name. Rejects when it cannot be had. */
export type LoadFont = (family: string, url: string) => Promise<void>;
