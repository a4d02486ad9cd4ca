test.each([
  ['de-DE', { languageCode: 'de', countryCode: 'DE' }, '.'],
  ['en', { languageCode: 'en', countryCode: '' }, ','],
  ['en-US@posix', { languageCode: 'en', countryCode: 'US' }, ','],
])('the browser language %s gives the locale %j', (language, locale, digitGroupingSeparator) => {
  jest.spyOn(navigator, 'language', 'get').mockReturnValue(language);
  jest.resetModules();
  const { deviceFacts } = jest.requireActual<typeof import('.')>('.');
  expect(deviceFacts.facts).toMatchObject({ locale, digitGroupingSeparator });
});
