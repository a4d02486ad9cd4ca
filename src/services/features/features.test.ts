import { wire } from '@/app/wiring';
import { builtInRealmDocument } from '@/config/realm';
import { DependencyManager, StorageKeys } from '@/services/dependencyManager';
import { SupportedFeatures } from '.';

wire();

async function setupWith(storedAuthflow: string, enableNewAuthflow: 'ENABLED' | 'DISABLED') {
  await DependencyManager.setup();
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

test('what the realm decides is off until the set-up, and follows its document after it', async () => {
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

test.each([
  ['true', 'DISABLED', true],
  ['false', 'ENABLED', false],
  ['yes', 'ENABLED', false],
] as const)('the switch %p on the device outranks the realm (%s)', async (stored, realm, on) => {
  await setupWith(stored, realm);
  expect(SupportedFeatures.config.enableNewAuthflow).toBe(on);
});
