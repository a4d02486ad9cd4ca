import { vendorModule } from '@/platform/vendorModule';
import type { LoadPush } from './types';

const adapter = vendorModule(() => import('./adapter.firebase'));

export const loadPush: LoadPush = async () => (await adapter.load()).push;
