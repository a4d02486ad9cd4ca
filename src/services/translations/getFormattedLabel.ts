export type LabelParams = Readonly<Record<string, unknown>>;

/** Replaces the first {{name}} of each param. A replacer function keeps "$&" in a value literal. */
export const getFormattedLabel = (text: string, params: LabelParams) =>
  Object.entries(params).reduce(
    (filled, [name, value]) => filled.replace(`{{${name}}}`, () => String(value)),
    text,
  );
