const apps = require('../../src/config/realm/apps.json');

/** Returns the identity of a realm's app; `image` resolves the name of one of its images. */
function getRealmApp(realm) {
  if (!Object.hasOwn(apps, realm)) {
    throw new Error(
      `EXPO_PUBLIC_VELK_REALM is "${realm}", which src/config/realm/apps.json lacks.`,
    );
  }
  return { ...apps[realm], image: name => `./public/realms/${realm}/${name}` };
}

module.exports = { getRealmApp };
