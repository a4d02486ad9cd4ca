const { existsSync } = require('node:fs');
const { resolve } = require('node:path');
const { realms } = require('../../src/config/realm/realms');
const { root } = require('./buildSettings');

const FIELDS = ['name', 'id', 'scheme', 'domain', 'linkDomain', 'iconColor'];
const IMAGES = ['icon.png', 'mark.png', 'notificationIcon.png', 'logo.png', 'largeLogo.png'];

/**
 * Returns the identity of a realm's app; `image` resolves the name of one of its images. Throws if
 * a field or an image is missing, since Expo would use a default or fail without naming the realm.
 */
function getRealmApp(realm, listedRealms = realms) {
  if (!Object.hasOwn(listedRealms, realm)) {
    throw new Error(
      `EXPO_PUBLIC_VELK_REALM is "${realm}", which src/config/realm/realms.js lacks.`,
    );
  }
  const app = listedRealms[realm];
  const image = name => `./public/realms/${realm}/${name}`;
  const missing = [
    ...FIELDS.filter(name => !app[name]).map(name => `"${name}" in src/config/realm/realms.js`),
    ...IMAGES.map(image).filter(path => !existsSync(resolve(root, path))),
  ];
  if (missing.length > 0) throw new Error([`The realm ${realm} lacks:`, ...missing].join('\n  '));
  return { ...app, image };
}

module.exports = { getRealmApp };
