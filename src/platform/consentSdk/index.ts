import { vendorModule } from '@/platform/vendorModule';
import type { LoadConsentSdk } from './types';

const adapter = vendorModule(() => import('./adapter.oneTrust'));

export const loadConsentSdk: LoadConsentSdk = async () => (await adapter.load()).consentSdk;
