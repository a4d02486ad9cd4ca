import { readRedirect } from './readRedirect';

const PLAIN = 'https://id.example/authorise?client_id=app';
const STRICT = `${PLAIN}&redirect_uri=${encodeURIComponent('https://app.example/done')}&state=s1`;

test.each([
  [PLAIN, 'https://any.example/?code=a%2Fb=#x', 'a/b='],
  [PLAIN, 'https://any.example/?code=', ''],
  [PLAIN, 'https://any.example/?code', undefined],
  [PLAIN, 'https://any.example/?code=a&code=b', undefined],
  [STRICT, 'https://APP.example/done/?state=s1&code=a', 'a'],
  [STRICT, 'https://app.example/done?state=s2&code=a', undefined],
  [STRICT, 'https://app.example/done?code=a', undefined],
  [STRICT, 'https://app.example/done/more?state=s1&code=a', undefined],
  [STRICT, 'https://app.example.evil.example/done?state=s1&code=a', undefined],
])('for %s, the page %s gives the code %p', (link, url, code) => {
  expect(readRedirect(url, link).code).toBe(code);
});

test('an error is described without its secrets', () => {
  const url =
    'https://app.example/done?error=denied&error_description=No+way&code=a&state=s1&id_token=t';
  expect(readRedirect(url, STRICT)).toEqual({
    error: {
      message: 'OpenIdLoginError: denied No way',
      stackTrace: '{"error":"denied","error_description":"No way"}',
    },
  });
});
