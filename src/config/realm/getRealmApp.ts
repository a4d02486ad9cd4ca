import apps from './apps.json';

const DEFAULT_REALM = 'vlk.ostrel';

const isListed = (realm: string): realm is keyof typeof apps => Object.hasOwn(apps, realm);

/**
 * Returns the identity of a realm's app; app.config.js builds the native projects from the same
 * file. Only a browser can run an unlisted realm, and it then uses the default one's.
 */
export function getRealmApp(requested: string) {
  const realm = isListed(requested) ? requested : DEFAULT_REALM;
  return { realm, ...apps[realm] };
}
