import { getRealmConfig } from '@/config/build';
import type { realmLogos as deviceLogos } from './realmLogos';

// The URL can choose the realm, so the logos are static files instead of part of the bundle.
const { realm } = getRealmConfig();
const folder = `${process.env.EXPO_BASE_URL ?? ''}/realms/${realm}`;

export const realmLogos: typeof deviceLogos = {
  logo: { uri: `${folder}/logo.png` },
  largeLogo: { uri: `${folder}/largeLogo.png` },
};
