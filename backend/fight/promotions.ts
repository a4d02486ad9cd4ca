/*
 * Defines the two promotions and puts together the main card of a numbered night. A realm selects
 * its promotion, and getFightCard pairs that promotion's headliners for the night. roster.ts
 * builds its fighters from the same lists.
 */
import { getPairings } from '../catalogue/seeds/matches';

/** Name and ring name. */
type Headliner = readonly [string, string];

export interface Promotion {
  name: string;
  city: string;
  /** The number of the current fight night. */
  number: number;
  /**
   * The order matters: createRoster makes the first name the champion and the next ones ranks 1, 2
   * and so on. Names must be unique within a promotion, because bouts look fighters up by name.
   */
  men: readonly [Headliner, Headliner, ...Headliner[]];
  women: readonly [Headliner, Headliner, ...Headliner[]];
}

export const NORTH: Promotion = {
  name: 'Kest',
  city: 'the Ironworks',
  number: 62,
  men: [
    ['Dario Venn', 'the Accountant'],
    ['Maku Oden', 'Thunder Uncle'],
    ['Ilya Strand', 'the Tide'],
    ['Rafe Dolan-Vey', 'the Locksmith'],
    ['Bram Teller', 'Long Story'],
    ['Cato Brisk', 'Two Stairs'],
  ],
  women: [
    ['Sabel Rourke-Nin', 'Half Past'],
    ['Tess Okonjo-Bell', 'Sunday'],
    ['Petra Quillon', 'No Notes'],
    ['Juno Hask', 'the Kettle'],
    ['Anouk Farrow', 'the Draught'],
    ['Wren Adair-Sol', 'the Quiet One'],
  ],
};

export const SOUTH: Promotion = {
  name: 'Kest Sul',
  city: 'Arena do Cais',
  number: 27,
  men: [
    ['Tiago Serrafim', 'Meia-Noite'],
    ['Caio Brandário', 'Trovão'],
    ['Rui Castanhal', 'o Padeiro'],
    ['Benício Torga', 'Três Andares'],
    ['Davi Taborda-Luz', 'o Vizinho'],
    ['Nilo Samarra', 'Sem Sono'],
  ],
  women: [
    ['Luzia Pedrosa-Vale', 'a Professora'],
    ['Inês Maravila', 'Sem Pressa'],
    ['Dora Quintero-Sá', 'Maré Alta'],
    ['Alma Ferrugem', 'a Costureira'],
  ],
};

/**
 * Any other realm, or none, gets NORTH.
 */
export const getPromotion = (realm: unknown) => (realm === 'vlk.kestsul' ? SOUTH : NORTH);

/** The bouts of a fight night; women and men take turns at the top of the card. */
export function getFightCard({ men, women }: Promotion, number: number) {
  // Night 62 is even and puts the men on top, night 63 the women. The flattening goes one level
  // deep, so each pairing stays whole.
  const bouts = [getPairings(men, number), getPairings(women, number)];
  return (number % 2 === 0 ? bouts : bouts.reverse()).flat();
}
