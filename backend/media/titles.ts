/*
 * Lists the films that have encoded media, with the texts and the image kind to present them.
 */
import type { ImageKind } from '../images/kinds';

/** A title that has real media in a folder of media/files. */
interface Title {
  id: number;
  /**
   * Equals the film's `name` in make.ts, which writes to a folder of that name.
   */
  folder: string;
  title: string;
  description: string;
  image: ImageKind;
}

export const films: Title[] = [
  {
    id: 1001,
    folder: 'long-light',
    title: 'The Long Light',
    description: 'Eleven mornings on one ridge, and the minute of sun that all of them waited for.',
    image: 'mountains',
  },
  {
    id: 1002,
    folder: 'signal-fires',
    title: 'Signal Fires',
    description: 'A harbour town, one night, and two people who each saw a different light.',
    image: 'drama',
  },
];
