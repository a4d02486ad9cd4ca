import type { ImageSourcePropType } from 'react-native';

/** `@realm` is the folder of the build's realm in public/realms, so no other realm's is bundled. */
export const realmLogos: Record<'logo' | 'largeLogo', ImageSourcePropType> = {
  logo: require('@realm/logo.png'),
  largeLogo: require('@realm/largeLogo.png'),
};
