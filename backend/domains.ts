import type { Domain } from './domain';
import { labels } from './labels/labels';
import { realms } from './realms/realms';

/** Everything that the backend answers. A new domain is a folder and a line here. */
export const domains: Domain[] = [realms, labels];
