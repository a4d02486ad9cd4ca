import type { LoadFont } from './types';

// Without a fallback face, a font that fails to load would render in the browser's serif default.
const FALLBACK_FONTS = ['Roboto', 'Helvetica Neue', 'Arial', 'Liberation Sans', 'DejaVu Sans'];
const local = FALLBACK_FONTS.map(name => `local("${name}")`).join(', ');

const families = new Set<string>();

export const loadFont: LoadFont = async (family, url) => {
  // The last face added to a family wins, so the fallback is added first.
  if (!families.has(family)) document.fonts.add(new FontFace(family, local));
  families.add(family);

  const face = new FontFace(family, `url("${new URL(url).href}")`, { display: 'block' });
  document.fonts.add(face);
  try {
    await face.load();
  } catch (error) {
    document.fonts.delete(face);
    throw error;
  }
};
