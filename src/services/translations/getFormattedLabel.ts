export type LabelParams = Readonly<Record<string, unknown>>;

/** Fills the first {{name}} of each param. What a param holds is taken literally. */
export const getFormattedLabel = (text: string, params: LabelParams) =>
  Object.entries(params).reduce(
    (filled, [name, value]) => filled.replace(`{{${name}}}`, () => String(value)),
    text,
  );
