import type { BackendContext, Domain } from '../../domain';
import type { Audience } from '../audience';

/** Some of the catalogue's routes. */
export type Part = (audience: Audience, context: BackendContext) => ReturnType<Domain>;
