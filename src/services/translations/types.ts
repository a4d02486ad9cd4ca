/** Strings by label key, in one language. */
export type LabelMap = Readonly<Record<string, string>>;

/** Language keys have an underscore: "en_US". */
export interface TranslationsDocument {
  default_locale: string;
  selected_locale: string;
  translations: Readonly<Record<string, LabelMap>>;
}
