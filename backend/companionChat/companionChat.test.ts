/** @jest-environment node */
import { settings } from '@/config/settings';
import { jwt } from '@/platform/jwt';

test('the chat takes the tokens that the app signs, and no others', async () => {
  const { url, secret } = settings.companionChat;
  const statusFor = async (body: string) =>
    (await fetch(`${url}/api/validate-token`, { method: 'POST', body })).status;
  const claims = { iss: 'fenwick-caldra', sub: 'user-1' };

  expect(await statusFor(await jwt.sign(claims, secret))).toBe(200);
  expect(await statusFor(await jwt.sign(claims, 'another secret'))).toBe(403);
  expect(await statusFor('no token')).toBe(403);
});
