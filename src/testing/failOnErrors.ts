let report: jest.SpyInstance;

beforeEach(() => {
  report = jest.spyOn(console, 'error');
});

// A test that expects an error looks at it and then calls mockClear().
afterEach(() => expect(report).not.toHaveBeenCalled());
