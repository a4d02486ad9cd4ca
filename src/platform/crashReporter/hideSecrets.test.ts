import { cleanBreadcrumb, hideSecrets } from './hideSecrets';

const JWT = 'eyJhbGciOiJIUzI1NiJ9.eyJzdWIiOiJ1MSJ9.c2lnbmF0dXJl';

test.each([
  [
    { headers: { Authorization: `Bearer ${JWT}` } },
    { headers: { Authorization: 'Bearer [hidden]' } },
  ],
  [{ refreshToken: 'abc123' }, { refreshToken: '[hidden]' }],
  [{ refreshToken: 'HAS TOKEN' }, { refreshToken: 'HAS TOKEN' }],
  [{ 'x-api-key': 'abcd****' }, { 'x-api-key': 'abcd****' }],
  [{ 'x-api-key': 'abcde****' }, { 'x-api-key': '[hidden]' }],
  [{ url: 'http://chat/?jwt=abc&room=7' }, { url: 'http://chat/?jwt=[hidden]&room=7' }],
  [
    { response: '{"accessToken":"abc","status":401}' },
    { response: '{"accessToken":"[hidden]","status":401}' },
  ],
  [{ values: [{ value: `Refused ${JWT}` }] }, { values: [{ value: 'Refused [hidden]' }] }],
  [{ url: 'http://backend/token/refresh' }, { url: 'http://backend/token/refresh' }],
])('%j is reported as %j', (report, cleaned) => {
  expect(hideSecrets(report)).toEqual(cleaned);
});

test('masks a copy and leaves the original unchanged, even with circular references', () => {
  const session: { refreshToken: string; self?: object } = { refreshToken: 'abc123' };
  session.self = session;
  const { data } = hideSecrets({ data: session });
  expect(data).toMatchObject({ refreshToken: '[hidden]', self: { refreshToken: '[hidden]' } });
  expect(session.refreshToken).toBe('abc123');
});

test('a breadcrumb keeps no signed URL of a stream', () => {
  const url = 'https://cdn.example/match.m3u8';
  const request = { category: 'xhr', data: { url: `${url}?hdnts=exp~hmac`, status_code: 200 } };
  expect(cleanBreadcrumb(request)).toEqual({ category: 'xhr', data: { url, status_code: 200 } });
});
