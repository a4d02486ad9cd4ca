const { existsSync } = require('node:fs');
const { resolve } = require('node:path');
const apps = require('../../src/config/realm/apps.json');
const { root } = require('./buildSettings');

const FIELDS = ['name', 'id', 'scheme', 'domain', 'linkDomain', 'iconColor'];
const IMAGES = ['icon.png', 'mark.png', 'notificationIcon.png', 'logo.png', 'largeLogo.png'];

/**
 * Returns the identity of a realm's app; `image` resolves the name of one of its images. Throws if
 * a field or an image is missing, since Expo would use a default or fail without naming the realm.
 */
function getRealmApp(realm, listedApps = apps) {
  if (!Object.hasOwn(listedApps, realm)) {
    throw new Error(
      `EXPO_PUBLIC_VELK_REALM is "${realm}", which src/config/realm/apps.json lacks.`,
    );
  }
  const app = listedApps[realm];
  const image = name => `./public/realms/${realm}/${name}`;
  const missing = [
    ...FIELDS.filter(name => !app[name]).map(name => `"${name}" in src/config/realm/apps.json`),
    ...IMAGES.map(image).filter(path => !existsSync(resolve(root, path))),
  ];
  if (missing.length > 0) throw new Error([`The realm ${realm} lacks:`, ...missing].join('\n  '));
  return { ...app, image };
}

module.exports = { getRealmApp };
