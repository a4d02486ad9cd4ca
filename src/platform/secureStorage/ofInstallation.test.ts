import { scriptedStorage } from '@/platform/storage/scripted';
import { ofInstallation } from './ofInstallation';

test('secrets outlive a start of the app, not its deletion', async () => {
  const [keyStore, texts] = [scriptedStorage(), scriptedStorage()];
  const first = ofInstallation(keyStore, texts);
  await Promise.all([first.set('authToken', 'access'), first.set('refresh', 'renewal')]);

  const afterStart = ofInstallation(keyStore, texts);
  expect(await afterStart.get('authToken')).toBe('access');
  expect(await afterStart.get('refresh')).toBe('renewal');

  texts.entries.clear();
  expect(await ofInstallation(keyStore, texts).get('authToken')).toBeNull();
});
