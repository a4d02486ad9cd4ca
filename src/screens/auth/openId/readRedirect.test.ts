/*
 * Checks which redirect URLs yield a code for a given authorisation link, and what is logged for
 * an error. The three links add one condition at a time: none, a redirect page, then a `state`.
 */
import { readRedirect } from './readRedirect';

const PLAIN = 'https://id.example/authorise?client_id=app';
const WITH_PAGE = `${PLAIN}&redirect_uri=${encodeURIComponent('https://app.example/done')}`;
const WITH_STATE = `${WITH_PAGE}&state=s1`;

// In the first row the value is split at "=" and joined again, so `a%2Fb=` decodes to `a/b=`, and
// `#x` is cut off. A repeated `code` is ambiguous and gives undefined.
test.each([
  [PLAIN, 'https://any.example/?code=a%2Fb=#x', 'a/b='],
  [PLAIN, 'https://any.example/?code=', ''],
  [PLAIN, 'https://any.example/?code', undefined],
  [PLAIN, 'https://any.example/?code=a&code=b', undefined],
  [WITH_PAGE, 'https://APP.example/done/?code=a', 'a'],
  [WITH_PAGE, 'https://app.example/done/more?code=a', undefined],
  [WITH_PAGE, 'https://app.example.evil.example/done?code=a', undefined],
  [WITH_STATE, 'https://www.app.example/en/done?state=s1&code=a', 'a'],
  [WITH_STATE, 'https://app.example/done?state=s2&code=a', undefined],
  [WITH_STATE, 'https://app.example/done?code=a', undefined],
])('for %s, the page %s gives the code %p', (link, url, code) => {
  expect(readRedirect(url, link).code).toBe(code);
});

test('an error is described without its secrets', () => {
  const url =
    'https://app.example/done?error=denied&error_description=No+way&code=a&state=s1&id_token=t';
  // The error wins although the URL also has a code and the matching state. Both are left out of
  // the record, as is `id_token`.
  expect(readRedirect(url, WITH_STATE)).toEqual({
    error: {
      message: 'OpenIdLoginError: denied No way',
      stackTrace: '{"error":"denied","error_description":"No way"}',
    },
  });
});
