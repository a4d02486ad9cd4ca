import { scriptedStorage } from '@/platform/storage/scripted';
import { scopeToInstallation } from './scopeToInstallation';

test('secrets survive a restart but not a reinstall', async () => {
  const [keyStore, plainStorage] = [scriptedStorage(), scriptedStorage()];
  const first = scopeToInstallation(keyStore, plainStorage);
  await Promise.all([first.set('authToken', 'access'), first.set('refresh', 'renewal')]);

  const afterRestart = scopeToInstallation(keyStore, plainStorage);
  expect(await afterRestart.get('authToken')).toBe('access');
  expect(await afterRestart.get('refresh')).toBe('renewal');

  plainStorage.entries.clear();
  expect(await scopeToInstallation(keyStore, plainStorage).get('authToken')).toBeNull();
});
