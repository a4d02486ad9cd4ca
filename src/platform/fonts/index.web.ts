import type { LoadFont } from './types';

// Where a font cannot be had, text would else be drawn in the browser's own, with serifs.
const STAND_INS = ['Roboto', 'Helvetica Neue', 'Arial', 'Liberation Sans', 'DejaVu Sans'];
const local = STAND_INS.map(name => `local("${name}")`).join(', ');

export const loadFont: LoadFont = async (family, url) => {
  const face = new FontFace(family, `url("${encodeURI(url)}"), ${local}`, { display: 'block' });
  document.fonts.add(face);
  await face.load();
};
