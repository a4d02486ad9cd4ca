let consoleError: jest.SpyInstance;

beforeEach(() => {
  consoleError = jest.spyOn(console, 'error');
});

/** React Native's list moves its window on a timer of its own, which fires between any two awaits. */
const isListTimerWarning = ([message, component]: unknown[]) =>
  component === 'VirtualizedList' && String(message).includes('not wrapped in act');

// A test that expects an error asserts it and then calls mockClear().
afterEach(() => {
  expect(consoleError.mock.calls.filter(call => !isListTimerWarning(call))).toEqual([]);
});
