/** @jest-environment node */
import { settings } from '@/config/settings';
import { jwt } from '@/platform/jwt';

// The token itself is the request body, not a field in a JSON object.
test('the chat accepts only tokens signed with the shared secret', async () => {
  const { url, secret } = settings.companionChat;
  const getStatus = async (body: string) =>
    (await fetch(`${url}/api/validate-token`, { method: 'POST', body })).status;
  const claims = { iss: 'fenwick-caldra', sub: 'user-1' };

  expect(await getStatus(await jwt.sign(claims, secret))).toBe(200);
  // The claims are the same as above, so only the signature can cause the refusal.
  expect(await getStatus(await jwt.sign(claims, 'another secret'))).toBe(403);
  expect(await getStatus('no token')).toBe(403);
});
