let consoleError: jest.SpyInstance;

beforeEach(() => {
  consoleError = jest.spyOn(console, 'error');
});

// A test that expects an error asserts it and then calls mockClear().
afterEach(() => expect(consoleError).not.toHaveBeenCalled());
