import type { RealmTheme } from '@/services/realm';

/** Builds a style sheet once per theme, for components that re-render many times a second. */
export function perTheme<Styles>(build: (theme: RealmTheme) => Styles) {
  const cache = new WeakMap<RealmTheme, { fonts: RealmTheme['fonts']; styles: Styles }>();
  return (theme: RealmTheme) => {
    const cached = cache.get(theme);
    // A language change replaces the fonts inside the same theme object.
    if (cached?.fonts === theme.fonts) return cached.styles;
    const styles = build(theme);
    cache.set(theme, { fonts: theme.fonts, styles });
    return styles;
  };
}
