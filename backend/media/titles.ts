import type { PictureKind } from '../pictures/kinds';

/** What can truly be played. The folders are those of media/files. */
interface Title {
  id: number;
  folder: string;
  title: string;
  description: string;
  picture: PictureKind;
}

export const films: Title[] = [
  {
    id: 1001,
    folder: 'long-light',
    title: 'The Long Light',
    description: 'Eleven mornings on one ridge, and the minute of sun that all of them waited for.',
    picture: 'mountains',
  },
  {
    id: 1002,
    folder: 'signal-fires',
    title: 'Signal Fires',
    description: 'A harbour town, one night, and two people who each saw a different light.',
    picture: 'drama',
  },
];

export const channels: Title[] = [
  {
    id: 2001,
    folder: 'channel',
    title: 'Ostrel One',
    description: 'Sport and news around the clock.',
    picture: 'stadium',
  },
];
