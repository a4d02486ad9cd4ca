/*
 * Runs `setup` against real service objects from the test set-up, with a realm document and a
 * stored switch chosen by each test. The flags live in one module-level object, so changes made by
 * one test are still there in the next.
 */
import { builtInRealmDocument } from '@/config/realm';
import { DependencyManager, StorageKeys } from '@/services/dependencyManager';
import { setupServices } from '@/testing/setupServices';
import { SupportedFeatures } from '.';

async function setupWith(storedAuthflow: string, enableNewAuthflow: 'ENABLED' | 'DISABLED') {
  await setupServices();
  const services = DependencyManager.getInstance();
  await services?.storageService.set(StorageKeys.NEW_AUTHFLOW, storedAuthflow);
  await services?.realmService.processRawData({
    ...builtInRealmDocument,
    epgMatrix: 'ENABLED',
    settings: { LUMO: 'ENABLED' },
    appSettings: { ANDROID: { enableNewAuthflow } },
    authenticationProviders: [
      { name: 'ID', order: 0, fields: [] },
      { name: 'APPLE_ID', order: 1, fields: [] },
    ],
  });
  await SupportedFeatures.setup();
}

test('realm flags are off before the set-up, and follow the realm document after it', async () => {
  // The copy is needed because `setup` changes `config` in place. Comparing with the whole copy
  // afterwards also proves that no flag beyond the three listed has moved.
  const before = { ...SupportedFeatures.config };
  expect(before).toMatchObject({ enableNewAuthflow: false, enableLUMOOverlay: false });
  await setupWith('', 'ENABLED');
  expect(SupportedFeatures.config).toEqual({
    ...before,
    enableAccountLinking: true,
    enableLUMOOverlay: true,
    enableNewAuthflow: true,
  });
});

// The third row shows that a stored text other than "true" turns the flow off, even where the
// realm enables it.
test.each([
  ['true', 'DISABLED', true],
  ['false', 'ENABLED', false],
  ['yes', 'ENABLED', false],
] as const)(
  'the stored auth flow switch %p overrides the realm (%s)',
  async (stored, realm, on) => {
    await setupWith(stored, realm);
    expect(SupportedFeatures.config.enableNewAuthflow).toBe(on);
  },
);
