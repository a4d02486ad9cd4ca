import type { CallToAction } from '../../api/contentModel';
import { hook } from '../../services/hook';

type Target = NonNullable<CallToAction['link']['event']>;

/** Hands the item to the device that is being cast to. Answers whether it goes there. */
export const startChromeCast = hook((_target: Target) => false);
