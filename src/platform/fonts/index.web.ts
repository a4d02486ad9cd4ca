import type { LoadFont } from './types';

// Where a font cannot be had, text would else be drawn in the browser's own, with serifs.
const STAND_INS = ['Roboto', 'Helvetica Neue', 'Arial', 'Liberation Sans', 'DejaVu Sans'];
const local = STAND_INS.map(name => `local("${name}")`).join(', ');

const families = new Set<string>();

export const loadFont: LoadFont = async (family, url) => {
  // The last face of a family is the one that counts, as long as it is there.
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
