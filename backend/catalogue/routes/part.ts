import type { Domain, House } from '../../domain';
import type { Audience } from '../audience';

/** Some of the catalogue's routes. */
export type Part = (audience: Audience, house: House) => ReturnType<Domain>;
