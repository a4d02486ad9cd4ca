let consoleError: jest.SpyInstance;

beforeEach(() => {
  consoleError = jest.spyOn(console, 'error');
});

/** Lists render further cells on timers of their own, which fire between any two awaits. */
const isListTimerWarning = ([message, component]: unknown[]) =>
  ['VirtualizedList', 'Cells'].includes(String(component)) &&
  String(message).includes('not wrapped in act');

// A test that expects an error asserts it and then calls mockClear().
afterEach(() => {
  expect(consoleError.mock.calls.filter(call => !isListTimerWarning(call))).toEqual([]);
});
