/*
 * Gives route modules one shape: viewers and context in, a domain's result out.
 */
import type { BackendContext, Domain } from '../../domain';
import type { Viewers } from '../viewers';

export type CatalogueRoutes = (viewers: Viewers, context: BackendContext) => ReturnType<Domain>;
