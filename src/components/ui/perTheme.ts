import type { RealmTheme } from '@/services/realm';

/** Builds a style sheet once per theme, for components that re-render many times a second. */
export function perTheme<Styles>(build: (theme: RealmTheme) => Styles) {
  const built = new WeakMap<RealmTheme, Styles>();
  return (theme: RealmTheme) => {
    const styles = built.get(theme) ?? build(theme);
    built.set(theme, styles);
    return styles;
  };
}
